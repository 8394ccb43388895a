/**
 * The classes of the view library that the framework itself makes, and no more of them than it needs.
 * Where a class exists, its entry reads `typeof TheClass`.
 */
import type { View } from '../../plugins/view.overrides.ts';

export interface DrawerOptions {
  view: View;
  el: JQuery;
  /** What is tapped to open the drawer. */
  target: JQuery;
}

export interface TileDrawer {
  calculate(): void;
  /** Rejects when the drawer isn't open. */
  close(): PromiseLike<unknown>;
}

export interface ModalOptions {
  title: string;
  message: string;
  popupClass?: string;
  buttons: { text: string }[];
}

declare module '../../imra/sandbox.ts' {
  interface Dom {
    Accordion2: new (options: DrawerOptions) => TileDrawer;
    Peekaboo: new (options: DrawerOptions) => object;
    CustomModal: new (options: ModalOptions) => object;
  }
}
