/*
 * Gives the French wording for the notice about a phone that changes network by itself, for a
 * report that failed to send and for the states of a door sensor.
 */
import { texts as english } from '../en.ts';

/**
 * Two bodies are references to the English object, so they follow its wording; replace the
 * reference to translate one.
 */
export const sensors = {
  // The phone leaves the device's network by itself
  autoswitch_header: 'La configuration a besoin de vous',
  autoswitch_body:
    "Votre téléphone change de réseau automatiquement. Désactivez cette fonction, puis reconnectez-vous au réseau de l'appareil Dalu.",
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: 'Voir comment faire',
  autoswitch_cancel: 'Pas maintenant',

  salesForceError: 'Votre signalement ne nous est pas parvenu. Veuillez réessayer.',
  Tamaru_Door_Untried: 'Ouvrez ou fermez pour tester le capteur.',
  Tamaru_Door_Open: 'Ouverte',
  Tamaru_Door_Closed: 'Fermée',
};
