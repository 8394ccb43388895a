/** What the bridge, the devices and the cloud accept as a name. */
export const isValidName = (name: string): boolean => /^[\p{L}\p{M}\p{N} ._-]{1,30}$/u.test(name);
