import { push } from '#/core/navigation';

/** Opens what is paid automatically. */
export const manageAutomatic = () =>
  push('AutoManagerBillScreen', {
    title_topBar: 'product.title_autoManagerBill',
    title_history: 'product.title_history_auto_payment',
    type_screen: 'BP',
  });
