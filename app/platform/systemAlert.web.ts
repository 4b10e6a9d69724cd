import type { AlertButton } from './systemAlert';

/** Browsers' own dialogs cannot name their buttons. */
export function systemAlert(title: string, message: string, buttons: AlertButton[]) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message);
  dialog.style.cssText =
    'max-width:300px;border:0;border-radius:20px;padding:20px 20px 12px;font:14px/1.6 OpenSans-Regular,sans-serif;text-align:center';
  const add = <Tag extends 'strong' | 'p' | 'button'>(tag: Tag, text: string) => {
    const element = document.createElement(tag);
    element.textContent = text;
    dialog.append(element);
    return element;
  };
  if (title) add('strong', title).style.cssText = 'display:block;margin-bottom:8px';
  if (message) add('p', message);
  for (const { text, onPress } of buttons) {
    const button = add('button', text);
    button.style.cssText =
      'min-height:44px;padding:0 16px;border:0;background:none;font:600 15px OpenSans-SemiBold,sans-serif;color:#fb6719';
    button.onclick = () => {
      dialog.remove();
      onPress?.();
    };
  }
  dialog.oncancel = (event) => event.preventDefault();
  document.body.append(dialog);
  dialog.showModal();
}
