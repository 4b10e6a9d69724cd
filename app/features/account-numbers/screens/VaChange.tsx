import { StyleSheet } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { callHotline } from '#/core/hotline';
import { popToPop, push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CHANGES, changeOf } from '../changes';
import { ProofPage } from '../components/ProofPage';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors } from '../rules';
import { numberOf, useNumberChange } from '../useNumberChange';

export function VaVerify({ route }: ScreenProps<AccountNumbersRoutes['LinkVaVerify']>) {
  const { proof, ...alias } = route.params;
  const change = changeOf(route.name);
  const { complete, busy } = useEnding();
  const confirm = (code?: string) => {
    const { tokenTransaction, sessionId = '0' } = proof;
    return complete(
      { request: () => CHANGES[change].complete({ tokenTransaction, sessionId }, numberOf(alias), code) },
      {
        words: { refused: t(CHANGES[change].failed) },
        result: () => push(`${change}VaSuccess`, alias),
        open: {
          facts: [{ label: fengshuiSelectors.getAccountTypeTitle(alias.vaType), value: alias.vaNumber }],
          lookAt: {
            text: t('manager_va.menu1'),
            open: () => push('ManagerVaAccountScreen', { account: alias.account }),
          },
        },
        takesRefusal({ message }) {
          popToPop();
          push(`${change}VaFail`, { ...alias, message });
          return true;
        },
      },
    );
  };
  return <ProofPage proof={proof} busy={busy} onProof={confirm} />;
}

export function VaSuccess({ route }: ScreenProps<AccountNumbersRoutes['LinkVaSuccess']>) {
  const { vaNumber, vaType, account } = route.params;
  const kind = fengshuiSelectors.getAccountTypeMess(vaType);
  return (
    <Success
      route={route}
      disableLeftIcon
      showButton={false}
      message={t(CHANGES[changeOf(route.name)].done, { kind })}
      buttonComfirm={
        <ConfirmButton
          text={t('virtual_account.finish_bt')}
          onPress={() => replace('ManagerVaAccountScreen', { account })}
        />
      }
    >
      <ResultRow label={t('fengshui.title_link_account')} value={accountText(account.acctNo)} />
      <ResultRow label={fengshuiSelectors.getAccountTypeTitle(vaType)} value={vaNumber} />
      <ResultRow label={t('fengshui.tvesk_success_trans_date')} value={Utils.dateToString(new Date())} />
    </Success>
  );
}

export function VaFail({ route }: ScreenProps<AccountNumbersRoutes['LinkVaFail']>) {
  const { message, ...alias } = route.params;
  const { account, ...data } = alias;
  const change = changeOf(route.name);
  const { begin, busy } = useNumberChange(change);
  return (
    <ResultFrame
      disableLeftIcon
      picture="failed"
      title={t(CHANGES[change].failed)}
      actions={[
        { icon: 'icon-hotline', text: t('action.action_call_center'), onPress: () => callHotline() },
        { icon: 'icon-ttr-exchange', text: t('action.action_retry'), onPress: () => void begin(alias, true) },
      ]}
      footer={
        <>
          <ConfirmButton
            text={t('action.action_end_transaction')}
            onPress={() => replace('DetailAccountVa', { data, account })}
          />
          <Loader modalVisible={busy} />
        </>
      }
    >
      {!!message && <Text style={styles.message}>{message}</Text>}
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  message: { marginHorizontal: scaled(32), lineHeight: 22, textAlign: 'center', color: Colors.gray400 },
});
