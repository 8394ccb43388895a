import { startDetails } from './device_details.ts';
import { startSetupScreen } from './screen.ts';

startDetails();
startSetupScreen();
