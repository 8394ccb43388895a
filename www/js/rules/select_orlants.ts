/*
 * Starts a selection that offers one fixed list, whatever the rule's kind.
 */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { startSelection } from './screens/selection.ts';

startSelection({
  title: items.SelectOrlants,
  lists: () => ['energySwitches'],
  next: filePath.ORLANT_WHAT_HAPPENS,
});
