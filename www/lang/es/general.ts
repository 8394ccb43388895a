/*
 * Supplies short Spanish words for buttons and form fields, with the bare on, off and set labels
 * read from the English object.
 */
import { general as english } from '../en/general.ts';

/**
 * The value of today ends in a blank so that text can follow it directly.
 */
export const general = {
  Done: 'Listo',
  Submit: 'Enviar',
  Back: 'Atrás',
  Cancel: 'Cancelar',
  Yes: 'Sí',
  Password: 'Contraseña',
  ShowPasswordSwitchText: 'Mostrar contraseña',
  NetworkName: 'Nombre de la red',
  Security: 'Seguridad',
  Other: 'Otra',
  On: english.On,
  Off: english.Off,
  OnOff: english.OnOff,
  Set: english.Set,
  OnAt: 'Encender a las',
  OffAt: 'Off a las',

  today: 'hoy: ',
};
