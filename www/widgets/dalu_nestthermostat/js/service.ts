/**
 * The partner's service, through which the shell reaches the thermostats.
 *
 * When it refuses a change, the shell passes on why, but neither answers the call nor names the thermostat.
 */
import { smartDeviceCallbacks } from '../../../js/app/libs/openCalls.ts';
import { getNestDevices } from '../../../js/app/libs/smartDevicePlugin.ts';
import { infoLog } from '../../../js/common/log.ts';
import { answerShell } from '../../../js/common/shell.ts';

const EXPLAINED = 'explained';

/** The calls without an answer, of all thermostats, the oldest first. */
const calls = new Set<{ udn: string }>();
/** How many of them the service has refused. */
let refusals = 0;

export function awaitService<Answer>(udn: string, answer: Promise<Answer>): Promise<Answer> {
  const call = { udn };
  calls.add(call);
  return answer.finally(() => {
    calls.delete(call);
    endRefused();
  });
}

/**
 * Ends the refused calls as soon as it is clear which they are: those of one thermostat are answered in their order,
 * and of several, the ones that obey show it in their records.
 */
function endRefused(): void {
  refusals = Math.min(refusals, calls.size);
  const isClear = refusals === calls.size || new Set([...calls].map(({ udn }) => udn)).size === 1;
  if (!isClear) return;
  const refused = [...calls].slice(0, refusals);
  refusals = 0;
  for (const call of refused) {
    calls.delete(call);
    smartDeviceCallbacks.onDeviceChanged(call.udn, { success: 'false', error: EXPLAINED });
  }
}

/** Whether a save failed for a reason that the person has been told. */
export const isExplained = (reason: unknown): boolean =>
  (reason as { error?: unknown } | undefined)?.error === EXPLAINED;

/** The records come by the list's callbacks. */
export function askForRecords(): void {
  getNestDevices().catch(reason => infoLog('dalu_nestthermostat', reason));
}

/** There is one listener for all thermostats: the last. */
export function onServiceError(explain: (status: unknown, type?: string) => void): void {
  answerShell('smartDevicePlugin', {
    onNestErrorCode(status: unknown, type?: string) {
      refusals += 1;
      endRefused();
      explain(status, type);
      askForRecords();
    },
  });
}

const knownErrors = ['energy-saving-event-on', 'lock-enabled', 'emergency-heat-is-on', 'blocked'];

/** The key of an error's texts. */
export function errorKey(status: unknown, given?: string): string {
  const type = (given ?? '').trim();
  if (!knownErrors.includes(type)) return 'default';
  return String(status) === '429' ? 'blocked' : type;
}
