import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad, useLookup } from '#/core/load';
import { pop } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { productOperations } from '#/features/bills/state/product';
import { systemAlert } from '#/platform/systemAlert';
import { RegisterForm } from '../components/RegisterForm';
import { SmsRegisteredInfo } from '../components/SmsRegisteredInfo';
import { smsOperations } from '../state';
import { hasServedMain, offeredAccounts } from '../update';

const leave = () => {
  pop();
  dispatch(smsOperations.resetSms());
};

/** Shows the customer's registration for balance messages, or offers one. */
export default function RegisterAccountSms() {
  const { inforSmsComplete: info, isReloadWhenFinish: isOld } = useSelector(({ smsOperations: sms }) => sms);
  const accounts = useSelector(({ product }) => product.accountListSms);
  const listed = useLoad(productOperations.getAccountSms);
  // After a change all is asked for anew.
  const current = isOld ? undefined : '';
  const registration = useLookup(current, () => smsOperations.getInfoSmsPackage({}));
  const fees = useLookup(current, () => smsOperations.getFees({}));
  useLoad(() => userOperations.getInfoUser(undefined, { hideError: true }));
  useEffect(() => {
    if (isOld) dispatch(smsOperations.resetSms());
  }, [isOld]);

  const offered = offeredAccounts(accounts);
  const isRegistered = Boolean(info?.phones?.length);
  const isListed = listed.data !== undefined;
  const cannotRegister = info && !isRegistered && isListed && !(offered.length && hasServedMain(accounts));
  // Whoever has just cancelled reads that first.
  const explain = useCallback(() => {
    if (cannotRegister) systemAlert(t('sms_service.sms_title_TKTC'), '', [{ text: 'Ok', onPress: leave }]);
  }, [cannotRegister]);
  useFocusEffect(explain);

  if (info && isRegistered) return <SmsRegisteredInfo account={offered} inforSmsComplete={info} />;
  const missing = [registration, fees, listed].filter(({ data }) => data === undefined);
  if (info && !missing.length) return <RegisterForm accounts={offered} />;
  const retry = () => {
    for (const one of missing) void one.retry();
  };
  return (
    <Page title={t('sms_service.sms_balance_title')}>
      <Loaded<unknown> from={{ ...(missing[0] ?? registration), retry }} failed={t('sms_service.load_failed')} />
    </Page>
  );
}
