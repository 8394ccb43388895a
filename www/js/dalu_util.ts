/** The page app's utilities, put together from one module a topic. */
export * from './util/cloud.ts';
export * from './util/log.ts';
export * from './util/md5.ts';
export * from './util/navigation.ts';
export * from './util/preferences.ts';
export * from './util/progress.ts';
export * from './util/reachability.ts';
export * from './util/session.ts';
export * from './util/text.ts';
export * from './util/vantor.ts';
