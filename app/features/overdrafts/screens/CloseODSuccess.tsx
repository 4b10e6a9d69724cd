import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { OverdraftsRoutes } from '../routes';

/** The overdraft is closed. */
export default function CloseODSuccess({ route }: ScreenProps<OverdraftsRoutes['CloseODSuccess']>) {
  const { content, closed, option } = route.params;
  const tier = closed.odTier?.[0];
  const deposit = option === 'settlement' ? tier?.listCollat?.[0]?.receiptInfo : undefined;
  return (
    <Success
      route={route}
      message={content}
      hideSaveInfo
      hideEmail
      buttonComfirm={<ConfirmButton text={t('overdraft.btn_end')} onPress={popToPop} />}
    >
      <ResultRow label={t('overdraft.account')} value={closed.odAccount.accountInString} />
      <ResultRow label={t('overdraft.fromOnlineSaving.closed_limit')} value={amountText(tier?.drawLimit)} />
      {deposit && (
        <>
          <ResultRow label={t('overdraft.fromOnlineSaving.settled')} value={deposit.receiptNoInString} />
          <ResultRow label={t('overdraft.fromOnlineSaving.settled_amount')} value={amountText(deposit.principal)} />
        </>
      )}
    </Success>
  );
}
