/** Offers the grouping tutorial once, when the app has been open for a while and nothing else asks for attention. */
import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { demoDevices } from '../../js/app/features/demoDevices/noop.ts';
import { appEvents } from '../../js/app/imra/ext/mediator.ts';
import { isFirmwareUpdating, local, session } from '../../js/common/storage.ts';

declare global {
  interface Window {
    /** For whoever shows the app on samples: waits for the tutorial's time once more. */
    testTutorials?(): void;
  }
}

const TUTORIAL = 'dalu_group_tutorial';
const AFTER_START = 70_000;
const AFTER_POPUP = 30_000;

export default class Tutorials extends PlainView {
  /**
   * With `declare` no field is emitted, so nothing resets a timer that initialize has already set.
   */
  declare private timeout?: ReturnType<typeof setTimeout>;

  override initialize(): void {
    // Both handlers are kept as constants because off needs the same functions that on was given.
    const wait = () => clearTimeout(this.timeout);
    const goOn = () => this.arm(AFTER_POPUP);
    appEvents.on('popup:opened', wait);
    appEvents.on('popup:closed', goOn);
    this.sandbox.on('stop', () => {
      wait();
      appEvents.off('popup:opened', wait);
      appEvents.off('popup:closed', goOn);
    });
    if (demoDevices.length) window.testTutorials = () => this.arm(AFTER_START);
    this.arm(AFTER_START);
  }

  /**
   * One timer is pending at most, and the latest call wins: a popup closed 10 s after the start
   * moves the check from 70 s to 40 s.
   */
  private arm(delay: number): void {
    clearTimeout(this.timeout);
    this.timeout = setTimeout(() => this.check(), delay);
  }

  private async check(): Promise<void> {
    const list = this.sandbox._parent;
    const bulbs = Object.values(list?.sandboxes ?? {}).filter(
      entry => entry.ref && /lighting/i.test(entry.information?.productType ?? ''),
    );
    // Stored as the text 'true' or 'false', and before the return below, so it is kept up to date
    // even when no tutorial is due.
    session.hasMultipleBulbs.set(`${bulbs.length > 1}`);
    if (local.firstTimeLaunch.get() === 'false' || this.children?.[TUTORIAL]) return;
    // No new timer is armed here; the next closed popup brings the next check.
    if (isFirmwareUpdating()) local.firstTimeLaunch.set('true');
    else if (session.BridgePresent.get() === 'true') {
      // Removing the child on close lets a later check load it again, unless firstTimeLaunch has
      // become 'false' by then.
      const tutorial = await this.loadChildWidget({ widgetName: TUTORIAL, $el: $('#startWidget') });
      tutorial?.on('close', () => this.removeChildWidget(TUTORIAL));
    }
  }
}
