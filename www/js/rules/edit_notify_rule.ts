/** The editor of stored power notifications. */
import { filePath } from '../common/pages.ts';
import { targetsSection } from './screens/editor.ts';
import { startNotifyEditor } from './screens/notify_editor.ts';

// Only the devices section is chosen here; it gets its editor from startNotifyEditor, which brings
// the rest.
startNotifyEditor({
  devicesSection: editor => targetsSection(editor, filePath.ORLANT_WHAT_HAPPENS, filePath.SELECT_ORLANTS),
});
