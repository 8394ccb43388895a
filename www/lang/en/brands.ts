/**
 * Names that other texts are made of. A noun follows those that end in a blank.
 *
 * A device's record names its brand by the key that stands here.
 */
export const brands = {
  Videro: 'Videro® ',
  Doruvovu: 'Doruvovu® ',
  ZuRodaze: 'Zu. Rodaze® ',
  RododOdo: 'Rodod-Odo® ',
  Dalu: 'Dalu® ',
  Vantor: 'Vantor',
};
