import type { AlertButton } from './systemAlert';

/** Browsers' own dialogs cannot name their buttons. */
export function systemAlert(title: string, message: string, buttons: AlertButton[]) {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message);
  dialog.style.cssText =
    'width:270px;border:0;border-radius:14px;padding:16px 0 0;font:15px/1.4 system-ui,sans-serif;text-align:center';
  const add = <Tag extends 'strong' | 'p' | 'div' | 'button'>(
    tag: Tag,
    text: string,
    style: string,
    to = dialog as HTMLElement,
  ) => {
    const element = document.createElement(tag);
    element.textContent = text;
    element.style.cssText = style;
    to.append(element);
    return element;
  };
  if (title) add('strong', title, 'display:block;padding:0 16px');
  if (message) add('p', message, 'margin:4px 0 0;padding:0 16px');
  const foot = add('div', '', 'display:flex;margin-top:16px;border-top:1px solid #ddd');
  for (const { text, onPress } of buttons) {
    const button = add(
      'button',
      text,
      'flex:1;min-height:44px;border:0;background:none;font:inherit;color:#0a60ff',
      foot,
    );
    button.onclick = () => {
      dialog.remove();
      onPress?.();
    };
  }
  dialog.oncancel = (event) => event.preventDefault();
  document.body.append(dialog);
  dialog.showModal();
}
