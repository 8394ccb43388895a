/*
 * Lets a person edit the brew schedule in the drawer and save it as rules. Edits go into a
 * BrewWeek, which lays them over what the model holds, while StoredSchedule follows the reading
 * and saving of the rules. Model changes come in through fill(), and controls change the week and
 * then redraw. The wheels can be ahead of the week, so their value is taken over before the day
 * changes or a save begins.
 */
import { timeOfDay, WheelPicker } from '../../../components/wheel_picker.ts';
import { DrawerBaseView } from '../../../js/app/extensions/views/drawerBase.ts';
import { tappedValue } from '../../../js/app/mixins/appliance/controls.ts';
import rulesTemplate from '../../../js/app/mixins/appliance/rulesTemplate/template.xml?raw';
import { drawDays } from '../../../js/app/mixins/appliance/schedule/days.ts';
import { StoredSchedule } from '../../../js/app/mixins/appliance/schedule/stored.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/summary.hbs';
import type { Model } from './model.ts';
import { BrewWeek, readSchedule, writeSchedule } from './schedule.ts';

/** The brew schedule, edited in the drawer itself. */
export class Summary extends DrawerBaseView {
  declare model: Model;
  override template = template;
  override rulesTemplate = rulesTemplate;
  private readonly wheels = new WheelPicker(timeOfDay({ hours: 12 }));
  /** Both last for one showing. */
  declare private week: BrewWeek;
  declare private stored: StoredSchedule;

  override get events(): Events {
    return {
      'tap .days [data-value]': event => this.setDay(Number(tappedValue(event))),
      'change wheel-picker': () => this.changeSlider(),
      'change .enable': ({ target }) => {
        this.week.enable(target.checked);
        this.draw();
      },
      'tap .save': () => this.saveSchedule(),
    };
  }

  override renderOnce(): void {
    this.$('.days').after(this.wheels);
    this.sandbox.uiInterface.showSettings(this, this.$('.reminderRow'), { view: 'reset' });
  }

  override render(): this {
    // A new showing starts with a new week, so edits that weren't saved are dropped here.
    this.week = new BrewWeek(new Date());
    this.stored = new StoredSchedule(this);
    this.showSaving(false);
    this.fill();
    return this;
  }

  override listen(): void {
    // Every one of these changes refills the week, which keeps the person's own edits on top.
    this.listenTo(this.model, 'change:brews change:scheduleEnable change:defaultTime', this.fill);
  }

  /** The tile hears of the same read, and gives the model its schedule. */
  override rulesSync(): void {
    this.stored.arrived();
  }

  override getRulesError(): void {
    this.stored.failed();
  }

  private fill(): void {
    const { week } = this;
    // Read before fill() replaces the stored week, so that a changed time for the shown day can be
    // noticed.
    const before = week.timeOf(week.daySelected);
    week.fill(this.model.schedule, this.model.ownDefaultTime);
    // Wheels that are being turned stay in the person's hand, unless there is news for them.
    if (!this.stored.isRead || week.timeOf(week.daySelected) !== before) this.timeSlider();
    this.draw();
  }

  private setDay(day: number): void {
    // The wheels still belong to the old day here. After setDay() their value would count for the
    // new one, and timeSlider() would overwrite it.
    this.takeWheels();
    this.week.setDay(day);
    this.timeSlider();
    this.draw();
  }

  private changeSlider(): void {
    this.week.setTime(this.wheels.value);
    this.draw();
  }

  /** A tap can come before the wheels have told that they rest. */
  private takeWheels(): void {
    // The comparison matters because setTime() also makes the day a brew day and turns the
    // schedule on. Without it, changing days or saving would add a day that nobody chose.
    if (this.wheels.value !== this.week.timeOf(this.week.daySelected)) this.changeSlider();
  }

  private timeSlider(): void {
    this.wheels.value = this.week.timeOf(this.week.daySelected);
  }

  private draw(): void {
    const { isEnabled, selectedDays, daySelected } = this.week;
    this.$('.enable').prop('checked', isEnabled);
    this.$('.scheduleControls').toggleClass('disabledSection', !isEnabled);
    drawDays(this, selectedDays, daySelected);
  }

  private async saveSchedule(): Promise<void> {
    const { week, stored, model } = this;
    // Before the rules have been read, the week doesn't know what the appliance holds; during a
    // save, a second one is ignored.
    if (!stored.isRead || stored.isSaving) return;
    this.takeWheels();
    const { isEnabled } = week;
    const latest = week.selectedDays.at(-1);
    // A schedule that is on needs at least one day. One that is off may be saved empty.
    if (latest === undefined && isEnabled) return this.noRuleNotification();
    const friendlyName = model.get('friendlyName');
    const message = (missing: string) => this.i18n(`reminderRules.message${missing}`, null, { friendlyName });
    this.showSaving(true);
    // The week is filled once more from the rules that save() hands over, so days the person left
    // alone follow those rules and not an older read.
    const isSaved = await stored.save(rules => {
      week.fill(readSchedule(rules, model.schedule.isEnabled));
      return writeSchedule(week.schedule, message);
    });
    // A render() during the wait creates another StoredSchedule, and the controls then belong to
    // that showing.
    if (stored === this.stored) this.showSaving(false);
    if (isSaved) {
      // The time of the day chosen last becomes the owner's default. It has to be read before
      // settle() clears the edited times; with no day left, spreading false adds nothing.
      const ownTime = latest !== undefined && { defaultTime: week.timeOf(latest), setDefault: 1 };
      model.keep({ scheduleEnable: Number(isEnabled), ...ownTime });
      week.settle();
    }
    // It may have been only the answer that was lost, and the tile must tell of the brew that will come.
    else this.checkRules();
  }

  private showSaving(isSaving: boolean): void {
    // Inert controls keep the week from being edited while it is being saved.
    this.$('.enableRow, .scheduleControls').prop('inert', isSaving);
    this.$('.save').text(this.i18n(isSaving ? 'labels.saving' : 'labels.save'));
  }

  private noRuleNotification(): void {
    new this.sandbox.dom.CustomModal({
      message: this.i18n('labels.noRuleMessage'),
      popupClass: 'noRulePopup',
      buttons: [{ text: this.i18n('app:buttons.ok'), extraClass: 'actionBtn' }],
    });
  }
}
