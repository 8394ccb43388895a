/**
 * The calls that the window answers, and which of them an answer ends.
 *
 * The shell answers with a word, "true" or "false", or with the device's new record, which the device list hands on.
 * Both name a device, a group or a bridge, and no call. So words end calls in their order, and records end those
 * whose values they bring. Either can be mistaken: whether a device has obeyed, only its records and reads prove.
 */
import { answerShell } from '../../common/shell.ts';

export interface Answer {
  /** "true", as text, when the action succeeded. */
  success?: string | boolean;
  /** The answer is no word but the notice that the device's record has come. */
  onDeviceUpdated?: boolean;
  error?: string;
  [name: string]: unknown;
}

/** The newest record has a call's values as they were sent, has made something else of them, or keeps the old ones. */
export type Echo = 'same' | 'other' | 'old' | undefined;

export interface OpenCall {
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

const endOldest = (key: string, word: Answer) => end(key, callbackList[key]![0], word);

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

function hearRecord(key: string, notice: Answer): void {
  const calls = callbackList[key]!.map(call => ({ call, echo: call.echo?.() }));
  const obeyed = calls.findIndex(({ echo }) => echo === 'same');
  for (const [index, { call, echo }] of calls.entries()) {
    if (echo || index < obeyed) call.isThere = true;
    if (echo && echo !== 'old') setTimeout(() => end(key, call, notice), NO_BETTER);
  }
  if (obeyed < 0) return;
  const words = unclear[key] ?? [];
  const own = words.findIndex(({ success }) => success === 'true');
  if (own >= 0) words.splice(own, 1);
  end(key, calls[obeyed]!.call, notice);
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
  if (!callbackList[key]?.length) return;
  const answer = read(given);
  if (answer.onDeviceUpdated) hearRecord(key, answer);
  else hearWord(key, answer);
}

export const smartDeviceCallbacks = answerShell('smartDevicePlugin', { callbackList, onDeviceChanged });
