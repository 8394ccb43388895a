/** The phone's back button closes whatever was opened last, and only then leaves the page. */
import { onPlatform } from './shell.ts';

export interface BackButtonCommand {
  key: string;
  /** Without one, the back button does nothing until the key is removed. */
  callback?: (() => void) | undefined;
  /** It serves every press until the key is removed, and not only one. */
  isLasting?: boolean;
}

/** Newest last. */
const commands = new Map<string, BackButtonCommand>();
let leavePage: (() => void) | undefined;

/** A key that is there already becomes the newest, with the new command. */
export function addBackButtonCommand(command: BackButtonCommand): void {
  commands.delete(command.key);
  commands.set(command.key, command);
}

/** The keys of views read "widget-view-name". One that ends after the view stands for all of that view. */
export function removeBackButtonCommand(key: string): void {
  if (key.split('-')[2] !== '') commands.delete(key);
  else for (const known of commands.keys()) if (known.startsWith(key)) commands.delete(known);
}

/** A page that runs both apps says this twice, and a press still counts once. */
export function followBackButton(whenNothingIsOpen = leavePage): void {
  leavePage = whenNothingIsOpen;
  onPlatform('backbutton', goBack);
}

function goBack(): void {
  const command = [...commands.values()].at(-1);
  if (!command) leavePage?.();
  if (!command?.callback) return;
  try {
    command.callback();
  } catch (error) {
    console.error(`The back-button command "${command.key}" failed.`, error);
  }
  // The command may have put another one in its place.
  if (!command.isLasting && commands.get(command.key) === command) commands.delete(command.key);
}
