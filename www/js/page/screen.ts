import { followBackButton } from '../common/back_button.ts';
import { onPlatform } from '../common/shell.ts';
import { whenFree } from '../util/hold.ts';
import { loadPreviousUrl, startOver } from '../util/navigation.ts';

/** What a page-app screen does when the phone says something. Each member may be left out. */
export interface Screen {
  onDeviceReady?(): void;
  /** Goes back one page by default. An open popup or sheet closes first. */
  onBackPress?(): void;
  onPause?(): void;
  /** By default the app starts over: the phone may be on another network by now. */
  onResume?(): void;
  onOnline?(): void;
  onOffline?(): void;
}

export function startScreen(screen: Screen): void {
  onPlatform('deviceready', () => {
    followBackButton(() => (screen.onBackPress ? screen.onBackPress() : loadPreviousUrl()));
    onPlatform('pause', () => screen.onPause?.());
    onPlatform('resume', () => (screen.onResume ? screen.onResume() : whenFree(startOver)));
    onPlatform('online', () => screen.onOnline?.());
    onPlatform('offline', () => screen.onOffline?.());
    screen.onDeviceReady?.();
  });
}
