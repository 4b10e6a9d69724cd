import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { callHotline } from '#/core/hotline';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { walletKit } from '#/platform/walletKit';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { InWallet } from '../components/InWallet';
import { introduceFloat } from '../pictures';
import type { WalletsRoutes } from '../routes';

const navigateToAppleWallet = () => {
  walletKit.open().catch(() => Utils.toast(t('common_apple_pay.common_error')));
};

export default function AddCardSuccess({ route }: ScreenProps<WalletsRoutes['AddCardSuccess']>) {
  const { card } = route.params;
  return (
    <InWallet
      wallet="apple_pay_intro"
      title={t('apple_pay_intro.added_apple_pay_card')}
      card={card}
      picture={Images[introduceFloat(card)]}
      onAddAnother={() => push('ValidCardListForApplePay')}
      onOpenWallet={navigateToAppleWallet}
      help={{ text: t('apple_pay_intro.call_center'), go: () => callHotline() }}
    >
      <MarkedText style={styles.note}>{t('apple_pay_navigate_note.description_phone')}</MarkedText>
      <MarkedText style={styles.note}>{t('apple_pay_navigate_note.description_watch')}</MarkedText>
    </InWallet>
  );
}

const styles = StyleSheet.create({ note: { lineHeight: 22, color: Colors.quiet } });
