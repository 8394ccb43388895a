import { pick } from 'underscore';
import { connection as english } from '../en/connection.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'errorConnectedToAnotherDalu', 'AppStatusErrorConnectedToAnotherDalu', 'SetupSuccessRemoteWifiContent',
  'SetupSuccessRemoteMobileContent', 'errorRemoteInternetNotAvailable',
  'AppStatusErrorRemoteInternetNotAvailable', 'errorInternetNotAvailable',
  'AppStatusErrorInternetNotAvailable', 'errorConnectedTo3G', 'AppStatusErrorConnectedTo3G',
  'ConfigureDevice', 'Proceed', 'SelectYourWifi', 'OpenningConnection', 'ConnectedTo', 'EnableRemoteContent',
  'EnableRemoteSuccessTitle', 'EnableRemoteSuccessContent',
]);

export const connection = {
  ...sameInEnglish,

  EnableRemoteAuthRegistrationFailed:
    'For security reasons, your remote access was not automatically enabled. <br>To try later, go to More > Remote Access',
  EnableRemoteRegistrationFailed: 'Sorry, your remote access couldn&rsquo;t be enabled.',
  errorRemoteAccessNoInternet:
    'Sorry, your remote access couldn&rsquo;t be enabled. Check your internet connection and ensure a Dalu Device is paired, then go to More tab to try again.',
  errorRemoteAccessFailed: earlier.errorRemoteAccessFailed,
};
