/**
 * The Vantor module has one name on the network. Rules address its relay and its sensor input
 * through names made from its first two fields.
 */
const named = (ending: string) => (udn: string) => udn.split(':').slice(0, 2).join(':') + ending;

export const getVantorSwithUDN = named(':switch');
export const getVantorSensorUDN = named(':sensor');
export const getOriginalVantorUDN = named(':sensor:switch');
/** Nothing in the app needs it. */
export const getFaultyVantorUDN = named(':switch:sensor');

export const isVantorDevice = (udn: string): boolean => udn.includes('uuid:Vantor');
/** Nothing in the app needs it. */
export const isVantorSwitch = (udn: string): boolean => udn.includes(':switch');
