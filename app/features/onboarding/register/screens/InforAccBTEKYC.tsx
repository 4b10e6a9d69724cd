/*
 * Shows a chosen account number with its fee, package and branch, and lets the newcomer go on to
 * the login details. The number and the fee come from the offer in the route, the package and the
 * branch from the ekyc state. An unknown fee locks the button and offers a way back to fetch
 * prices again. Continuing logs the choice and passes on just the number; the terms open on a
 * screen of their own.
 */
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { amountText } from '#/components/fields/AmountLabel';
import { InfoRows } from '#/components/lists/InfoRows';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { FormPage } from '#/components/pages/FormPage';
import { Topbar } from '#/components/pages/Topbar';
import { popN, push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountInSentence, accountText } from '#/core/utils/figures';
import { feeOf } from '#/features/accounts/chosenNumberPrice';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { RegisterRoutes } from '../routes';

/** The chosen number, and what the newcomer agrees to with it. */
export default function InforAccBTEKYC({ route }: ScreenProps<RegisterRoutes['InforAccBTEKYC']>) {
  const { currentItem } = route.params;
  const { accountNumber } = currentItem;
  // undefined means that the price is not known. A fee of 0 counts as known, since both checks
  // below compare with undefined.
  const fee = feeOf(currentItem);
  // Either may be missing from the state, hence the ?. below and the empty texts in the analytics
  // event.
  const { choiceCombo, choiceBranch } = useSelector(({ ekyc }) => ekyc);
  // The page comes from the linkDesc of the chosen package, so the terms follow the package.
  const terms = () => push('ekycWebview', { urlRequest: choiceCombo?.linkDesc ?? '', title: t('chosen_number.terms') });
  const goOn = () => {
    // Read at the press, so the event carries what the cache holds by then.
    const { mobile_no } = trackingDataCache.ON_BOARDING_DATA;
    AppsflyerTracker.logBizEvent('ONBOARDING_VERIFY_NICE_NUMBER', {
      customer_info: {
        nice_account_no: accountNumber,
        account_type: choiceCombo?.name ?? '',
        branch_location: choiceBranch?.name ?? '',
        mobile_no,
      },
    });
    // The offer stays behind: from here on the flow carries the number alone, and RegisterAccBT
    // passes it to the registration as accountChoose.
    push('RegisterAccBT', { accountChoose: accountNumber });
  };
  return (
    <FormPage
      title=""
      header={
        <Topbar
          title={t('chosen_number.title')}
          subTitle={t('chosen_number.info')}
          onRightPress={() => resetTo('Welcome')}
        />
      }
      busy={false}
      disabled={fee === undefined}
      button={t('signup.continue')}
      onContinue={goOn}
    >
      <View style={styles.content}>
        <InfoRows
          infos={[
            { label: t('chosen_number.number'), content: accountText(accountNumber) },
            { label: t('chosen_number.opening_fee'), content: amountText(fee) },
            { label: t('ekyc.select_acc.package'), content: choiceCombo?.name },
            { label: t('ekyc.select_acc.exchange_local'), content: choiceBranch?.name },
          ]}
        />
        {fee === undefined && (
          // Prices come with the numbers: they are looked for anew.
          <RetryNotice text={t('chosen_number.fee_not_loaded')} onRetry={() => popN(2)} />
        )}
        <View style={styles.agreed}>
          <TickMark checked size={scaled(20)} />
          <Text style={styles.text}>{`${t('chosen_number.agree_open')} ${accountInSentence(accountNumber)}`}</Text>
        </View>
        <View style={styles.agreed}>
          <TickMark checked size={scaled(20)} />
          <Text style={styles.text}>
            {t('chosen_number.agree_terms')}{' '}
            <Text accessibilityRole="link" onPress={terms} style={styles.link}>
              {t('chosen_number.terms_link')}
            </Text>
          </Text>
        </View>
      </View>
    </FormPage>
  );
}

/**
 * flex: 1 gives the text the width left beside the tick, so long sentences wrap instead of running
 * off the row.
 */
const styles = StyleSheet.create({
  content: { gap: scaled(14), paddingVertical: scaled(12) },
  agreed: { flexDirection: 'row', gap: scaled(10), paddingHorizontal: scaled(16) },
  text: { flex: 1, lineHeight: 21 },
  link: { color: Colors.brand, textDecorationLine: 'underline' },
});
