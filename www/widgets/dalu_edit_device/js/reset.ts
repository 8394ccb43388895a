/** The ways to reset one device. Nothing of it changes in the app before the device has said that it is reset. */

import $ from 'jquery';
import type { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import type { Alert } from '../../../js/app/features/alert/notIos.ts';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { askFirst } from '../../../js/app/libs/question.ts';
import { resetDevice } from '../../../js/app/libs/smartDevicePlugin.ts';
import type { Model } from '../../../js/app/plugins/view.overrides.ts';
import { PATIENCE } from '../../../js/common/bridge.ts';
import { reportError } from '../../../js/common/log.ts';
import { answerShell } from '../../../js/common/shell.ts';
import { session } from '../../../js/common/storage.ts';
import { isAway } from '../../../js/common/whereabouts.ts';
import template from '../templates/reset.hbs';
import type { Editor } from './editor.ts';

export type DeviceResetType = 'resetUsageData' | 'fnIconRules' | 'wifi' | 'all';

/** What the device editor sends with "edit:reset". */
export interface EditReset {
  sandbox: Sandbox;
  model: Model;
  /** Of the device's own section in the editor, if it has one. */
  modelFromWidget: Model | '';
}

interface ResetAnswer {
  success?: unknown;
  resetType?: string;
  udn: string;
}

type Settings = Record<string, unknown>;

const clearsRules = (type: DeviceResetType): boolean => type === 'fnIconRules' || type === 'all';

export class Reset extends OverlayView {
  override name = 'dalu_edit_device';
  override template = template;
  declare modelFromWidget: EditReset['modelFromWidget'];
  declare editor: Editor;
  /** It outlives the device's, which stops when the device leaves the list. */
  declare mainSandbox: Sandbox;
  private isResetting = false;
  /** How a further try ends, made while there was no answer, is no news then. */
  private isReset = false;

  override get viewName(): string {
    return 'resetPage noMainHeader';
  }

  override get events() {
    return { 'tap header': () => this.close(), 'tap [data-value]': this.showConfirmPopup };
  }

  private get device(): DaluDeviceModel {
    return this.sandbox.model as DaluDeviceModel;
  }

  private get isBulb(): boolean {
    return this.sandbox.name === 'dalu_lighting';
  }

  private get isOrlant(): boolean {
    return this.sandbox.name === 'dalu_orlant';
  }

  /** What takes a device off the network is offered only where it can be set up again. */
  override afterRender(): void {
    const isRemote = isAway();
    this.$('.clearData').prop('hidden', !this.isOrlant);
    const hasWifi = !this.isBulb && !this.device.baseObject.information.bridgeUDN;
    this.$('.resetWifi').prop('hidden', isRemote || !hasWifi);
    this.$('.eraseAll').prop('hidden', isRemote);
  }

  /** The shell may call it. The answer that counts is the call's own. */
  override listen(): void {
    answerShell('smartDevicePlugin', { onDeviceReset() {} });
  }

  private showConfirmPopup({ currentTarget }: JQuery.TriggeredEvent): void {
    if (this.isResetting) return;
    const type: DeviceResetType = currentTarget.dataset.value;
    const question = { title: this.i18n('labels.confirm'), message: this.i18n(`resetPopupMessage.${type}`) };
    askFirst(this.sandbox, question, this.i18n('buttons.ok'), () => this.resetData(type));
  }

  private getInformation(): { udn: string } {
    return { udn: this.device.baseObject.information.udn };
  }

  private defaultsFor(type: DeviceResetType): Settings | null {
    if (type === 'wifi') return null;
    const defaults = this.modelFromWidget || this.device;
    const energy = {
      powerThreshold: defaults.get('defaultPowerThreshold'),
      emailInterval: defaults.get('defaultEmailInterval'),
      energyPerUnitCost: defaults.get('defaultEnergyPerUnitCost'),
    };
    if (type === 'resetUsageData') return energy;
    return {
      ...(type === 'all' && this.isOrlant && energy),
      friendlyName: this.device.get('defaultFriendlyName'),
      icon: '',
      iconVersion: '',
      modelCode: this.isBulb ? 'LED' : this.device.baseObject.information.modelCode,
    };
  }

  private async resetData(type: DeviceResetType): Promise<void> {
    const settings = this.defaultsFor(type);
    this.isResetting = true;
    this.mainSandbox.uiInterface.showSpinner();
    try {
      const told = await this.answerTo(resetDevice(type, this.getInformation(), settings));
      const answer: ResetAnswer = typeof told === 'string' ? JSON.parse(told) : told;
      if (answer.success !== 'true') throw new Error(`The reset "${type}" was refused.`);
      await this.afterReset(type, settings, answer);
    } catch (error) {
      reportError(error);
      if (!this.isReset) this.alert('messages.errorMessageReset');
    } finally {
      this.endWait();
    }
  }

  /** A person doesn't wait for ever, but a device that answers late is reset all the same. */
  private async answerTo<Answer>(resetting: Promise<Answer>): Promise<Answer> {
    let notice: Alert | undefined;
    const timer = setTimeout(() => {
      this.endWait();
      if (!this.isReset) notice = this.alert('messages.resetUnanswered');
    }, PATIENCE);
    try {
      return await resetting;
    } finally {
      clearTimeout(timer);
      notice?.cancel();
    }
  }

  private endWait(): void {
    this.mainSandbox.uiInterface.hideSpinner();
    this.isResetting = false;
  }

  private async afterReset(type: DeviceResetType, settings: Settings | null, answer: ResetAnswer) {
    if (settings) this.takeDefaults(settings);
    if (answer.resetType === 'reset_all' || answer.resetType === 'reset_wifi')
      this.mainSandbox.emit('global.resetAllClearDevice', answer);
    if (type === 'resetUsageData') return;
    this.isReset = true;
    if (clearsRules(type)) await this.resetRulesDevice();
    await this.closeResetView();
  }

  private takeDefaults(settings: Settings): void {
    this.device.report(settings);
    this.device.saveToCache();
    if ('friendlyName' in settings) session.DEVICE_EDIT_DALU_FRIENDLY_NAME.set(`${settings['friendlyName']}`);
  }

  private async resetRulesDevice(): Promise<void> {
    // An appliance keeps its rules itself, and has lost them whatever becomes of the file.
    this.sandbox.emit('ruleCleared');
    // The spinner gives up after a while, and the reset has used some of that.
    this.mainSandbox.uiInterface.showSpinner();
    const isClean = await import('../../../js/app/libs/resetRules.ts')
      .then(({ clearRulesOf }) => clearRulesOf(this.device.baseObject.information))
      .catch(reportError);
    if (!isClean) this.alert('messages.errorMessageResetRules');
  }

  /** Straight back to the list: the editor beneath holds a name that the device no longer has. */
  private async closeResetView(): Promise<void> {
    this.mainSandbox.emit('global.editing:stop');
    this.editor.setDuration(0);
    await this.editor.close();
    if (!this.isOnScreen) return;
    this.setPreviousElement($('#mainContainer').css('translate', '-100%'));
    this.close();
  }

  /** Also when this screen and the editor have closed meanwhile. */
  private alert(message: string): Alert {
    return new this.mainSandbox.dom.Alert({
      message: this.i18n(message),
      buttonLabels: this.i18n('buttons.ok'),
    });
  }
}
