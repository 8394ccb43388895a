/** The shell's own screens around the app. This one has none, so it takes the orders and is never being edited. */
import { later, type Service } from './service.ts';

export const ui: Service = {
  showTile: () => undefined,
  showHideDrawer: () => undefined,
  subscribeEditStateChange: (_home, _args, { again }) => {
    again(false);
    return later;
  },
  unsubscribeEditStateChange: () => undefined,
};

export const smartUi: Service = {
  getLocalDeviceInfo: () => ({ isTablet: 'false' }),
};
