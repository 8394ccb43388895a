/** What stands behind the bridge: bulbs and sensors, by their model codes, and what they can do. */

export const ledModelcode = {
  MRVL: 'MZ100',
  OSRAM: 'iQBR30',
  OSRAMFLEXPROD: 'LIGHTIFY Flex RGBW',
  OSRAMFLEXPILOT: 'Flex RGBW',
  OSRAMCTBPROD: 'LIGHTIFY Gardenspot RGB',
  OSRAMCTBPILOT: 'Gardenspot RGB',
  OSRAMTTBPROD: 'LIGHTIFY A19 Tunable White',
  OSRAMTTBPILOT: 'Classic A60 TW',
  CREE: 'Connected A-19 60W Equivalent',
} as const;

export const tamaruModelCodes = {
  /** Motion. */
  PIR: 'PIR',
  ALARM: 'ALARM',
  KEYFOB: 'KEYFOB',
  DOORWINDOWS: 'DOORWINDOWS',
} as const;

/** A sensor's model code as this table has it, however a bridge writes it. Nothing for other devices. */
export const sensorModelOf = (modelCode = '') =>
  Object.values(tamaruModelCodes).find(code => code === modelCode.trim().toUpperCase());

export const bulbKinds = {
  /** Colours and tunable white. */
  COLOR_TEMPERATURE_BULBS: 'COLOR_TEMPERATURE_BULBS',
  COLOR_BULBS: 'COLOR_BULBS',
  TEMPERATURE_BULBS: 'TEMPERATURE_BULBS',
  REGULAR_DIMMABLE_BULBS: 'REGULAR_DIMMABLE_BULBS',
} as const;

export type BulbKind = keyof typeof bulbKinds;

/** Capabilities are numbered. */
export const ledCapabilities = {
  ONOFF: '10006',
  DIMMING: '10008',
  FADER: '10010',
  COLOR: '10012',
  TEMPERATURE: '10014',
} as const;

export const tamaruCapabilities = {
  /** The sensor's state. */
  ONOFF: '10020',
  /** Whether it is armed. */
  SENSORENABLEDISABLE: '10022',
} as const;

export const statusCode = { OFF: '0', ON: '1' } as const;

/** What the shell tells of by itself. */
export const notificationType = { TAMARU_CHANGE_STATE: 'SensorChange' } as const;
