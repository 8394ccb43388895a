export { WheelPicker } from './wheel_picker/element.ts';
export { closePickers } from './wheel_picker/open.ts';
export { digits, list, numbers, type Scale, timeOfDay, timeSpan } from './wheel_picker/scales.ts';
export { type PickOptions, pickOnWheels } from './wheel_picker/sheet.ts';
