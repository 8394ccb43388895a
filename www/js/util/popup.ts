/** Popups of the page app: they ask something, and stay until one of their buttons answers. */
import { Modal } from '../../components/modal.ts';
import { items } from '../../lang/lang.ts';
import { holdFor } from './hold.ts';

/** What the back button and Escape answer: the refusal, or the OK of a popup that only tells. */
const WAYS_OUT = ['cancel', 'no', 'later', 'ignore', 'ok'];

const showings = new WeakMap<HTMLDialogElement, Modal>();

function answerOf(popup: HTMLDialogElement, back?: string): Promise<string> {
  const buttons = [...popup.querySelectorAll<HTMLButtonElement>('button:not([hidden], [hidden] *)')];
  const wayOut = back ?? WAYS_OUT.find(answer => buttons.some(({ value }) => value === answer));
  const dismiss = wayOut ? () => popup.close(wayOut) : undefined;
  showings.get(popup)?.close();
  const letGo = holdFor(popup);
  return new Promise<string>(onAnswer =>
    showings.set(popup, new Modal(popup, { onBack: dismiss, onEscape: dismiss, onAnswer })),
  ).finally(letGo);
}

/**
 * Opens a popup of the page's markup, and answers with the value of the button that closed it. When it
 * is opened anew, nobody hears of the earlier showing any more.
 */
export const askPerson = (id: string): Promise<string> =>
  answerOf(document.getElementById(id) as HTMLDialogElement);

export interface Message {
  id?: string;
  /** Texts of the string tables, as markup. */
  title?: string;
  text?: string;
  /** Stands below the text. */
  content?: Node;
  /** Its buttons, by default OK: what each answers, and says. The last one stands out, or the first of a stack. */
  buttons?: Record<string, string>;
  /** What the back button and Escape answer, where each button has something done. */
  back?: string;
  stacked?: boolean;
  /** How that one stands out. */
  look?: 'primary' | 'danger';
  /** Ids for its parts: for `title`, for `text`, and for a button by its answer. */
  ids?: Record<string, string>;
}

/** Opens a popup with a message. Answers like `askPerson`. */
export async function tellPerson({
  id,
  title,
  text,
  content,
  buttons = { ok: items.AlertOK },
  back,
  stacked,
  look = 'primary',
  ids,
}: Message): Promise<string> {
  const popup = document.createElement('dialog');
  if (id) popup.id = id;
  const idOf = (part: string) => (ids?.[part] ? `id="${ids[part]}"` : '');
  const main = Object.keys(buttons).at(stacked ? 0 : -1);
  const choices = Object.entries(buttons).map(
    ([value, label]) =>
      `<button type="submit" ${idOf(value)} class="button ${value === main ? look : ''}" value="${value}">${label}</button>`,
  );
  popup.innerHTML = `
    ${title ? `<h2 ${idOf('title')}>${title}</h2>` : ''}
    ${text ? `<p ${idOf('text')}>${text}</p>` : ''}
    <form method="dialog" class="actions ${stacked ? 'stacked' : ''}">${choices.join('')}</form>`;
  if (content) popup.lastElementChild!.before(content);
  document.body.append(popup);
  const answer = await answerOf(popup, back);
  popup.remove();
  return answer;
}
