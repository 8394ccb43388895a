import * as daluUtil from '../dalu_util.ts';
import { startSetupScreen } from './screen.ts';

startSetupScreen({ onBackPress: daluUtil.loadPreviousUrl });
