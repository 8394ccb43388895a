/** Apart from the picker, so that a page which has none needn't load it. Tells whether one was open. */
export function closePickers(): boolean {
  const sheets = document.querySelectorAll<HTMLDialogElement>('dialog.wheel-sheet[open]');
  for (const sheet of sheets) sheet.close();
  return sheets.length > 0;
}
