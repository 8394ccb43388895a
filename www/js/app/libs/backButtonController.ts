/**
 * The phone's back button closes whatever was opened last.
 *
 * A screen that opens sends the document event "addBackButtonCommand", and "removeBackButtonCommand" when it
 * closes by other means. Views do both with members of their own.
 */
import { onPlatform } from '../../common/shell.ts';

export interface BackButtonCommand {
  key: string;
  /** Without one, the back button does nothing until the key is removed. */
  callback?: (() => void) | undefined;
}

declare global {
  interface DocumentEventMap {
    addBackButtonCommand: CustomEvent<BackButtonCommand>;
    removeBackButtonCommand: CustomEvent<{ key: string }>;
  }
}

/** Newest last. */
const commands = new Map<string, BackButtonCommand>();

export class BackButtonController {
  constructor() {
    document.addEventListener('addBackButtonCommand', ({ detail }) => this.addBackButtonCommand(detail));
    document.addEventListener('removeBackButtonCommand', ({ detail }) =>
      this.removeBackButtonCommand(detail.key),
    );
    onPlatform('backbutton', () => this.goBack());
  }

  /** A key that is there already becomes the newest, with the new command. */
  addBackButtonCommand({ key, callback }: BackButtonCommand): void {
    commands.delete(key);
    commands.set(key, { key, callback });
  }

  /** Keys read "widget-view-name". One that ends after the view stands for all of that view. */
  removeBackButtonCommand(key: string): void {
    if (key.split('-')[2] !== '') commands.delete(key);
    else for (const known of commands.keys()) if (known.startsWith(key)) commands.delete(known);
  }

  private goBack(): void {
    const command = [...commands.values()].at(-1);
    if (!command?.callback) return;
    try {
      command.callback();
    } catch (error) {
      console.error(`The back-button command "${command.key}" failed.`, error);
    }
    // The command may have put another one in its place.
    if (commands.get(command.key) === command) commands.delete(command.key);
  }
}
