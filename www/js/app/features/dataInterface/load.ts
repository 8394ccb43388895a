/** The device data interface. No screen needs it to start, so it comes when somebody asks for it. */
export const loadDataInterface = () => import('./android.ts');
