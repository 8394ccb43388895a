/** Opens the editor of whatever was tapped in the list's edit mode. Until then it shows nothing. */

import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import type { NetworkStatus } from '../../js/common/constants/network.ts';
import styles from './css/dalu_edit_device.css?inline';
import type { Editor, EditStart } from './js/editor.ts';
import { GroupEditor } from './js/groupView.ts';
import { type EditReset, Reset } from './js/reset.ts';
import { View } from './js/view.ts';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'edit:start': [EditStart];
    'edit:reset': [EditReset];
    finishGroup: [];
    /** Tells the person what has failed. */
    'launch:errorPopup': [type: 'Edit' | 'Reset'];
    /** A device has left its Wi-Fi with a reset. */
    'global.resetAllClearDevice': [{ udn: string }];
  }
}

export default class EditDevice extends PlainView {
  static styles = styles;

  /** The one that was opened last. None is used twice. */
  declare private editor?: Editor;
  declare private reset?: Reset;

  override initialize(): void {
    this.sandbox.on('edit:start', this.start, this);
    this.sandbox.on('edit:reset', this.openReset, this);
    this.sandbox.on('global.onNetworkChanged', this.cancelWithoutNetwork, this);
  }

  override render(): this {
    this.editor?.initialRender();
    return this;
  }

  private start(wanted: EditStart): void {
    if (this.editor?.isOnScreen) return;
    const master = wanted.sandbox.groupMasterSandbox;
    if (wanted.isGroup && !master) return;
    if (master) wanted.sandbox.model = master.model;
    const options = {
      ...wanted,
      parent: this,
      mainSandbox: this.sandbox,
      parentElement: $('#mainContainer'),
    };
    this.editor = wanted.isGroup ? new GroupEditor(options) : new View(options);
    this.render();
  }

  private openReset(wanted: EditReset): void {
    const { editor, sandbox: mainSandbox } = this;
    if (!editor || this.reset?.isOnScreen) return;
    const options = { ...wanted, parent: this, mainSandbox, editor, parentElement: editor.$el };
    this.reset = new Reset(options);
    this.reset.initialRender();
  }

  private cancelWithoutNetwork({ isNetworkenabled }: NetworkStatus): void {
    if (!isNetworkenabled && this.editor instanceof View) this.editor.cancel();
  }
}
