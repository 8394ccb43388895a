/** What is wrong with a typed gradient value. */
export function problemOf(text: string): string | undefined {
  const value = Number(text);
  if (!Number.isFinite(value) || Number.isNaN(Number.parseFloat(text)))
    return 'please enter the numeric value';
  if (value < 0.001 || value > 0.999) return 'please enter the values between 0.001 - 0.999';
}
