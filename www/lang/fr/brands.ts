/** A brand follows its noun, so it begins with the blank. */
export const brands = {
  Videro: ' Videro®',
  Doruvovu: ' Doruvovu<sup>MD</sup>',
  ZuRodaze: ' Zu. Rodaze®',
  RododOdo: ' Rodod-Odo<sup>MD</sup>',
  Dalu: ' Dalu®',
  Vantor: ' Vantor®',

  // Without markup, for the name of a device
  Videro_reset: ' Videro®',
  Doruvovu_reset: ' DoruvovuMD',
  ZuRodaze_reset: ' Zu. Rodaze®',
  RododOdo_reset: ' Rodod-OdoMD',
  Dalu_reset: ' Dalu®',
  Vantor_reset: ' Vantor®',
};
