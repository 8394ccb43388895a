/** Screens that say one thing and offer a way on. */
import '../dalu.ts';
import { exitApp, startOver } from '../util/navigation.ts';
import { startScreen } from './screen.ts';

/** Wires the page's buttons by their ids. */
export function startNotice(buttons: Record<string, () => void>): void {
  for (const [id, work] of Object.entries(buttons))
    document.getElementById(id)?.addEventListener('click', work);
  document.addEventListener('networkReturned', startOver);
  startScreen({ onBackPress: exitApp });
}
