import { expect, test } from 'vitest';
import { extractTavrelName, isCamDevice } from '../common/camera.ts';
import * as vantor from '../common/vantor.ts';
import * as text from './text.ts';

test.each([
  [text.templator.fitIn('[0]-[1]-[0]-[2]', ['a', '[0]$&']), 'a-[0]$&-a-[2]'],
  [text.templator.fixIn('<[tag] [constructor]>', { tag: '[tag]' }), '<[tag] [constructor]>'],
  [text.isEmpty([]), true],
  [text.isEmpty('0'), false],
  [vantor.getVantorSensorUDN('uuid:Vantor-1_0-A:switch'), 'uuid:Vantor-1_0-A:sensor'],
  [vantor.getOriginalVantorUDN('uuid:Vantor-1_0-A'), 'uuid:Vantor-1_0-A:sensor:switch'],
  [extractTavrelName('Porch;LoginName=ann,x'), 'Porch'],
  [extractTavrelName(';Porch'), ';Porch'],
  [isCamDevice('urn:Morvex:device:controllee:1'), false],
])('%j is %j', (actual, expected) => expect(actual).toBe(expected));
