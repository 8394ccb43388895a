import { hasShell } from '../../../common/bridge.ts';

/** What the widget app runs on. Without a shell that is a plain browser, where its services give fixed answers. */
export const device = {
  get os(): 'android' | 'web' {
    return hasShell() ? 'android' : 'web';
  },
};

export const isWeb = (): boolean => device.os === 'web';
