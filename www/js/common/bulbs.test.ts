import { expect, test } from 'vitest';
import { isSupportedLedModelCode, isSupportedTamaruModelCode } from './bulbs.ts';

test.each([
  [' Flex RGBW ', true, false],
  ['lightify gardenspot rgb', true, false],
  ['Socket', false, false],
  ['keyfob', false, true],
])('whether %j is a bulb or a sensor', (modelCode, isBulb, isSensor) => {
  expect([isSupportedLedModelCode(modelCode), isSupportedTamaruModelCode(modelCode)]).toEqual([
    isBulb,
    isSensor,
  ]);
});
