/** Where a dragged tile would land if it were let go now. Nothing counts but where it is. */

export interface Slot {
  key: string;
  /** Where the tile rests in the list. */
  top: number;
  height: number;
  /** It can be grouped with the dragged one. */
  isGroupable: boolean;
}

export interface Landing {
  /** The tiles that make way, the nearest first. The dragged one takes the place of the last. */
  passed: string[];
  /** The tile that it would be grouped with. */
  target?: string | undefined;
}

/** A tile that could be grouped with stays until the dragged one's centre is this near to its far edge. */
const FAR_EDGE = 12;

export function landingOf(slots: Slot[], dragged: Slot, centre: number): Landing {
  const index = slots.indexOf(dragged);
  const isUp = centre < dragged.top;
  const ahead = isUp ? slots.slice(0, index).reverse() : slots.slice(index + 1);
  const passed: string[] = [];
  for (const { key, top, height, isGroupable } of ahead) {
    const depth = isUp ? top + height - centre : centre - top;
    if (depth <= 0) break;
    if (isGroupable && depth <= height - FAR_EDGE) return { passed, target: key };
    passed.push(key);
  }
  return { passed };
}
