import { loadPreviousUrl } from '../util/navigation.ts';
import { startSetupScreen } from './screen.ts';

startSetupScreen({ onBackPress: loadPreviousUrl });
