/**
 * All members of `daluUtil`, to look one up by its name. Nothing imports this file, and no script outside the app can
 * reach it: each module takes what it calls from the one that has it.
 */

export * from './common/bulbs.ts';
export * from './common/camera.ts';
export * from './common/colours.ts';
export * from './common/vantor.ts';
export * from './uncalled/index.ts';
export * from './util/alert.ts';
export * from './util/cloud.ts';
export * from './util/device_lists.ts';
export * from './util/device_types.ts';
export * from './util/log.ts';
export * from './util/navigation.ts';
export * from './util/parameters.ts';
export * from './util/preferences.ts';
export * from './util/progress.ts';
export * from './util/reachability.ts';
export * from './util/remote_lists.ts';
export * from './util/rule_delivery.ts';
export * from './util/rule_lists.ts';
export * from './util/rule_start.ts';
export * from './util/rule_texts.ts';
export * from './util/rules.ts';
export * from './util/sensed.ts';
export * from './util/session.ts';
export * from './util/text.ts';
