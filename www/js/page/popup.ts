/** Popups of the page app: they ask something, and stay until one of their buttons answers. */

function answerOf(popup: HTMLDialogElement): Promise<string> {
  popup.returnValue = '';
  if (!popup.open) popup.showModal();
  // None of its buttons is chosen beforehand.
  popup.tabIndex = -1;
  popup.focus();
  return new Promise(resolve => {
    popup.oncancel = event => event.preventDefault();
    popup.onclose = () => (popup.returnValue ? resolve(popup.returnValue) : popup.showModal());
  });
}

/**
 * Opens a popup of the page's markup, and answers with the value of the button that closed it. When it
 * is opened anew, nobody hears of the earlier showing any more.
 */
export const askPerson = (id: string): Promise<string> =>
  answerOf(document.getElementById(id) as HTMLDialogElement);

/** Answers an open popup with its refusal, or with its OK where it only tells. False when none is open. */
export function dismissPopup(): boolean {
  const popup = [...document.querySelectorAll('dialog.popup[open]')].at(-1);
  popup?.querySelector<HTMLElement>('[value="cancel"], [value="no"], [value="ok"]')?.click();
  return Boolean(popup);
}

export interface Message {
  id?: string;
  /** Texts of the string tables, as markup. */
  title?: string;
  text?: string;
  /** Stands below the text. */
  content?: Node;
  /** Its buttons: what each answers, and says. The last one stands out, or the first of a stack. */
  buttons: Record<string, string>;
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
  buttons,
  stacked,
  look = 'primary',
  ids,
}: Message): Promise<string> {
  const popup = document.createElement('dialog');
  popup.className = 'popup';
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
  const answer = await answerOf(popup);
  popup.remove();
  return answer;
}
