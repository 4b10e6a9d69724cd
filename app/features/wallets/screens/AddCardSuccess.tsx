import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { callSupport } from '#/core/hotline';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { walletKit } from '#/platform/walletKit';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { applePayCardCached } from '../applePay';
import { getConnectedDevices, parseListApplePayCard } from '../cardList';
import { ConnectedDevice } from '../components/ConnectedDevice';
import { InWallet } from '../components/InWallet';
import { applePayImages } from '../pictures';
import type { WalletsRoutes } from '../routes';

const navigateToAppleWallet = () => {
  walletKit.open().catch(() => Utils.toast(t('common_apple_pay.common_error')));
};

export default function AddCardSuccess({ route }: ScreenProps<WalletsRoutes['AddCardSuccess']>) {
  const { card: first } = route.params;
  const { data: list } = applePayCardCached.useCachedData();
  const [turnedTo, setTurnedTo] = useState(first);
  const others = parseListApplePayCard(list).eligibleCards.filter(
    ({ cardId }) => cardId !== first.cardId && getConnectedDevices(list, cardId).length > 0,
  );
  // A card can leave the wallet while the customer is elsewhere.
  const card = others.find(({ cardId }) => cardId === turnedTo.cardId) ?? first;
  return (
    <InWallet
      wallet="apple_pay_intro"
      title={t('apple_pay_intro.added_apple_pay_card')}
      cards={[first, ...others]}
      shown={card}
      onTurn={setTurnedTo}
      picture={Images[applePayImages.introduceFloat(card)]}
      onAddAnother={() => push('ValidCardListForApplePay')}
      onOpenWallet={navigateToAppleWallet}
      help={{ text: t('apple_pay_intro.call_center'), go: () => callSupport() }}
    >
      <ConnectedDevice connectedDevices={getConnectedDevices(list, card.cardId)} />
      <View style={styles.note}>
        {(['note', 'description', 'description_phone', 'description_watch'] as const).map((name) => (
          <MarkedText key={name} style={styles.text}>
            {t(`apple_pay_navigate_note.${name}`)}
          </MarkedText>
        ))}
      </View>
    </InWallet>
  );
}

const styles = StyleSheet.create({
  note: {
    marginVertical: scaled(8),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.brandTint,
  },
  text: { lineHeight: 22 },
});
