/*
 * Holds the Spanish texts for pairing bulbs through a Dalu Link, grouping them, fading them and
 * upgrading their firmware. One sentence that two entries need is kept in a constant above the
 * table; the remaining values are literals or come from the English object at load.
 */
import { lighting as english } from '../en/lighting.ts';

/**
 * AnotherDaluLink_description and connectNewDeviceToExisting both use this sentence, so an edit
 * here changes the two together. It has to stand above the table, because a const can't be read
 * before its declaration has run.
 */
const oneLinkIsEnough =
  'Puede conectar los dispositivos nuevos al Dalu Link que ya tiene o conectar todos sus dispositivos al nuevo Dalu Link.';

/**
 * The heading AnotherDaluLink_heading and the entry onlyNeedDaluLink say the same thing, but the
 * first contains a line-break tag and needs HTML, while the second also works as plain text.
 * toAddMoreDaluLink quotes the label 'Añadir dispositivos Dalu Link', which is also the value of
 * addDaluLinkDevice and findandpairNewdevice, so all three must be reworded together. The number
 * in onlyTwoDevicesInGroup is fixed: taking one device from a group of 2 leaves 1, which is no
 * longer a group, so the message fits that size alone.
 */
export const lighting = {
  Add: 'Añadir',
  Scan: 'Buscar de nuevo',
  findandpairNewdevice: 'Añadir dispositivos Dalu Link',
  gradientValue: english.gradientValue,
  findBulb: english.findBulb,
  EditGroup_Title: 'Grupo de luces',
  LedSetup_Title: 'Su Dalu Link está configurado.',

  sleepFader: 'Atenuador para dormir',
  goToSleep: 'Ir a dormir',
  custom: 'personalizado',

  RemoveDevice: 'Dispositivo desagrupado',
  breakThisGroup: '¿Quitar este grupo?',
  remove: 'Quitar',
  deviceRemovedFromGroup: 'El dispositivo se quitó del grupo.',
  onlyTwoDevicesInGroup:
    'Solo hay 2 dispositivos en este grupo. Si quita uno de ellos, se eliminarán el grupo y sus reglas.',
  bulbNotPresent: 'No se encontró la bombilla',
  groupNotPresent: 'No se encontró el grupo',
  daluLinkNotPresent: 'No se encontró el Dalu Link',
  dimmableLight: 'Luz regulable',

  led_setup_heading: 'Configurar la bombilla LED',
  demoLedSwitch: 'Bombillas LED <br> Dalu',
  led_setup_step1: 'Enchufe su Dalu Link',
  led_setup_step2: 'Enrosque las bombillas',
  led_setup_step3: 'Encienda el interruptor de la luz',
  checkBulb: 'Comprobar bombilla',

  Continue_Existing: 'Usar el Dalu Link existente',
  Delete_Existing: 'Usar el nuevo Dalu Link',
  Cancel_Setup: 'Cancelar la configuración',
  AnotherDaluLink_heading: 'Solo necesita un Dalu Link <br/>en su red.',
  AnotherDaluLink_description: oneLinkIsEnough,
  addDaluLinkDevice: 'Añadir dispositivos Dalu Link',
  onlyNeedDaluLink: 'Solo necesita un Dalu Link en su red.',
  connectNewDeviceToExisting: oneLinkIsEnough,

  scaningForDevices: 'Buscar dispositivos',
  scanAgain: 'Buscar de nuevo',
  scanMessage: '¿Están enchufados y encendidos sus dispositivos Dalu Link?',
  deviceDetected: ' Dispositivos detectados:',
  unableToDetect: 'No se detectaron dispositivos',
  Led_EditDevice_DeviceID: 'ID de Dalu:',
  groupIcon: english.groupIcon,
  groupName: english.groupName,
  addChecked: ' Añadir los marcados',

  checkDaluLink: ' El Dalu Link no responde',
  notResponding: 'Pruebe a desenchufarlo y volver a enchufarlo',

  remaining: 'Restante',
  groupedBulbs: 'Bombillas agrupadas',
  unavailableBulb: 'Bombillas no disponibles',
  enter: 'Introducir',
  fadeIn: 'Encendido gradual',
  fadeOut: 'Apagado gradual',
  brightness: 'Brillo',
  onOption: 'Encendido',
  offOption: 'Apagado',
  deviceUngrouped: 'Dispositivo desagrupado',
  editDragBulb: 'Mientras edita, arrastre una bombilla sobre otra para agruparlas.',
  toAddMoreDaluLink:
    "Para añadir un dispositivo Dalu Link, seleccione 'Añadir dispositivos Dalu Link' en la pestaña Más.",

  upgradeStarted: 'La actualización ha comenzado.',
  upgrade5minute: 'Puede tardar hasta 5 minutos.',
  notPowerOffLink: 'No desenchufe el Dalu Link hasta que termine la actualización.',
  notPowerOffSwitch: 'Deje encendido el interruptor de la luz hasta que termine la actualización.',
  notPowerOffBulbs: 'No desenrosque las bombillas hasta que termine la actualización.',
  upgradeFinished:
    'Es posible que el Dalu Link o las bombillas se apaguen un momento para completar la actualización.',
};
