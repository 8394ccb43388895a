/** The members of `daluUtil` that no screen calls. */

export * from './appliance.ts';
export * from './bulbs.ts';
export * from './camera.ts';
export * from './characters.ts';
export * from './colours.ts';
export * from './device_lists.ts';
export * from './device_types.ts';
export * from './groups.ts';
export * from './log.ts';
export * from './md5.ts';
export * from './navigation.ts';
export * from './parameters.ts';
export * from './pickers.ts';
export * from './remote_lists.ts';
export * from './session.ts';
export * from './text.ts';
