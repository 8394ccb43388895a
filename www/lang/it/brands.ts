/**
 * Brand names for the Italian texts; four end in a space.
 */
export const brands = {
  Videro: 'Videro® ',
  Doruvovu: 'Doruvovu® ',
  ZuRodaze: 'Zu. Rodaze® ',
  RododOdo: 'Rodod-Odo® ',
  Dalu: 'Dalu®',
  Vantor: 'Vantor',
};
