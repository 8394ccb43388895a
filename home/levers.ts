import type { Home, Surroundings } from './home.ts';
import { surroundings } from './home.ts';
import type { Seed } from './seeds.ts';

/**
 * What people and tests can do to a home, by method and path below `/home`.
 * Returns what to answer, or undefined when there is no such lever.
 */
export function pullLever(home: Home, method: string, path: string, sent: object): unknown {
  const [, place, udn] = path.split('/').map(decodeURIComponent);
  switch (`${method} ${place ?? ''}${udn ? '/' : ''}`) {
    case 'PATCH ':
      home.patch(known(sent));
      break;
    case 'PATCH devices/':
      home.patchDevice(udn as string, sent);
      break;
    case 'POST devices':
      home.tellOfDevices('onDeviceAdded', JSON.stringify(home.add(sent as Seed).record));
      home.changed();
      break;
    case 'DELETE devices/':
      home.remove(udn as string);
      break;
    case 'POST relist':
      home.relist();
      break;
    case 'POST clock':
      home.advance((sent as { advance: number }).advance);
      break;
    case 'POST event':
      home.event((sent as { event: string }).event);
      break;
    case 'POST join':
      home.join((sent as { ssid: string }).ssid);
      break;
    case 'POST reset':
      home.reset((sent as { seed?: string }).seed);
      break;
    case 'GET ':
      break;
    default:
      return undefined;
  }
  return home.snapshot();
}

function known(changes: Partial<Surroundings>): Partial<Surroundings> {
  const unknown = Object.keys(changes).filter(name => !(name in surroundings));
  if (unknown.length) throw new Error(`A home has no ${unknown.join(', ')}`);
  return changes;
}
