import type { Sandbox } from '../imra/sandbox.ts';

/** What a control says whose screen or widget is yet to be built. */
export function tellUnavailable({ dom, i18n }: Sandbox, title: string): void {
  new dom.CustomModal({
    title,
    message: i18n.t('app:errors.unavailable'),
    buttons: [{ text: i18n.t('app:buttons.ok'), extraClass: 'passiveBtn', width: '100%' }],
  });
}
