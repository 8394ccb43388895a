/*
 * Lists devices with the firmware versions that they report, sorted by name. `load` asks the shell
 * for its records and listens for later ones; both go through `show`, which merges them into
 * `devices` and redraws the list from the whole map. The spinner stays until a first result or a
 * failure replaces it.
 */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { extractTavrelName, isCamDevice } from '../common/camera.ts';
import { plugins } from '../common/constants/services.ts';
import { type DeviceRecord, isHidden } from '../common/device_record.ts';
import { isFirmwareWaiting } from '../common/more_menu.ts';
import { filePath } from '../common/pages.ts';
import { answerShell, readReport } from '../common/shell.ts';
import { element, make, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { card, hint, pageRow, textRow } from '../page/rows.ts';
import { reportError } from '../util/log.ts';

/**
 * Keyed by `udn`, so a repeated report of a device replaces its row instead of adding another.
 */
const devices = new Map<string, { label: string; detail: string }>();
const list = make('div', { className: 'spinner' });

function show(records: DeviceRecord[]): void {
  for (const { information, properties = {} } of records) {
    const { friendlyName, firmwareVersion } = properties;
    // Skipping a record doesn't remove a row that an earlier one left.
    if (!firmwareVersion || isHidden({ properties })) continue;
    const { udn, productType } = information;
    const name = String(friendlyName ?? '');
    // Either the `udn` or the product type can mark a camera, whose label has to be extracted from
    // its full name.
    const label = [udn, productType].some(type => isCamDevice(String(type))) ? extractTavrelName(name) : name;
    devices.set(udn, { label, detail: String(firmwareVersion) });
  }
  const rows = [...devices.values()].sort((a, b) => a.label.localeCompare(b.label)).map(textRow);
  showOnly(rows.length ? card(...rows) : hint(markup(items.AboutAndSettingsSetUpOneAlert)));
}

function showOnly(content: Node): void {
  // The class is what makes the element a spinner, so it goes before the content comes in.
  list.className = '';
  list.replaceChildren(content);
}

/** The shell's first answer may hold only some; it reports the others as it finds them. */
async function load(): Promise<void> {
  const found = (record: DeviceRecord | string) => show([readReport(record)]);
  // Registered before the question is asked, so that no report in between is missed.
  answerShell('smartDevicePlugin', { onDeviceAdded: found, onDeviceUpdated: found });
  try {
    show(
      readReport(
        (await ask<DeviceRecord[] | string | undefined>(plugins.SMART_DEVICE_PLUGIN, 'getDevices')) ?? [],
      ),
    );
  } catch (error) {
    reportError(error);
    // Devices that were already reported stay on screen; the problem shows only when there are
    // none.
    if (!devices.size) showOnly(make('p', { className: 'problem' }, markup(items.connectionFailureContent)));
  }
}

if (isFirmwareWaiting())
  element('content').append(card(pageRow(items.NewFirmwareAvailable, filePath.MORE_NEW_FIRMWARE)));
element('content').append(list);
startPage({ title: items.FirmwareVersions_string, back: filePath.MORE_SETTING_ABOUT, onDeviceReady: load });
