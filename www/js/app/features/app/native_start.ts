/** A start in which the native side chooses the one widget that shows, and tells it how its device is. */
import type { Values } from '../../../common/device_record.ts';
import { DaluDeviceModel } from '../../extensions/models/devicemodel.ts';
import type { Imra } from '../../imra/imra.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { standInRecord } from '../../libs/standInRecord.ts';

declare global {
  interface Window {
    changeViewFromNative?(path: string): Promise<void>;
    nativeDeviceStatusChanged?(data: Values): void;
  }
}

export async function startNative(app: Imra, element: HTMLElement): Promise<void> {
  const ready = app.start();
  let shown: { path: string; sandbox?: Sandbox } | undefined;
  /** States that came before there was a widget to take them. */
  const untold: Values[] = [];

  function tell(): void {
    const model = shown?.sandbox?._children[0]?.model;
    if (model instanceof DaluDeviceModel)
      for (const data of untold.splice(0)) model.report(model.trimResponse(data));
  }

  window.nativeDeviceStatusChanged = data => {
    untold.push(data);
    tell();
  };

  window.changeViewFromNative = async path => {
    if (path === shown?.path) return;
    shown?.sandbox?.stop();
    const view: typeof shown = { path };
    shown = view;
    await ready;
    if (shown !== view) return;
    const holder = Object.assign(document.createElement('div'), { id: 'daluWidget' });
    Object.assign(holder.dataset, { imraToload: path, imraWidget: path });
    element.replaceChildren(holder);
    view.sandbox = app.createSandbox();
    await view.sandbox.start(element, { ...standInRecord(path, '', true) });
    tell();
  };

  await ready;
}
