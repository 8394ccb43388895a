/*
 * Turns one device's copy of the rules into switchings planned on that device. process gathers
 * messages and Away keys from the copy and gives each key a new calendar through setWeek, which
 * hands over to wait. There, one plan per key is pending at a time, and each that fires plans its
 * successor. Plans are named after calendar keys, so forget cancels them before it clears the
 * calendars.
 */
import type { Device } from '../devices/device.ts';
import type { Devices } from '../devices/devices.ts';
import { Calendar, type Week } from './calendar.ts';
import type { Message, RulesFile } from './file.ts';
import { keyOf, named, udnIn } from './ids.ts';
import { obey } from './switching.ts';
import { awayWith, weekOf } from './weeks.ts';

export interface Copy {
  file: RulesFile;
  version: number;
}

/** What one device keeps of the rules; a bridge does so for all behind it. It runs its calendars by itself. */
export class Keeper {
  copy?: Copy;
  readonly calendars = new Map<string, Calendar>();
  readonly messages = new Map<string, Message>();
  private awayKeys: string[] = [];
  private lastSent = new Map<string, number>();

  constructor(
    readonly device: Device,
    private devices: Devices,
  ) {}

  setWeek(id: string, week: Week): void {
    const key = keyOf(id);
    this.calendars.set(key, new Calendar(week));
    this.wait(key, this.device.clock.now());
  }

  /** The devices that are in Away mode together. */
  setAway(ids: string[]): void {
    this.awayKeys = ids.map(keyOf);
    for (const key of this.calendars.keys()) this.wait(key, this.device.clock.now());
  }

  forget(): void {
    for (const key of this.calendars.keys()) this.device.cancel(`calendar ${key}`);
    this.calendars.clear();
    this.messages.clear();
    this.awayKeys = [];
    this.copy = undefined;
  }

  /** Makes its weeks and messages anew from its own copy. */
  process(): void {
    const file = this.copy?.file;
    if (!file) return;
    // Starts from the keys that have a calendar already, so that a device whose rules are gone
    // gets a new week in place of its old one.
    const ids = new Set(this.calendars.keys());
    for (const { rows, message } of file.enabled) {
      const own = rows.filter(row => udnIn(row.DeviceID) === this.device.udn);
      for (const row of own) ids.add(keyOf(row.DeviceID));
      if (message && own.length) this.messages.set(message.id, message);
    }
    // Comes before the weeks, since setWeek plans at once and wait looks up a key's position in
    // this list.
    this.awayKeys = [...ids].flatMap(id => awayWith(file, id)).map(keyOf);
    for (const id of ids) this.setWeek(id, weekOf(file, id));
  }

  /** Of a rule whose message it was never told, it says nothing. */
  notify(sender: Device, messageId: string, otherwise: string): void {
    const message = this.messages.get(messageId);
    const [now, key] = [sender.clock.now(), `${messageId} ${sender.udn}`];
    // An interval of -1 holds nothing back as long as the clock doesn't run backwards.
    if (!message || now - (this.lastSent.get(key) ?? 0) < message.seconds * 1000) return;
    this.lastSent.set(key, now);
    sender.notify(message.text || otherwise);
  }

  private wait(key: string, after: number): void {
    const { device, devices } = this;
    const plan = `calendar ${key}`;
    const next = this.calendars.get(key)?.next(after, Math.max(0, this.awayKeys.indexOf(key)));
    device.cancel(plan);
    if (!next) return;
    device.at(plan, next.moment, () => {
      // Plans the next moment before looking at the power, so the chain goes on while the device
      // is unplugged.
      this.wait(key, next.moment);
      if (device.hasPower) for (const target of named(devices, key)) obey(target, next.order);
    });
  }
}
