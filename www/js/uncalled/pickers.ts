/** The wheels on which a bulb's light is picked. Few pages have one, so their code comes when it is needed. */

export function colorPickerInitialization(colour: string): void {
  void import('../../components/color_picker.ts');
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
  void import('../../components/temperature_picker.ts');
  const wheel = document.createElement('temperature-picker');
  wheel.setAttribute('temperature', String(kelvin));
  document.getElementById('picker')?.replaceChildren(wheel);
}
