/*
 * Shows the payment channels of one card, each with a switch and its amount limit. The limits are
 * asked for by contract number on each visit, and shownOf turns them into channels and says
 * whether receipt of the card has to be confirmed. A switch changes nothing by itself: it passes
 * the card challenge and opens the verification screen with the wanted value, and the visit after
 * that loads the outcome.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { money } from '../card';
import { CLASSIFIER_STATUS, type Method } from '../codes/limits';
import { CallCenter, Channel, channelFoot, ReceiptNotice } from '../components/Channel';
import { shownOf } from '../olderLimits';
import type { CardsRoutes } from '../routes';
import { useCardChallenge } from '../useCardChallenge';

/** What a card of the bank's older card service may be used for. */
export default function LimitAndTransactionScreen({ route }: ScreenProps<CardsRoutes['LimitAndTransactionScreen']>) {
  const { creditItem } = route.params;
  const { contractNumber } = creditItem;
  const asked = useLoad(() => accountOperations.getCardLimitStatus({ contractNumber }), { eachVisit: true });
  // What the bank said before says nothing of now.
  const limits = asked.failure ? undefined : asked.data;
  // Lives in this screen only. Confirming sends nothing to the bank; it just makes shownOf run
  // again with true, and a newly mounted screen starts unconfirmed.
  const [isReceived, setReceived] = useState(false);
  const [challenge, challenging] = useCardChallenge();
  // The first call fixes the channel, the second takes the wanted position: toggle(key)(true) asks
  // for 'ON'. The switch is drawn from channel.isOn, so giving up the verification leaves it where
  // it was.
  const toggle = (key: Method) => (on: boolean) =>
    challenge((verifyCard) =>
      push('VerifySettingCardLimmit', { creditItem, verifyCard, settingCard: { key, value: on ? 'ON' : 'OFF' } }),
    );
  // Without limits both names fall back, to an empty list and undefined, and only the load state
  // is drawn.
  const { channels = [], asksReceipt } = limits ? shownOf(creditItem, limits, isReceived) : {};
  // A limit that is missing or 0 is shown as unlimited; others are rounded to whole units, so
  // 1500000.4 becomes 1500000. Loaded gets the load without its data, so an earlier answer cannot
  // pass for a present one.
  return (
    <Page ground title={t('account.card_payment.setting_payment')}>
      <ScrollView contentContainerStyle={styles.content}>
        {limits?.classifier === CLASSIFIER_STATUS.CHUA_NHAN_DIEN && <CallCenter />}
        {asksReceipt && (
          <ReceiptNotice>
            <Text style={styles.text}>{t('account.card_payment.confirm_limit_transaction')}</Text>
            <ConfirmButton
              text={t('account.card_payment.popup_confirm_oke')}
              width="100%"
              onPress={() => setReceived(true)}
            />
          </ReceiptNotice>
        )}
        {!limits && (
          <Loaded from={{ ...asked, data: undefined }} failed={t('account.card_payment.popup_common_error_body')} />
        )}
        {channels.map((channel) => (
          <Channel key={channel.key} of={channel} isOn={channel.isOn} onToggle={toggle(channel.key)}>
            <View style={channelFoot}>
              <Text style={styles.text}>{t('account.card_payment.amount_setup')}</Text>
              <Text style={styles.amount}>
                {channel.limit ? money(Math.round(channel.limit)) : t('account.card_payment.un_limit_amount')}
              </Text>
            </View>
          </Channel>
        ))}
        {channels.length > 0 && <Text style={styles.text}>{t('account.card_payment.note')}</Text>}
      </ScrollView>
      <Loader modalVisible={challenging} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  text: { fontSize: 14, lineHeight: scaled(19), color: Colors.quiet },
  amount: { fontWeight: '600' },
});
