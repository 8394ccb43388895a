/** First-time setup of a device, as the start page drives it. */
import { loadNoNetworkPage } from './leave.ts';

export const getPluginDetails = loadNoNetworkPage;
export const manualConnect = loadNoNetworkPage;
export const processConnectionStatus = (_status: string): void => loadNoNetworkPage();
export const smartSetupSuccess = (_header: string, _status: string): void => loadNoNetworkPage();
export const remoteSuccessAfterSetup = loadNoNetworkPage;
export const smartSetUpFlowLocalRegistration = loadNoNetworkPage;
export const smartSetUpFlowRemoteRegistration = loadNoNetworkPage;
export const remoteFailConnectedTo3G = loadNoNetworkPage;
export const remoteFailConnectedToAnotherDalu = loadNoNetworkPage;
export const bindPopups = (): void => {};
