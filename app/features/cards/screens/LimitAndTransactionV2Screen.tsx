import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Switch } from '#/components/fields/Switch';
import { Loaded } from '#/components/messages/Loaded';
import { Topbar } from '#/components/pages/Topbar';
import { Sheet } from '#/components/sheets/Sheet';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import type { CardLimits } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { CLASSIFIER_STATUS } from '../constants/limits';
import { isOn, type LimitChannel, limitChannels, methodsOf, switched } from '../limits';
import type { CardsRoutes } from '../routes';
import { useCardChallenge } from '../useCardChallenge';

/** What a card may be used for, and up to which amount a day. */
export default function LimitAndTransactionV2Screen({
  route,
}: ScreenProps<CardsRoutes['LimitAndTransactionV2Screen']>) {
  const { creditItem } = route.params;
  const { cardId } = creditItem;
  // After a change, and after one that got no answer, the switches show what the bank says.
  const asked = useLoad(() => accountOperations.getCardLimitCard({ cardId }), { eachVisit: true });
  const limits = asked.data as CardLimits | undefined;
  const [explained, setExplained] = useState<LimitChannel>();
  const [challenge, challenging] = useCardChallenge();

  const toggle = (channel: LimitChannel) => (on: boolean) =>
    challenge((verifyCard) =>
      push('VerifyLimit', {
        cardInfo: creditItem,
        verifyCard,
        change: switched(creditItem, channel, on),
        isJustToggle: true,
      }),
    );
  const shown = methodsOf(creditItem, limits?.classifier);
  const channels = limits ? limitChannels(limits).filter(({ key }) => shown.includes(key)) : [];
  const isUnknown = limits?.classifier === CLASSIFIER_STATUS.CHUA_NHAN_DIEN && creditItem.cardType === 'C';
  return (
    <View style={styles.page}>
      <Topbar title={t('account.card_payment.setting_payment')} />
      <ScrollView contentContainerStyle={styles.content}>
        {isUnknown && (
          <View style={styles.notice}>
            <Text style={styles.label}>{t('account.card_payment.notify_title')}</Text>
            <Text style={styles.text}>
              {t('account.card_payment.confirm_limit_transaction_phone_new')}{' '}
              <Text style={styles.link} onPress={() => callHotline()}>
                {Config.phoneNumber}
              </Text>{' '}
              {t('account.card_payment.confirm_limit_transaction_end_phone')}
            </Text>
          </View>
        )}
        {!limits && <Loaded from={asked} failed={t('account.card_payment.popup_common_error_body')} />}
        {channels.map((channel) => (
          <View key={channel.key} style={styles.block}>
            <View style={styles.row}>
              <View style={styles.texts}>
                <View style={styles.title}>
                  <Text style={styles.label}>{t(channel.label)}</Text>
                  {!!channel.help && (
                    <Touchable
                      onPress={() => setExplained(channel)}
                      accessibilityLabel={`${t('cards.explain')}: ${t(channel.label)}`}
                      hitSlop={12}
                    >
                      <Icon name="icon-interne" size={18} color={Colors.gray300} />
                    </Touchable>
                  )}
                </View>
                <Text style={styles.text}>{t(channel.subTitle)}</Text>
              </View>
              <Switch
                isOn={isOn(creditItem, channel)}
                onToggle={toggle(channel)}
                accessibilityLabel={t(channel.label)}
              />
            </View>
            {isOn(creditItem, channel) && (
              <Touchable
                onPress={() => push('TransactionDetailScreen', { cardInfo: creditItem, fieldItem: channel })}
                // The form begins with what the bank says now, not with the limit of before a change.
                disabled={asked.loading}
                accessibilityLabel={`${t('account.card_payment.setup_limit_label')}: ${t(channel.label)}`}
                style={styles.more}
              >
                <Text style={styles.moreText}>{t('account.card_payment.setup_limit_label')}</Text>
                <Icon name="icon-detail" size={18} color={Colors.primary2} />
              </Touchable>
            )}
          </View>
        ))}
      </ScrollView>
      <Sheet visible={!!explained} title={explained && t(explained.label)} onClose={() => setExplained(undefined)}>
        {!!explained?.help && (
          <View style={styles.help}>
            <Image source={Images[explained.help.picture]} resizeMode="contain" style={styles.picture} />
            <Text style={styles.helpText}>{t(explained.help.text)}</Text>
          </View>
        )}
      </Sheet>
      <Loader modalVisible={challenging} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
  notice: { gap: scaled(4), padding: scaled(16), borderRadius: scaled(12), backgroundColor: Colors.orangeBackground },
  link: { fontWeight: '600', color: Colors.primary2 },
  none: { alignItems: 'center', padding: scaled(32) },
  block: { borderRadius: scaled(12), backgroundColor: Colors.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), padding: scaled(16) },
  texts: { flex: 1, gap: scaled(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  label: { flexShrink: 1, fontSize: 16, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: scaled(19), color: Colors.gray400 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: scaled(16),
    borderTopWidth: 1,
    borderTopColor: Colors.line,
  },
  moreText: { fontWeight: '600', color: Colors.primary2 },
  help: { alignItems: 'center', gap: scaled(16), padding: scaled(24), backgroundColor: Colors.white },
  picture: { width: scaled(220), height: scaled(160) },
  helpText: { lineHeight: scaled(21), textAlign: 'center' },
});
