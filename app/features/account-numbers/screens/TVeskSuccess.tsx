import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useOpenedAt } from '#/components/hooks/useOpenedAt';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiOperations } from '../state/fengshui';

const showAccounts = () => {
  popToPop();
  eventBus.emit(Config.EVENT_NAMES.user_change_tab, 'AccountScreen');
};

/** The customer's new nickname. */
export default function TVeskSuccess({ route }: ScreenProps<AccountNumbersRoutes['TVeskSuccess']>) {
  const { selectedAcc, tVeskValue } = route.params;
  const time = useOpenedAt();
  return (
    <Success
      route={route}
      disableLeftIcon
      showButton={false}
      message={t('fengshui.tvesk_success_message')}
      onOpen={() => dispatch(fengshuiOperations.reset())}
      buttonComfirm={<ConfirmButton text={t('fengshui.discover')} onPress={showAccounts} />}
    >
      <ResultRow label={t('fengshui.tvesk_success_account')} value={tVeskValue} />
      <ResultRow label={t('fengshui.tvesk_success_from_account')} value={accountText(selectedAcc.acctNo)} />
      <ResultRow label={t('fengshui.tvesk_success_trans_date')} value={Utils.toHHmmDDMMYYYY(time)} />
    </Success>
  );
}
