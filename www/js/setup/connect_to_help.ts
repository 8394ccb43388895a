import { items } from '../../lang/lang.ts';
import { loadPreviousUrl } from '../dalu_util.ts';
import { startSetupScreen } from './screen.ts';

startSetupScreen({ title: items.Troubleshooting_Instructions, back: loadPreviousUrl });
