/**
 * The calls that the window answers, and which of them an answer ends.
 *
 * The shell answers with a word, "true" or "false", or with the device's new record, of which the device list tells.
 * Both name a device, a group or a bridge, and no call. So words end calls in their order, and records end those
 * whose values they bring. Either can be mistaken: whether a device has obeyed, only its records and reads prove.
 */
import { answerShell } from '../../common/shell.ts';

export interface Answer {
  /** "true", as text, when the action succeeded. */
  success?: string | boolean;
  /** Another word for "true". Only changes of state are answered with it. */
  onDeviceUpdated?: boolean;
  error?: string;
  [name: string]: unknown;
}

/** What a call ends with when a record has answered it. */
export const PROVEN: Answer = { success: 'true' };

/** The newest record has a call's values as they were sent, has made something else of them, or keeps the old ones. */
export type Echo = 'same' | 'other' | 'old' | undefined;

export interface OpenCall {
  action: string;
  echo?: (() => Echo) | undefined;
  /** The device has spoken of these values since, or has obeyed a later call. It may still obey this one. */
  isThere?: boolean;
  answer(answer: Answer): void;
}

/** Milliseconds that a word waits for the record which tells whose it is. */
const UNCLEAR = 1_000;
/**
 * Milliseconds after which a record was the answer that has other values, or has answered an older call already.
 * Devices change by themselves, and each call may still get a record of its own.
 */
const NO_BETTER = 3_000;

/** The oldest first. */
const callbackList: Record<string, OpenCall[]> = Object.create(null);
/** The words that wait. */
const unclear: Record<string, Answer[]> = Object.create(null);

export function open(key: string, call: OpenCall): void {
  callbackList[key] ??= [];
  callbackList[key].push(call);
}

/** Does nothing when the call has ended. */
export function end(key: string, call: OpenCall | undefined, answer: Answer): void {
  const others = callbackList[key]!.filter(other => other !== call);
  if (others.length === callbackList[key]!.length) return;
  callbackList[key] = others;
  call!.answer(answer);
}

function endOldest(key: string, word: Answer): void {
  const canMean = ({ action }: OpenCall) =>
    !word.onDeviceUpdated || ['setDeviceState', 'setGroupState'].includes(action);
  end(key, callbackList[key]!.find(canMean), word);
}

/** When there are fewer words than calls, one may have got lost. */
function hearWord(key: string, word: Answer): void {
  unclear[key] ??= [];
  const words = unclear[key];
  words.push(word);
  if (words.length >= callbackList[key]!.length) for (const each of words.splice(0)) endOldest(key, each);
  else
    setTimeout(() => {
      if (words.includes(word)) endOldest(key, words.splice(words.indexOf(word), 1)[0]!);
    }, UNCLEAR);
}

/** A device, or one of a group, has told how it is, and its model knows. */
export function hearRecord(key: string): void {
  const calls = (callbackList[key] ?? []).map(call => ({ call, echo: call.echo?.() }));
  const obeyed = calls.findIndex(({ echo }) => echo === 'same');
  for (const [index, { call, echo }] of calls.entries()) {
    if (echo || index < obeyed) call.isThere = true;
    if (echo && echo !== 'old') setTimeout(() => end(key, call, PROVEN), NO_BETTER);
  }
  if (obeyed < 0) return;
  const words = unclear[key] ?? [];
  const own = words.findIndex(({ success }) => success === 'true');
  if (own >= 0) words.splice(own, 1);
  end(key, calls[obeyed]!.call, PROVEN);
}

function read(answer: Answer | string): Answer {
  if (typeof answer !== 'string') return answer;
  try {
    return JSON.parse(answer) ?? {};
  } catch {
    return { success: false, error: 'unreadable' };
  }
}

function onDeviceChanged(key: string, given: Answer | string): void {
  if (callbackList[key]?.length) hearWord(key, read(given));
}

export const smartDeviceCallbacks = answerShell('smartDevicePlugin', { callbackList, onDeviceChanged });
