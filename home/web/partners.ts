/** The pages at which partners' services are linked to the home. */
import { AUTH_CODE, type Known } from '../cloud/address.ts';
import { isValid } from '../cloud/automation.ts';
import { TRANSFER_CODE } from '../cloud/thermostat_account.ts';
import { choice, page, type Visit } from './page.ts';

/**
 * Is visited twice: first without an answer, which shows the question, then through a link from
 * `choice`. That link keeps the rest of the query, so `ah` is checked again before the answer
 * counts.
 */
export function signIn({ account, settings }: Known, address: URL): Visit {
  const { searchParams: query } = address;
  if (Buffer.from(query.get('ah') ?? '', 'base64').toString() !== AUTH_CODE.slice(3))
    return page('Not allowed', '<p>This phone is not known here.</p>');
  if (query.get('answer') === 'no') return 'close';
  if (query.get('answer') !== 'yes')
    return page(
      'Your thermostat account',
      '<p>Dalu would like to read and set your thermostats, and to know whether you are at home.</p>',
      choice(address, 'yes', 'Accept'),
      choice(address, 'no', 'Decline'),
    );
  // An account that is linked elsewhere isn't linked here, even after a yes. The app gets the
  // transfer code instead of status 0.
  if (settings.thermostatAccount === 'elsewhere') return { goTo: `dalu://status=${TRANSFER_CODE}` };
  account.become('linked');
  return { goTo: 'dalu://status=0' };
}

/**
 * The PIN travels along in the answer's link and must still be valid at that second visit.
 */
export function activation(known: Known, address: URL): Visit {
  const { searchParams: query } = address;
  if (!isValid(known, query.get('dalupin')))
    return page('This PIN is not valid', '<p>Ask the app for a new one.</p>');
  if (query.get('answer') === 'no') return 'close';
  if (query.get('answer') !== 'yes')
    return page(
      'Activate Dalu',
      '<p>Your PIN is valid.</p>',
      choice(address, 'yes', 'Activate'),
      choice(address, 'no', 'Not now'),
    );
  // Reached only with a valid PIN and a yes. The home then counts as linked, and its PIN is
  // dropped.
  known.settings.automationLinked = true;
  known.pin = undefined;
  return { goTo: query.get('done_url') ?? '' };
}
