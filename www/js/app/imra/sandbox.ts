/**
 * What a widget sees of the framework.
 *
 * Each extension declares here what it adds, so that authors get completion for it:
 *
 *     declare module '../imra/sandbox.ts' {
 *       interface Sandbox { getItem(key: string): unknown }
 *     }
 */
import type { Logger } from './logger.ts';

/** Classes for pieces of the page, such as popups and drawers. */
// biome-ignore lint/suspicious/noEmptyInterface: extensions fill it
export interface Dom {}

// biome-ignore lint/suspicious/noEmptyInterface: extensions fill it
export interface Util {}

/** What each event between widgets brings. Whoever sends one declares it here. */
// biome-ignore lint/suspicious/noEmptyInterface: extensions and widgets fill it
export interface SandboxEvents {}

export type EventName = keyof SandboxEvents;

/** What the application's core and all sandboxes share: a member put into a group is seen by all of them. */
export interface Services {
  readonly dom: Dom;
  readonly util: Util;
}

/** Services of the framework itself. */
export interface Core extends Services {}

/** One per started widget. All inherit the members of the root sandbox, whose own `ref` is "". */
export interface Sandbox extends Services {
  readonly ref: string;
  readonly logger: Logger;
}
