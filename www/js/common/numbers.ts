export const clamp = (value: number, min: number, max: number): number => Math.min(Math.max(value, min), max);

/** Devices, the shell and stored rows tell numbers, or their texts. */
export const whole = (value: unknown): number => Number.parseInt(String(value), 10);

export const twoDigits = (value: number): string => String(value).padStart(2, '0');
