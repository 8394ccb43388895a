import { plainText } from '../common/text.ts';

/** A text of the tables as the name of a device, which can't raise the French "MD" of a registered mark. */
export const asName = (text: string): string => plainText(text.replace(/<sup>MD<\/sup>/g, '®'));
