import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultFrame, ResultMessage, ResultRow } from '#/components/results/ResultFrame';
import { navigate } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { StatusText } from '../components/StatusText';
import { amountOf } from '../requestText';
import type { CreatedRequest, SupportRoutes } from '../routes';

function Created({ result }: { result: CreatedRequest }) {
  const { workOrderCode, status, receptionDate, subcategory, item } = result;
  return (
    <>
      <ResultRow label={t('optrans.request_id')} value={workOrderCode} />
      <ResultRow label={t('optrans.request_status')} value={<StatusText status={status} />} />
      <ResultRow label={t('optrans.submit_time')} value={Utils.toStringServerDate(receptionDate)} />
      <ResultRow label={t('optrans.request_info')} value={subcategory && item && `${subcategory} - \n${item}`} />
      <ResultRow label={t('optrans.transaction_amount')} value={amountOf(result)} />
      <Text style={styles.text}>
        {t('optrans.tracing_success_mess_1')} {t('optrans.tracing_success_mess_2')}{' '}
        <Text style={styles.strong}>{t('optrans.tracing_success_mess_3')}</Text>
      </Text>
    </>
  );
}

/** Whether the bank has taken the request on. */
export default function OptsInvestiageResultScreen({
  route,
}: ScreenProps<SupportRoutes['OptsInvestiageResultScreen']>) {
  const { params } = route;
  useVisit(route.key, () => {
    dispatch(accountOperations.resetInvestigate());
    dispatch(accountOperations.resetResult());
  });
  const footer = <ConfirmButton text={t('optrans.tracing_management')} onPress={() => navigate('MessageScreen')} />;
  if (params.isSuccess)
    return (
      <ResultFrame disableLeftIcon picture="success" title={t('optrans.tracing_success')} footer={footer}>
        <Created result={params.result ?? {}} />
      </ResultFrame>
    );
  return (
    <ResultFrame disableLeftIcon picture="failed" title={t('optrans.tracing_fail')} footer={footer}>
      {!!params.reason && <ResultMessage>{params.reason}</ResultMessage>}
      <Text style={styles.text}>{t('optrans.tracing_fail_mess_1')}</Text>
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  text: { padding: scaled(24), lineHeight: 22, color: Colors.quiet, textAlign: 'center' },
  strong: { fontWeight: 'bold' },
});
