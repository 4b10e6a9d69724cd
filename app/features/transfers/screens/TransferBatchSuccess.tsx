import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultRow } from '#/components/results/ResultFrame';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { TotalResult } from '../components/TotalResult';
import type { InterbankRoutes } from '../interbankRoutes';

/** Where the transfers of a list end. */
export default function TransferBatchSuccess({ route }: ScreenProps<InterbankRoutes['TransferBatchSuccess']>) {
  const { listBatch, batchVerify, message } = route.params;
  const fullName = useSelector(({ user }) => user.fullName);
  return (
    <TotalResult
      route={route}
      message={message}
      total={listBatch?.totalAmount}
      buttonComfirm={<ConfirmButton text={t('fail.other')} onPress={() => navigate('HomeScreen')} />}
    >
      <ResultRow
        label={t('ttr.from_account')}
        value={`${fullName || '-'}\n${accountText(listBatch?.rolloutAccountNo)}`}
      />
      <View style={styles.row}>
        <Text style={styles.label}>{t('batch_transfer.receivers')}</Text>
        <Touchable style={styles.link} onPress={() => push('TransferBatchSuccessDetail', { listBatch })}>
          <Text style={styles.text}>{t('batch_transfer.detail')}</Text>
          <Icon name="icon-detail" size={16} color={Colors.brand} />
        </Touchable>
      </View>
      <ResultRow label={t('transfer.time_recored')} value={batchVerify?.transferTime?.replaceAll('-', '/')} />
    </TotalResult>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: scaled(24),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  label: { color: Colors.quiet },
  link: { flexDirection: 'row', alignItems: 'center', gap: scaled(4), minHeight: 44 },
  text: { fontWeight: '600', color: Colors.brand },
});
