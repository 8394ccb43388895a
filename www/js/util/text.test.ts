import { expect, test } from 'vitest';
import { extractTavrelName, isCamDevice } from '../common/camera.ts';
import * as vantor from '../common/vantor.ts';
import { extractTavrelLogin } from '../uncalled/camera.ts';
import { md5 } from '../uncalled/md5.ts';
import * as uncalled from '../uncalled/text.ts';
import * as text from './text.ts';

test.each([
  [text.templator.fitIn('[0]-[1]-[0]-[2]', ['a', '[0]$&']), 'a-[0]$&-a-[2]'],
  [text.templator.fixIn('<[tag] [constructor]>', { tag: '[tag]' }), '<[tag] [constructor]>'],
  [uncalled.handleSpecialChars('<b><i>'), '&lt;b&gt;&lt;i&gt;'],
  [uncalled.utf2html('\\u2019 U+0027 \\u201C'), '&#x2019 &#x0027 \\u201C'],
  [uncalled.fixedEncodeURI('a [ü]/?'), 'a%20[%C3%BC]/?'],
  [uncalled.formatMins(3600), '1hr'],
  [uncalled.formatMins(90), '1.5 minutes'],
  [uncalled.soString2('36001'), '36004'],
  [uncalled.soString2('36005'), '36005'],
  [uncalled.rearrangeCapabilityIDsValues('10006,10008,10009'), '10008,10006,10009'],
  [text.isEmpty([]), true],
  [text.isEmpty('0'), false],
  [vantor.getVantorSensorUDN('uuid:Vantor-1_0-A:switch'), 'uuid:Vantor-1_0-A:sensor'],
  [vantor.getOriginalVantorUDN('uuid:Vantor-1_0-A'), 'uuid:Vantor-1_0-A:sensor:switch'],
  [extractTavrelName('Porch;LoginName=ann,x'), 'Porch'],
  [extractTavrelName(';Porch'), ';Porch'],
  [extractTavrelLogin('Porch;LoginName=ann'), 'ann'],
  [extractTavrelLogin('LoginName=ann'), null],
  [isCamDevice('urn:Morvex:device:controllee:1'), false],
  [md5('abc'), '900150983cd24fb0d6963f7d28e17f72'],
])('%j is %j', (actual, expected) => expect(actual).toBe(expected));
