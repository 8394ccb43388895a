import { md5 as digest } from 'js-md5';

/** For element ids made from device names, which no document knows under another digest. */
export const md5 = (text: string): string => digest(text.replaceAll('\r\n', '\n'));
