import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { walletKit } from '#/platform/walletKit';
import { Images } from '#/themes/images';
import { InWallet } from '../components/InWallet';
import type { WalletsRoutes } from '../routes';

export default function AddCardGooglePaySuccess({ route }: ScreenProps<WalletsRoutes['AddCardGooglePaySuccess']>) {
  return (
    <InWallet
      wallet="google_pay"
      title={t('google_pay.add_success')}
      card={route.params.card}
      pictures={{ ready: Images.intruction_icon, paying: Images.payment_guide_banner }}
      onAddAnother={() => push('ListCardAddWallet')}
      onOpenWallet={() => void walletKit.open().catch(() => {})}
      help={{ text: t('google_pay.contact_support'), go: () => push('SupportCenterScreen') }}
    />
  );
}
