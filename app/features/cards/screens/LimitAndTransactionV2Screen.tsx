/*
 * Shows the channels a card may be used through, each with a switch and a way to the form for its
 * limit. limitChannels builds them from the bank's answer, methodsOf decides which of them this
 * card gets, and isEnableTransaction says how each switch stands. A switch hands the changed
 * settings to useLimitChange, while the link opens the form with the channel as it was loaded.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CLASSIFIER_STATUS } from '../codes/limits';
import { CallCenter, Channel, channelFoot } from '../components/Channel';
import { isEnableTransaction, limitChannels, methodsOf, switched } from '../limits';
import type { CardsRoutes } from '../routes';
import { useLimitChange } from '../useLimitChange';

/** What a card may be used for, and up to which amount a day. */
export default function LimitAndTransactionV2Screen({
  route,
}: ScreenProps<CardsRoutes['LimitAndTransactionV2Screen']>) {
  const { creditItem } = route.params;
  const { cardId } = creditItem;
  // After a change, and after one that got no answer, the switches show what the bank says.
  const asked = useLoad(() => accountOperations.getCardLimitCard({ cardId }), { eachVisit: true });
  // What the bank said before says nothing of now.
  const limits = asked.failure ? undefined : asked.data;
  // The screen keeps no switch position of its own: until the limits are loaded again, a switch
  // shows the loaded channel and not the tap.
  const [prove, proving] = useLimitChange(creditItem, { isJustToggle: true });
  // Runs before the limits are there too, with an undefined classifier; the result is then unused,
  // as channels is empty.
  const shown = methodsOf(creditItem, limits?.classifier);
  // The order is that of limitChannels, not of shown: channels A, B, C with shown as [C, A] give
  // A, C.
  const channels = limits ? limitChannels(limits).filter(({ key }) => shown.includes(key)) : [];
  // The notice is for credit cards; another card with the same classifier gets its channels
  // without it.
  const isUnknown = limits?.classifier === CLASSIFIER_STATUS.CHUA_NHAN_DIEN && creditItem.cardType === 'C';
  // After a failure limits is undefined, so the channels give way to the failure message. Loaded
  // is given no data, because what asked may still hold is from an earlier visit.
  return (
    <Page ground title={t('account.card_payment.setting_payment')}>
      <ScrollView contentContainerStyle={styles.content}>
        {isUnknown && <CallCenter />}
        {!limits && (
          <Loaded from={{ ...asked, data: undefined }} failed={t('account.card_payment.popup_common_error_body')} />
        )}
        {channels.map((channel) => (
          <Channel
            key={channel.key}
            of={channel}
            isOn={isEnableTransaction(creditItem, channel)}
            onToggle={(on) => prove(switched(creditItem, channel, on))}
          >
            <Touchable
              onPress={() => push('TransactionDetailScreen', { cardInfo: creditItem, fieldItem: channel })}
              // The form begins with what the bank says now, not with the limit of before a change.
              disabled={asked.loading}
              accessibilityLabel={`${t('account.card_payment.setup_limit_label')}: ${t(channel.label)}`}
              style={channelFoot}
            >
              <Text style={styles.moreText}>{t('account.card_payment.setup_limit_label')}</Text>
              <Icon name="icon-detail" size={18} color={Colors.brand} />
            </Touchable>
          </Channel>
        ))}
      </ScrollView>
      <Loader modalVisible={proving} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  moreText: { fontWeight: '600', color: Colors.brand },
});
