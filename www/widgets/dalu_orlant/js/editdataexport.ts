import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { exportIntervals, exportTypes, isScheduled } from '../../../js/common/energy.ts';
import { isRemoteAccessOff } from '../../../js/common/whereabouts.ts';
import template from '../templates/dataExport.hbs';
import { addressIn, daysUntilExport } from './exports.ts';
import { SettingScreen } from './setting_screen.ts';
import { daysUnit } from './usage.ts';

/** Has the switch's data mailed, once or by a schedule. */
export class ExportScreen extends SettingScreen {
  override template = template;
  override bindings: Bindings = {
    '.email': { observe: 'emailAddress', update: this.showAddress },
    '.scheduling': { observe: ['dataExportType', 'emailAddress'], update: this.showSchedule },
  };
  /** The field holds what a person has typed, and the switch hasn't been told. */
  private isDraft = false;
  /** A schedule without an address shows as off, unless the person has just switched it on. */
  private awaitsAddress = false;
  /** The last export type but "now", which is an order and says nothing of the schedule. */
  private schedule: number = exportTypes.OFF;

  override get viewName(): string {
    return 'dataExportPage noMainHeader';
  }

  override get events() {
    return {
      ...super.events,
      'input .email': this.editAddress,
      'change .email': this.changeRecipient,
      'change .btnTurn': this.changeScheduleExport,
      'tap .intervalRow': this.showIntervalPopup,
      // The field is left only when the question comes: leaving it sends the address.
      'mousedown .sendBtn': (event: JQuery.Event) => this.address && event.preventDefault(),
      'tap .sendBtn': this.doExport,
    };
  }

  override afterOpen(): void {
    this.checkRemote();
  }

  private checkRemote(): void {
    if (!isRemoteAccessOff()) return;
    new this.sandbox.dom.CustomModal({
      title: 'Remote Access Required',
      message: 'Exporting data requires remote access. To enable this, go to More.',
      buttons: [
        { text: this.i18n('app:buttons.ok'), extraClass: 'actionBtn', events: [{ tap: () => this.close() }] },
      ],
    });
  }

  // The address

  /** What is in the field, if that is one. */
  private get address(): string | undefined {
    return addressIn(String(this.$('.email').val()));
  }

  /** Whom the field names, and "" when somebody has emptied it. Half an address is nobody yet. */
  private get recipient(): string | undefined {
    return this.address ?? (this.isDraft && !String(this.$('.email').val()).trim() ? '' : undefined);
  }

  private showAddress(): void {
    if (!this.isDraft) this.$('.email').val(this.model.get('emailAddress'));
    this.isThereEmail();
  }

  private editAddress(): void {
    this.isDraft = true;
    this.isThereEmail();
  }

  private isThereEmail(): void {
    this.$('.sendBtn').toggleClass('exportBtn primary', Boolean(this.address));
  }

  /** Or a schedule that runs would go on mailing to the old address. */
  private changeRecipient(): void {
    const { recipient } = this;
    if (recipient === this.model.get('emailAddress')) return;
    if (recipient === '') this.removeAddress();
    else if (!this.isOn) return;
    else if (recipient) this.saveSchedule(this.schedule);
    else this.tellOfMistake();
  }

  private tellOfMistake(): void {
    new this.sandbox.dom.CustomModal({
      title: 'Please check your entry',
      message: 'You must enter a valid email address',
      buttons: [{ text: this.i18n('app:buttons.ok'), extraClass: 'passiveBtn' }],
    });
  }

  /** A schedule ends with it. Its switch waits for that: the finger that has left the field may be on it. */
  private async removeAddress(): Promise<void> {
    await this.saveAction({ emailAddress: '', dataExportType: String(exportTypes.OFF) }, { wait: true });
    if (this.recipient !== '') return;
    this.isDraft = false;
    this.showAddress();
  }

  // The schedule

  private get isOn(): boolean {
    return isScheduled(this.schedule) && Boolean(this.model.get('emailAddress') || this.awaitsAddress);
  }

  private showSchedule(): void {
    const type = this.model.number('dataExportType');
    if (type !== exportTypes.NOW) this.schedule = type;
    const { isOn } = this;
    this.$('.btnTurn').prop('checked', isOn).toggleClass('toggleOn', isOn);
    this.$('.intervalRow').prop('hidden', !isOn);
    if (isOn) this.$('.intervalRow b').text(this.i18n('editContext.intervals', this.schedule));
    this.$('.nextExport')
      .prop('hidden', !isOn)
      .text(
        this.model.get('emailAddress')
          ? this.calculateNextExport()
          : this.i18n('editContext.title.enterEmail'),
      );
  }

  private calculateNextExport(): string {
    const days = daysUntilExport(this.schedule, new Date());
    const unit = this.i18n('timeUnit', daysUnit(days));
    const text = this.i18n('editContext.intervalInfo.info');
    if (text.includes('__time__')) return text.replace('__time__', `${days}${unit}`);
    // The unit may be an abbreviation, with a full stop of its own.
    return `${text}${days} ${unit.replace(/\.$/, '')}.`;
  }

  private changeScheduleExport(): void {
    const interval = isScheduled(this.schedule) ? this.schedule : exportTypes.MONTHLY;
    this.saveSchedule(this.isOn ? exportTypes.OFF : interval);
  }

  private showIntervalPopup(): void {
    this.choose(
      {
        title: this.i18n('editContext.alertMessage.exportInterval'),
        popupClass: 'intervalOrlantPopup',
        options: exportIntervals.map(code => ({
          code,
          name: this.i18n('editContext.intervals', code),
          className: `interval-${code}`,
        })),
        current: this.schedule,
      },
      // After an export there may be none, though it shows here.
      code => {
        if (code !== this.model.number('dataExportType')) this.saveSchedule(code);
        // An address that was refused is still to be sent.
        else if (this.recipient) this.changeRecipient();
      },
    );
  }

  /** Half an address isn't saved, and stays in the field. */
  private async saveSchedule(type: number): Promise<void> {
    this.awaitsAddress = true;
    const saving = this.saveAction({
      emailAddress: this.recipient ?? this.model.get('emailAddress'),
      dataExportType: String(type),
    });
    this.showSchedule();
    if (await saving) {
      this.isDraft &&= this.recipient !== this.model.get('emailAddress');
      return;
    }
    this.awaitsAddress = false;
    this.showSchedule();
  }

  // Once, now

  private doExport(): void {
    const { address } = this;
    if (address) {
      // The schedule keeps its recipient unless the person says "Send", and the field shows who that is.
      if (this.isOn) {
        this.isDraft = false;
        this.showAddress();
      }
      const title = this.i18n('editContext.buttons.exportNow');
      const message = `${this.i18n('editContext.alertMessage.messageExport')} ${address}`;
      this.ask({ title, message }, 'editContext.buttons.send', () => this.exportNow(address));
    } else this.tellOfMistake();
  }

  private async exportNow(emailAddress: string): Promise<void> {
    const $button = this.$('.sendBtn').prop('disabled', true);
    const $sent = this.$('.exportSent').prop('hidden', true);
    const isSent = await this.saveAction({ emailAddress, dataExportType: exportTypes.NOW }, { wait: true });
    if (isSent && this.address === emailAddress) this.isDraft = false;
    $button.prop('disabled', false);
    $sent.prop('hidden', !isSent);
  }
}
