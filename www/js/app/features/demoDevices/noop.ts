/** Devices to show in the place of the shell's. A build for phones has none. */
export const demoDevices: readonly { type: string }[] = [];
