/*
 * Provides the Spanish texts for the warning about automatic network switching, for a report that
 * failed to arrive and for the door sensor, with two of the warning bodies read from English.
 */
import { sensors as english } from '../en/sensors.ts';

/**
 * Abierta and Cerrada are feminine to agree with puerta.
 */
export const sensors = {
  autoswitch_header: 'La configuración necesita su ayuda',
  autoswitch_body:
    'Su teléfono cambia de red automáticamente. Desactive esta función y vuelva a conectarse a la red del dispositivo Dalu.',
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: 'Ver cómo se hace',
  autoswitch_cancel: 'Ahora no',

  salesForceError: 'No hemos recibido su informe. Inténtelo de nuevo.',
  Tamaru_Door_Untried: 'Abra o cierre para probar el sensor.',
  Tamaru_Door_Open: 'Abierta',
  Tamaru_Door_Closed: 'Cerrada',
};
