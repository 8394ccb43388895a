import { Modal } from '../modal.ts';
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
  sheet.className = `sheet wheel-sheet daluModal ${className}`;
  sheet.innerHTML = `
    <h2></h2>
    <form method="dialog" class="actions">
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

  return new Promise(resolve => {
    new Modal(sheet, {
      onBack: closePickers,
      onEscape: closePickers,
      onAnswer(answer) {
        resolve(answer === 'set' ? picker.value : undefined);
        sheet.remove();
        if (answer === 'cancel') onCancel?.();
      },
    });
  });
}
