/*
 * Shows the devices' weeks and notifications beside levers that change the rules from outside the
 * app. These levers act as another phone would, leave the devices a rules file of a chosen layout,
 * or switch a device between two firmware versions. The cards draw from the snapshot and keep no
 * state of their own.
 */
import { html } from 'lit';
import type { Snapshot } from '../../home.ts';
import { button, card, control } from '../controls.ts';
import { pull } from '../remote.ts';

const SHOWN = 8;
const firmware = { old: 'DALU_WW_2.00.2776', current: 'DALU_WW_2.00.11532' };
/**
 * The keys are text, but the column counts are sent as numbers: "13" goes out as 13, while "newer"
 * isn't a number and goes out as it is.
 */
const layouts = { 13: '13 columns', 17: '17 columns', 19: '19 columns', newer: 'a newer app' };

const dayAndTime = new Intl.DateTimeFormat('en-GB', { weekday: 'short', hour: '2-digit', minute: '2-digit' });

const lines = (all: [string, unknown][]) =>
  html`<dl class="words">${all.map(([when, what]) => html`<dt>${when}</dt><dd>${what}</dd>`)}</dl>`;

/**
 * The newest stand last in the snapshot. Of 10 notifications, slice copies the 3rd to the 10th,
 * and reversing that copy puts the 10th first without touching the snapshot.
 */
const notifications = ({ notifications }: Snapshot) =>
  card(
    'Notifications, newest first',
    notifications.length
      ? lines(
          notifications
            .slice(-SHOWN)
            .reverse()
            .map(({ time, from, text }) => [
              dayAndTime.format(new Date(time)),
              html`<b>${from}:</b> ${text}`,
            ]),
        )
      : html`<p class="hint">No device has sent one yet.</p>`,
  );

const weeks = ({ weeks }: Snapshot) =>
  weeks.length
    ? weeks.map(week => card(week.name, lines(week.lines)))
    : card(
        'Weeks',
        html`<p class="hint">No device has a rule. Make one, or start afresh with "lived in".</p>`,
      );

const otherPhone = () =>
  card(
    'Another phone',
    html`<p class="row">${button('Saves a rule', () => pull('POST', '/other_phone'))}</p>
      <p class="hint">Leaves the devices a rules file of</p>
      <p class="buttons">
        ${Object.entries(layouts).map(([layout, label]) =>
          button(label, () => pull('POST', '/rules_file', { layout: Number(layout) || layout })),
        )}
      </p>`,
  );

/**
 * Only devices with an entry in ruleVersions are listed. The switch is on only when the version is
 * exactly the old one, and switching it off writes the current one.
 */
const oldFirmware = ({ devices, ruleVersions }: Snapshot) =>
  card(
    'Firmware too old for the sun, modules and notifications',
    devices
      .filter(({ information }) => information.udn in ruleVersions)
      .map(({ information: { udn }, properties }) =>
        control(
          { label: properties.friendlyName ?? udn, position: properties.firmwareVersion === firmware.old },
          isOld =>
            pull('PATCH', `/devices/${encodeURIComponent(udn)}`, {
              properties: { firmwareVersion: isOld ? firmware.old : firmware.current },
            }),
        ),
      ),
  );

export const rules = (home: Snapshot) => html`<div class="columns">
  <div>${weeks(home)}</div>
  <div>${notifications(home)}${otherPhone()}${oldFirmware(home)}</div>
</div>`;
