/*
 * Shows the troubleshooting instructions as a setup screen whose way back is the previous page.
 */
import { items } from '../../lang/lang.ts';
import { loadPreviousUrl } from '../util/navigation.ts';
import { startSetupScreen } from './screen.ts';

startSetupScreen({ title: items.Troubleshooting_Instructions, back: loadPreviousUrl });
