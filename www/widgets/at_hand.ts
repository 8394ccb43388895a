import type { WidgetDefinition } from '../js/app/imra/ext/widgets.ts';

/** The frame, and widgets that are smaller than the cost of a request. They come with the list's page. */
export const atHand = import.meta.glob<{ default: WidgetDefinition }>(
  './dalu_{devices,footer1,header1,reachable,router,bridge,socket,lightswitch,sensor}/main.ts',
  { eager: true },
);
