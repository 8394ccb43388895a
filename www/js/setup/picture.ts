/** The pictures of devices: ours, or a photo that the owner took. */
import { items } from '../../lang/lang.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';

const drawn = import.meta.glob<string>('../../img/new_icons/*.png', {
  eager: true,
  query: '?url',
  import: 'default',
});

/** Shows a picture by its address: a photo, a device picture of the app, or one of its icons. */
export function showPicture(frame: HTMLElement, address: string): void {
  const [, folder, name] = /(icons|new_icons)\/([^/]+)\.\w+$/.exec(address) ?? [];
  if (folder === 'icons') {
    frame.innerHTML = '<i class="icon"></i>';
    frame.firstElementChild!.classList.add(`icon-${name}`);
    return;
  }
  const image = new Image();
  image.alt = '';
  image.src = (folder && drawn[`../../img/new_icons/${name}.png`]) || address;
  frame.replaceChildren(image);
}

/** Lets the phone take a photo or look for one. Undefined when the person thinks better of it. */
function pickFile(useCamera: boolean): Promise<File | undefined> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  if (useCamera) input.capture = 'environment';
  return new Promise(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

const SIZE = 288;

/** The middle of a photo, small enough for a device to keep. */
async function crop(file: File): Promise<string> {
  const photo = await createImageBitmap(file);
  const side = Math.min(photo.width, photo.height);
  const canvas = document.createElement('canvas');
  canvas.width = SIZE;
  canvas.height = SIZE;
  const [left, top] = [(photo.width - side) / 2, (photo.height - side) / 2];
  canvas.getContext('2d')!.drawImage(photo, left, top, side, side, 0, 0, SIZE, SIZE);
  return canvas.toDataURL('image/jpeg', 0.85);
}

/** Asks for another picture. Answers with its address, or with undefined when the old one stays. */
export async function choosePicture(defaultAddress: string): Promise<string | undefined> {
  const choice = await tellPerson({
    title: items.select_photo,
    buttons: {
      camera: items.IconActionSheet_TakePhoto,
      library: items.IconActionSheet_ChooseExisting,
      restore: items.IconActionSheet_Restore,
      cancel: items.Cancel,
    },
    stacked: true,
  });
  if (choice === 'cancel') return undefined;
  if (choice === 'restore') return defaultAddress;
  const file = await pickFile(choice === 'camera');
  return (
    file &&
    crop(file).catch(async error => {
      reportError(error);
      await tellPerson({ text: items.CannotOpenPhotoLibrary });
      return undefined;
    })
  );
}
