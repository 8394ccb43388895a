/** The wheels on which a bulb's light is picked. They are web components, which the page loads itself. */

export function colorPickerInitialization(colour: string): void {
  for (const place of document.querySelectorAll('.colorPicker')) {
    const wheel = document.createElement('color-picker');
    wheel.setAttribute('color', colour);
    place.replaceChildren(wheel);
  }
  for (const sample of document.querySelectorAll<HTMLElement>('.magnifiercolor, .colorDisplay')) {
    sample.style.background = colour;
    if (sample.matches('.colorDisplay')) sample.dataset['selectedcolor'] = colour;
  }
}

export function temperaturePickerInitialization(kelvin: number): void {
  const wheel = document.createElement('temperature-picker');
  wheel.setAttribute('temperature', String(kelvin));
  document.getElementById('picker')?.replaceChildren(wheel);
}
