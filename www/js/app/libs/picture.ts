const KINDS = /^(https?|file|content|blob|data:image\/)/i;

/**
 * The style value that shows a device's picture, or "" when the address leads to none. Addresses come from
 * devices and from the cloud, and can't get anything else into the style.
 */
export function pictureOf(address: unknown): string {
  if (!address) return '';
  try {
    const { href } = new URL(String(address), document.baseURI);
    return KINDS.test(href) ? `url("${href.replace(/["\\\n]/g, encodeURIComponent)}")` : '';
  } catch {
    return '';
  }
}
