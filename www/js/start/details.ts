/** What a new device tells of itself, and what the setup screens make of it. */
import { textOf } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import {
  type DeviceType,
  daluHeaterA,
  daluHeaterB,
  daluLed,
  daluOrlant,
  daluSensor,
  daluSlowCooker,
  daluSwitch,
  daluVantor,
  ownTypes,
  partnerTypes,
} from '../common/constants/device_types.ts';
import { plugins } from '../common/constants/services.ts';
import {
  assetAddress,
  deviceImages,
  type SetupKind,
  setupActions,
  setupKinds,
} from '../common/constants/setup.ts';
import { pause } from '../common/pause.ts';
import { clearSetup, session, setup } from '../common/storage.ts';
import { asName } from '../util/device_types.ts';

export type Details = [ssid: string, type: string, kind: string, name: string, brand: string];

export async function readDetails(): Promise<Details> {
  await ask(plugins.SETUP, setupActions.ACTION_SETUP_RECREATE_CONTROL_POINT);
  await pause(200);
  return ask(plugins.SETUP, setupActions.ACTION_SETUP_DEVICE_DETAILS);
}

const pictures = new Map<DeviceType, string>([
  [daluSensor, deviceImages.SENSOR_IMG_URL],
  [daluSwitch, deviceImages.SWITCH_IMG_URL],
  [daluOrlant, deviceImages.ORLANT_IMG_URL],
  [daluVantor, deviceImages.VANTOR_IMG_URL],
  [daluLed, deviceImages.LED_IMG_URL],
]);

/** Partners don't agree on the letter case of their types. */
const findType = (urn: string): DeviceType | undefined =>
  ownTypes.find(({ TYPE }) => TYPE === urn) ??
  partnerTypes.find(({ TYPE }) => TYPE.toLowerCase() === urn.toLowerCase());

/** Whether a device still has the name that it left the factory with. */
function isUnnamed(type: DeviceType, name: string): boolean {
  if (type === daluLed) return true;
  const hasFactoryName = partnerTypes.includes(type) && type !== daluSlowCooker;
  return hasFactoryName ? name === type.REMOTE_TYPE : !name;
}

function rememberType(type: DeviceType, name: string, brand: string): void {
  const picture = pictures.get(type);
  const thumb = picture ? assetAddress(picture) : type.ICON;
  setup.type.set(type.TYPE);
  setup.nameKey.set(type.NAME);
  session.SETUP_TITLE.set(type.SETUP_TITLE);
  setup.successKey.set(type.SETUP_SUCCESS_MESSAGE);
  if (picture) setup.picture.set(picture);
  // What its owner has chosen stays, though the device may not have got it yet.
  if (!setup.friendlyName.get())
    setup.friendlyName.set(isUnnamed(type, name) ? asName(textOf(type.NAME) ?? '') : name);
  if (!setup.thumb.get()) setup.thumb.set(thumb);
  setup.defaultThumb.set(thumb);
  if (partnerTypes.includes(type)) setup.brand.set(brand);
  if (type === daluSlowCooker) session.DEVICE_EDIT_DALU_FRIENDLY_NAME.set(name);
}

/** Begins the record of this device's setup, or goes on with it. */
export function rememberDetails([ssid, urn, kind, name, brand]: Details): void {
  if (setup.deviceSSID.get() !== ssid) {
    clearSetup();
    session.SETUP_TITLE.remove();
  }
  setup.deviceSSID.set(ssid);
  if (Object.hasOwn(setupKinds, kind ?? '')) setup.kind.set(kind as SetupKind);
  const type = findType(urn ?? '');
  if (type) rememberType(type, name ?? '', brand ?? '');
}

/** A bridge announces itself with another access-point name than the other devices. */
export const isLink = (): boolean => /Bridge|Link/.test(setup.deviceSSID.get() ?? '');

/** The device takes the phone to another network, where it has yet to be registered. */
export const isSmartSetupOngoing = (): boolean =>
  setup.ongoing.get() === '1' && setup.kind.get() === setupKinds.SMART_SETUP;

/** The device is on the home network, and has all that its owner gives it. */
export const isSettled = (): boolean =>
  setup.hasJoined.get() === 'true' && setup.EDIT_DETAILS_DONE.get() === 'true';

export const isHeater = (): boolean =>
  [daluHeaterA, daluHeaterB].some(({ TYPE }) => TYPE === setup.type.get());
