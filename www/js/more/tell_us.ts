/*
 * Runs the form in which a person reports a problem, and sends the report as an e-mail through the
 * shell. Loading fills the two choice lists, wires the fields and buttons, and starts the page;
 * the person's own address is suggested once the device is ready. Submitting checks the fields,
 * collects their trimmed values, sends the letter while the page is held busy, and then puts
 * thanks in place of the form. A failure leaves the form as it was.
 */
import { items } from '../../lang/lang.ts';
import { ask, NoAnswer } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import { plainText } from '../common/text.ts';
import { button, element, make, markup, picture } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, linkRow, siteRow } from '../page/rows.ts';
import { busy } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { loadUrl, openStore } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { templator } from '../util/text.ts';
import { readEmail } from './email.ts';
import { type Field, fields, letterOf, problemOf, type Report } from './report.ts';

const { NATIVE_UTIL } = plugins;

const control = (field: Field) => element<HTMLInputElement>(field);
const leave = () => loadUrl(filePath.MORE_MENU);

/** The choices are the texts whose keys begin so. */
function offer(field: Field, start: string): void {
  const choices = Object.entries(items).filter(([key]) => key.startsWith(start));
  // The empty option comes first and so is the one selected at the start; its empty value makes
  // `problemOf` ask for a choice.
  control(field).append(new Option(''), ...choices.map(([, text]) => new Option(plainText(text))));
}

/** Says below the field what is wrong with it. True when nothing is. */
function check(field: Field): boolean {
  const input = control(field);
  const problem = problemOf(field, input.value.trim());
  input.ariaInvalid = String(Boolean(problem));
  // Takes away the earlier message, so that they don't pile up. Whatever element follows the
  // control goes, so the page must keep nothing else there.
  input.nextElementSibling?.remove();
  if (problem) input.after(make('small', { role: 'alert' }, markup(problem)));
  return !problem;
}

async function send(report: Report): Promise<void> {
  // The phone's details are a mere extra: when asking for them fails, the letter goes out with
  // those lines blank.
  const phone = await ask<unknown[] | undefined>(NATIVE_UTIL, actions.GET_TELL_US_MOBILE_INFO).catch(
    () => [],
  );
  const letter = [
    items.MorvexFeedBackEmailId,
    plainText(items.tellus_email_subject),
    letterOf(report, phone ?? []),
  ];
  await ask(NATIVE_UTIL, actions.SEND_EMAIL, letter);
}

function thank({ problem, product }: Report): void {
  const suggestion = plainText(items.ReportaProblem_Thankyou_Suggession);
  element('content').replaceChildren(
    make(
      'div',
      { className: 'prose invitation', role: 'status' },
      picture('check'),
      make('h2', {}, markup(items.ReportaProblem_Thankyou_Heading)),
      make('p', {}, markup(items.ReportaProblem_Thankyou_Acknowledgement)),
      make('p', {}, templator.fitIn(suggestion, [problem, product])),
    ),
    card(siteRow(items.ReportaProblem_Thankyou_ExternalLink, items.Help_Url)),
  );
  // Looked up after the content was replaced, so the submit button has to stand outside `content`.
  element('submit').parentElement!.replaceChildren(button(items.Done, leave, 'primary'));
  scrollTo(0, 0);
}

async function submit(event: Event): Promise<void> {
  event.preventDefault();
  // `filter` runs through all the fields, where `some` would stop at the first bad one and leave
  // the others unmarked.
  if (fields.filter(field => !check(field)).length)
    return document.querySelector<HTMLElement>('[aria-invalid="true"]')?.focus();
  const report = Object.fromEntries(fields.map(field => [field, control(field).value.trim()])) as Report;
  try {
    await busy(() => send(report));
    thank(report);
  } catch (error) {
    const text = error instanceof NoAnswer ? items.salesForceError : items.TheDeviceCannotSendEMail;
    await tellPerson({ title: items.Error, text });
  }
}

const suggestEmail = (): Promise<void> =>
  readEmail().then(address => {
    // Keeps what the person has typed before the address arrived.
    control('email').value ||= address;
  }, reportError);

offer('product', 'ReportaProblem_Product_');
offer('problem', 'ReportaProblem_Problem_');
// Checks while typing only once a field is marked as wrong. A phone number of "12345" is marked on
// submitting, and the mark goes as soon as the seventh digit is typed.
for (const field of fields)
  control(field).addEventListener('input', () => control(field).ariaInvalid === 'true' && check(field));
element('content').prepend(card(linkRow({ label: markup(items.RateDaluontheAppStore) }, openStore)));
element('report').addEventListener('submit', submit);
element('not_now').addEventListener('click', leave);
startPage({
  title: items.TellUsWhatYouThink,
  back: leave,
  menu: false,
  onDeviceReady: suggestEmail,
  onResume: stay,
});
