import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { AccountNumbersRoutes } from '../routes';

/** The phone number stands for an account now. */
export default function VirtualAccountSuccess({ route }: ScreenProps<AccountNumbersRoutes['VirtualAccountSuccess']>) {
  const { accNo, numberIdentify } = route.params;
  return (
    <Success
      route={route}
      showButton={false}
      message={t('virtual_account.buy_success')}
      buttonComfirm={<ConfirmButton text={t('virtual_account.finish_bt')} onPress={() => popToPop()} />}
    >
      <ResultRow label={t('fengshui.type_account')} value={t('fengshui.result_phone_number')} />
      <ResultRow label={t('employee.actNo')} value={numberIdentify} />
      <ResultRow label={t('virtual_account.linked_account')} value={accountText(accNo)} />
    </Success>
  );
}
