import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { useAsk } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { useEnding } from '#/flows/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { NumberProof } from '../components/NumberProof';
import type { AccountNumbersRoutes } from '../routes';
import type { VaVerificationData } from '../state/fengshui';
import { virtualAccountOperations } from '../state/virtualAccount';

/** What it means to give the phone number up as an account number. */
export function CancelVirtualAccount({ route }: ScreenProps<AccountNumbersRoutes['CancelVirtualAccountScreen']>) {
  const { fromAcc, identifyNumber, alias } = route.params;
  const [ask, busy] = useAsk();
  const cancel = async () => {
    const number = { accNo: fromAcc.replaceAll('-', ''), numberIdentify: identifyNumber };
    const answer = await ask(virtualAccountOperations.cancelNumberIdentify(number), {
      repeatable: true,
      tellsRefusal: true,
    });
    if (answer.ok) push('CancelVAOTPScreen', { ...number, alias, proof: answer.data });
    else if (answer.failure.answered)
      push('Failed', { title: t('virtual_account.cancel_error'), message: answer.failure.message, isChange: true });
  };
  return (
    <FormPage
      title={t('virtual_account.cancel_virtual_account')}
      subTitle={t('virtual_account.title_information')}
      busy={busy}
      button={t('virtual_account.cancel_bt_account')}
      onContinue={cancel}
    >
      <InformationRow title={t('virtual_account.number_virtual_account')} content={identifyNumber} />
      {!!alias && <InformationRow title={t('virtual_account.name_virtual_account')} content={alias.toUpperCase()} />}
      <View style={styles.note}>
        <Icon name="icon-interne" size={20} color={Colors.brand} />
        <Text style={styles.text}>{t('virtual_account.des_cancel')}</Text>
      </View>
    </FormPage>
  );
}

export function CancelVAOTP({ route }: ScreenProps<AccountNumbersRoutes['CancelVAOTPScreen']>) {
  const { proof, ...cancelled } = route.params;
  const { complete, busy } = useEnding();
  const { accNo, numberIdentify } = cancelled;
  const cancel = ({ tokenTransaction, sessionId }: VaVerificationData, otp?: string) => {
    const body = { accNo, numberIdentify, tokenTransaction, sessionId: sessionId || '0', otp };
    return complete(
      { request: () => virtualAccountOperations.completeCancelNumberIdentify(body) },
      {
        words: { refused: t('virtual_account.cancel_error') },
        result: () => push('DoneCancelVAScreen', cancelled),
        open: {
          facts: [{ label: t('virtual_account.number_virtual_account'), value: numberIdentify }],
          at: 'virtualAccounts',
        },
      },
    );
  };
  const prepare = () => virtualAccountOperations.cancelNumberIdentify({ accNo, numberIdentify });
  return <NumberProof proof={proof} prepare={prepare} busy={busy} onProof={cancel} />;
}

export function DoneCancelVA({ route }: ScreenProps<AccountNumbersRoutes['DoneCancelVAScreen']>) {
  const { accNo, numberIdentify, alias } = route.params;
  return (
    <Success
      route={route}
      showButton={false}
      message={t('virtual_account.cancel_success')}
      buttonComfirm={<ConfirmButton text={t('virtual_account.finish_bt')} onPress={() => popToPop()} />}
    >
      <ResultRow label={t('virtual_account.fromAccNo')} value={accountText(accNo)} />
      <ResultRow label={t('virtual_account.number_virtual_account')} value={numberIdentify} />
      <ResultRow label={t('virtual_account.name_virtual_account')} value={alias} />
    </Success>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: scaled(12), padding: scaled(16) },
  text: { flex: 1, lineHeight: 22, color: Colors.quiet },
});
