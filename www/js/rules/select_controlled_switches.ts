/*
 * Starts a selection whose device lists depend on the rule's kind, looked up in a table.
 */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { kinds } from '../rulebook/model/kind_table.ts';
import { startSelection } from './screens/selection.ts';

startSelection({
  title: items.SelectSwitches,
  lists: ({ kind }) => kinds[kind].devices,
  next: filePath.WHAT_HAPPENS,
});
