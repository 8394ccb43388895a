/** A device that has no more than a tile. */
import { DaluDeviceModel } from '../../../extensions/models/devicemodel.ts';
import { Tile as LampTile } from '../lamp/main.ts';

class Tile extends LampTile {
  override afterInitialize(): void {}
}

export default { type: 'TileAndDrawer', styles: '', Model: DaluDeviceModel, Tile };
