/** Apart from the picker, so that a page which has none needn't load it. */
export function closePickers(): void {
  for (const sheet of document.querySelectorAll<HTMLDialogElement>('dialog.wheel-sheet[open]'))
    sheet.close('gone');
}
