import { WheelPicker } from './element.ts';
import { closePickers } from './open.ts';
import type { Scale } from './scales.ts';
import { buttonLabels } from './words.ts';

export interface PickOptions {
  /** Plain text. */
  title: string;
  scale: Scale;
  /** Where the wheels begin. Without a number, at their first rows. */
  value?: number | undefined;
  className?: string;
  /** Hears the Cancel button, but not the back button or a screen that closes. */
  onCancel?(): void;
}

const key = 'closeTimerSelector';

/** Shows wheels over the page. Answers with the value on Set, and with nothing however else they close. */
export function pickOnWheels({
  title,
  scale,
  value = Number.NaN,
  className = '',
  onCancel,
}: PickOptions): Promise<number | undefined> {
  closePickers();
  const sheet = document.createElement('dialog');
  const picker = new WheelPicker(scale, value);
  const { cancel, set } = buttonLabels();
  sheet.className = `wheel-sheet daluModal ${className}`;
  sheet.setAttribute('aria-label', title);
  sheet.innerHTML = `
    <h2 tabindex="-1" autofocus></h2>
    <form method="dialog">
      <button class="button" value="cancel">${cancel}</button>
      <button class="button primary" value="set">${set}</button>
    </form>`;
  const heading = sheet.querySelector('h2')!;
  heading.textContent = title;
  heading.after(picker);
  picker.addEventListener('keydown', event => {
    if (event.key !== 'Enter') return;
    // Or the same key would press the button that has the focus again.
    event.preventDefault();
    sheet.close('set');
  });
  document.body.append(sheet);
  sheet.showModal();
  // The widget app keeps a stack of these. The page app asks `closePickers`.
  document.dispatchEvent(
    new CustomEvent('addBackButtonCommand', { detail: { key, callback: closePickers } }),
  );

  return new Promise(resolve => {
    sheet.addEventListener('close', () => {
      if (!document.querySelector('dialog.wheel-sheet[open]'))
        document.dispatchEvent(new CustomEvent('removeBackButtonCommand', { detail: { key } }));
      resolve(sheet.returnValue === 'set' ? picker.value : undefined);
      sheet.remove();
      if (sheet.returnValue === 'cancel') onCancel?.();
    });
  });
}
