import type { WidgetDefinition } from './ext/widgets.ts';

/** A widget's translations: texts by key, in groups of any depth. */
export interface Texts {
  [key: string]: string | Texts;
}

export interface WidgetFolder {
  main(): Promise<{ default: WidgetDefinition }>;
  /** Loads the texts of one language, by its code. */
  locales: Partial<Record<string, () => Promise<Texts>>>;
}

/** The widgets that may be started, by name. No other code ever loads. */
export type WidgetSource = ReadonlyMap<string, WidgetFolder>;

/** Lets what an eager `import.meta.glob` found stand beside what has to be loaded. */
export const atHand = <Module>(modules: Record<string, Module>): Record<string, () => Promise<Module>> =>
  Object.fromEntries(Object.entries(modules).map(([path, module]) => [path, async () => module]));

/** Makes a source of what `import.meta.glob` found for `…/<name>/main.ts` and `…/<name>/locales/<language>.json`. */
export function widgetSource(
  mains: Record<string, () => Promise<unknown>>,
  locales: Record<string, () => Promise<unknown>>,
): WidgetSource {
  const source = new Map<string, WidgetFolder>();
  for (const [path, main] of Object.entries(mains))
    source.set(path.split('/').at(-2)!, { main: main as WidgetFolder['main'], locales: {} });
  for (const [path, load] of Object.entries(locales)) {
    const [name, , file] = path.split('/').slice(-3) as [string, string, string];
    const folder = source.get(name);
    if (folder) folder.locales[file.replace('.json', '')] = load as () => Promise<Texts>;
  }
  return source;
}
