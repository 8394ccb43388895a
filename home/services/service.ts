import type { Home } from '../home.ts';
import type { Page } from '../phone/page.ts';

/** What an operation returns when its answers come later, or more than once. */
export const later = Symbol('later');

export interface Asked {
  page: Page;
  /** Answers a listener action once more; the operation itself then returns `later`. */
  again(value: unknown): void;
}

/** Records, as this shell gives a list of them. */
export const listed = ({ phone }: Home, records: readonly object[]): readonly object[] | string =>
  phone.settings.listsAsText ? JSON.stringify(records) : records;

/** A native service: its actions, each answering with what it returns, or failing with a `Refusal`. */
export type Service = Record<string, (home: Home, args: never, asked: Asked) => unknown>;
