import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ConfirmNumber } from '../components/ConfirmNumber';
import type { AccountNumbersRoutes } from '../routes';

/** A nickname before it is paid for. */
export default function TVeskConfirm({ route }: ScreenProps<AccountNumbersRoutes['TVeskConfirm']>) {
  const order = route.params;
  const { acctNo, alias, availableBalance } = order.selectedAcc;
  return (
    <ConfirmNumber
      title={t('fengshui.identify_account')}
      leaving={t('fengshui.action_home_t_vesk')}
      accountTitle={t('fengshui.link_account')}
      account={{ no: acctNo, name: alias }}
      balance={availableBalance}
      onConfirm={() => push('VerifyVANew', order)}
    >
      <ConfirmItem title={t('fengshui.tvesk_account')} content={order.tVeskValue} />
      <ConfirmItem title={t('fengshui.signup_fee')} amount={order.price} />
    </ConfirmNumber>
  );
}
