import type { DeviceRecord } from '../../common/device_record.ts';

/** Scripts and markup are no pictures. */
const CODE = /^(javascript:|data:text\/)/i;

/**
 * The style value that shows a device's picture, or "" when the address leads to none. Addresses come from
 * devices and from the cloud, and can't get anything else into the style.
 */
export function pictureOf(address: unknown): string {
  if (!address) return '';
  try {
    const { href } = new URL(String(address), document.baseURI);
    return CODE.test(href) ? '' : `url("${href.replace(/["\\\n]/g, encodeURIComponent)}")`;
  } catch {
    return '';
  }
}

const token = (name: unknown): string =>
  String(name ?? '')
    .replaceAll(' ', '_')
    .toLowerCase();

/** The class that draws a bulb without a picture of its own: "bulb_osram_lightify_flex_rgbw". */
export const bulbPictureClass = ({ information }: DeviceRecord): string =>
  `bulb_${token(information['manufacturerName']) || 'mrvl'}_${token(information.modelCode)}`;
