import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import type { Rule } from '../../../js/app/libs/validation.ts';

const withoutMarks = (name: string): string => name.replace('®', '').replace('ᴹᴰ', '');

/** What devices and groups can be called. A partner's appliance may carry its registered mark, once in each form. */
export function nameRules({ i18n }: Pick<Sandbox, 'i18n'>, allowsMarks = false): Rule[] {
  const text = (key: string) => i18n.t(`dalu_edit_device:validation.${key}`);
  const isPlain = (name: string) => /^[\w\s.-]*$/.test(allowsMarks ? withoutMarks(name) : name);
  return [
    { required: true, msg: text('friendlyNameRequired') },
    { maxLength: 30, msg: text('friendlyNameMaxLength') },
    { fn: name => isPlain(String(name)), msg: text('friendlyNameValidation') },
  ];
}
