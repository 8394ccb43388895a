import { startDetails } from './device_details.ts';
import { finishDetails, startSetupScreen } from './screen.ts';

startDetails(finishDetails);
startSetupScreen();
