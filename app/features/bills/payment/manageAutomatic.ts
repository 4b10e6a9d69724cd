import { push } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';

/** Opens what is paid automatically. */
export const manageAutomatic = () =>
  push('AutoManagerBillScreen', {
    title_topBar: 'product.title_autoManagerBill',
    title_history: 'product.title_history_auto_payment',
    type_screen: 'BP',
  });

/** The history shows only what is paid today; `list` is where the customer sees whether the rest will be paid by itself. */
export const maybeAutomatic = (list: TextKey, today = t('application.mess_timeout')) =>
  `${today} ${t('product.auto_open', { list: t(list) })}`;
