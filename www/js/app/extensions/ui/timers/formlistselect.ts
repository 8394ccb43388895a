/**
 * A row that opens wheels for one attribute of its view's model. A widget builds it, once for each rendering:
 *
 *     <button type="button" class="form-list-select" data-picker-key="time">…</button>
 *     new MinuteCountUpTimer({ el, sandbox, activeView: this });
 *
 * Nothing in the app needs it, nor its types: a widget calls `pickOnWheels`.
 */
import { type PickOptions, pickOnWheels } from '../../../../../components/wheel_picker.ts';
import { whole } from '../../../../common/numbers.ts';
import type { Sandbox } from '../../../imra/sandbox.ts';
import type { Model, View } from '../../../plugins/view.overrides.ts';

export interface SelectOptions {
  el: Element;
  sandbox: Sandbox;
  activeView: View;
}

export abstract class FormListSelect {
  protected readonly el: Element;
  protected readonly sandbox: Sandbox;
  protected readonly activeView: View;
  protected readonly model: Model;
  protected readonly dataKey: string;

  constructor({ el, sandbox, activeView }: SelectOptions) {
    this.el = el;
    this.sandbox = sandbox;
    this.activeView = activeView;
    this.model = activeView.model;
    this.dataKey = el.getAttribute('data-picker-key') ?? '';
    el.addEventListener('click', () => this.open());
  }

  /** Asked at each opening. */
  protected abstract createPicker(): PickOptions;

  protected onOpen(): void {
    this.sandbox.emit('stopConfirm');
  }

  /** Takes what was set on the wheels. */
  protected onClose(value: number): void {
    this.sandbox.emit('startConfirm');
    this.model.set(this.dataKey, value);
  }

  /** `NaN` where the attribute holds no number. */
  protected get stored(): number {
    return whole(this.model.get(this.dataKey));
  }

  private async open(): Promise<void> {
    this.onOpen();
    const value = await pickOnWheels(this.createPicker());
    if (value !== undefined) this.onClose(value);
  }
}
