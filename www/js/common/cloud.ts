import { ask } from './bridge.ts';
import { actions } from './constants/actions.ts';
import { plugins } from './constants/services.ts';
import { settings } from './settings.ts';

/** Who asks the cloud service. The code is a secret: it is never logged or stored. */
export interface Account {
  authCode: string;
  homeId: string;
}

/** `purpose` is the shell's own letter for what the code is wanted for. */
export async function account(purpose?: 'F'): Promise<Account> {
  const answer = await ask(plugins.WEB_SERVICE, actions.GET_AUTH_CODE, purpose ? [purpose] : []);
  if (!Array.isArray(answer)) throw new Error('The shell has no auth code.');
  const [authCode = '', homeId = ''] = answer;
  return { authCode, homeId };
}

/** One request to the cloud service. Any answer resolves, whatever its status. */
export const askCloud = (path: string, asker: Account, body?: string): Promise<Response> =>
  askCloudAt(settings.cloudIpAddress + path, asker, body);

/** The same at a whole address. It gets the auth code, so it must be one of the app's own. */
export const askCloudAt = (address: string, { authCode }: Account, body?: string): Promise<Response> =>
  fetch(address, {
    method: body === undefined ? 'GET' : 'POST',
    headers: { 'Content-Type': 'application/xml', Authorization: authCode },
    body,
    signal: AbortSignal.timeout(30_000),
  });

/** `code` is the HTTP status, 0 when no answer came, or one of the app's own. */
export class CloudFailure extends Error {
  override name = 'CloudFailure';

  constructor(
    readonly code: number,
    text: string,
  ) {
    super(text);
  }
}

/** The text of a good answer. Fails with a `CloudFailure`. */
export async function readCloud(path: string, asker: Account, body?: string): Promise<string> {
  const response = await askCloud(path, asker, body).catch(error => {
    throw new CloudFailure(0, String(error));
  });
  if (!response.ok) throw new CloudFailure(response.status, response.statusText);
  return response.text();
}
