import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import { PRODUCTS } from '#/core/products';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { productOperations } from '#/features/bills/state/product';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { RegisterForm } from '../components/RegisterForm';
import { SmsRegisteredInfo } from '../components/SmsRegisteredInfo';
import { smsOperations } from '../state';

const isExcluded = ({ productType = '' }: PaymentAccount) =>
  (PRODUCTS.smsExcludedProductTypes as readonly string[]).includes(productType);

const leave = () => {
  pop();
  dispatch(smsOperations.resetSms());
};

/** Shows the customer's registration for balance messages, or offers one. */
export default function RegisterAccountSms() {
  const { inforSmsComplete: info, isReloadWhenFinish: isOld } = useSelector(({ smsOperations: sms }) => sms);
  const accounts = useSelector(({ product }) => product.accountListSms);
  const [ask, busy] = useAsk();
  const [isFailed, setIsFailed] = useState(false);

  const load = useEffectEvent(async () => {
    setIsFailed(false);
    void ask(userOperations.getInfoUser(undefined, { hideError: true }), { tellsTimeout: true });
    const answers = await Promise.all([
      ask(smsOperations.getInfoSmsPackage({}), { repeatable: true }),
      ask(smsOperations.getFees({}), { repeatable: true }),
      ...(accounts.length ? [] : [ask(productOperations.getAccountSms(), { repeatable: true })]),
    ]);
    setIsFailed(answers.some(({ ok }) => !ok));
  });
  useEffect(() => {
    if (isOld) dispatch(smsOperations.resetSms());
    else void load();
  }, [isOld]);

  const cannotRegister = accounts.some((one) => one.isMaster === 'Y' && one.status === 'ACTV' && isExcluded(one));
  useEffect(() => {
    if (cannotRegister) systemAlert(t('sms_service.sms_title_TKTC'), '', [{ text: 'Ok', onPress: leave }]);
  }, [cannotRegister]);

  const offered = accounts.filter((one) => !isExcluded(one));
  if (!isFailed && info?.phones?.length) return <SmsRegisteredInfo account={offered} inforSmsComplete={info} />;
  if (!isFailed && info && !busy) return <RegisterForm accounts={offered} />;
  return (
    <View style={styles.page}>
      <Topbar title={t('sms_service.sms_balance_title')} />
      {isFailed && <RetryNotice text={t('sms_service.load_failed')} onRetry={load} />}
      <Loader modalVisible={busy} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
