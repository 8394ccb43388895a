/*
 * Joins the details form, with its e-mail field, to the common setup frame.
 */
import { items } from '../../lang/lang.ts';
import { startDetails } from './device_details.ts';
import { emailField } from './email_field.ts';
import { startSetupScreen } from './screen.ts';

startDetails(emailField(items.Default_AndDalu));
startSetupScreen();
