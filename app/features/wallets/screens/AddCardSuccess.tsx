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
import { Corners, Type } from '#/themes/sizes';
import { applePayCardCached } from '../applePay';
import { getConnectedDevices } from '../cardList';
import { ApplePayLogo } from '../components/ApplePayLogo';
import { ConnectedDevice } from '../components/ConnectedDevice';
import { InWallet } from '../components/InWallet';
import { applePayImages } from '../pictures';
import type { WalletsRoutes } from '../routes';

const navigateToAppleWallet = () => {
  walletKit.open().catch(() => Utils.toast(t('common_apple_pay.common_error')));
};

const WhereToFindIt = () => (
  <View style={styles.note}>
    {(['note', 'description', 'description_phone', 'description_watch'] as const).map((name) => (
      <MarkedText key={name} style={styles.text}>
        {t(`apple_pay_navigate_note.${name}`)}
      </MarkedText>
    ))}
  </View>
);

export default function AddCardSuccess({ route }: ScreenProps<WalletsRoutes['AddCardSuccess']>) {
  const { card } = route.params;
  const { data: list } = applePayCardCached.useCachedData();
  return (
    <InWallet
      wallet="apple_pay_intro"
      title={t('apple_pay_intro.added_apple_pay_card')}
      card={card}
      logo={<ApplePayLogo />}
      note={<WhereToFindIt />}
      pictures={{
        ready: Images[applePayImages.introduceFloat(card)],
        paying: Images[applePayImages.paymentGuideBanner(card)],
      }}
      onAddAnother={() => push('ValidCardListForApplePay')}
      onOpenWallet={navigateToAppleWallet}
      help={{ text: t('apple_pay_intro.call_center'), go: () => callSupport() }}
    >
      <ConnectedDevice connectedDevices={getConnectedDevices(list, card.cardId)} />
    </InWallet>
  );
}

const styles = StyleSheet.create({
  note: { padding: scaled(12), borderRadius: Corners.card, backgroundColor: Colors.noteTint },
  text: { fontSize: Type.caption, lineHeight: 18 },
});
