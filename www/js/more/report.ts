/** A report of a problem: what is wrong with its fields, and the letter that it makes. */
import { items } from '../../lang/lang.ts';
import { plainText } from '../common/text.ts';
import { templator } from '../util/text.ts';
import { isEmail } from './email.ts';

/** In the order of the letter's slots. */
export const fields = ['name', 'email', 'product', 'problem', 'comment', 'phone'] as const;
export type Field = (typeof fields)[number];
export type Report = Record<Field, string>;

/** The text that tells what is wrong with a value. */
export function problemOf(field: Field, value: string): string | undefined {
  if (field === 'comment' || (field === 'phone' && !value)) return;
  if (!value)
    return field === 'name' || field === 'email' ? items.FormFieldRequired : items.FormFieldSelectRequired;
  if (field === 'name' && !/^[\p{L}\p{M}\s.'’・-]+$/u.test(value)) return items.FormFieldInvalidFullName;
  if (field === 'email' && !isEmail(value)) return items.FormFieldInvalidEmail;
  if (field !== 'phone') return;
  if (!/^\+?[\d\s()./-]+$/.test(value)) return items.FormFieldInvalidPhone;
  if (value.replace(/\D/g, '').length < 7) return items.FormFieldMin7DigitReq;
}

/** `phone` is what the shell tells of it: its system's version, its model, and the app's version. */
export function letterOf(report: Report, phone: readonly unknown[]): string {
  const labels = [
    items.tellus_email_android_version,
    items.tellus_email_model_number,
    items.tellus_email_dalu_version,
  ];
  return [
    templator.fitIn(
      items.ReportaProblemEmailTemplate,
      fields.map(field => report[field]),
    ),
    plainText(items.tellus_email_heading),
    ...labels.map((label, at) => `${plainText(label)}: ${phone[at] ?? ''}`),
  ].join('\n');
}
