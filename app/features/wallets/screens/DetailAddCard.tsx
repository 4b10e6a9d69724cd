import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { AddCard } from '../components/AddCard';
import { WalletButton } from '../components/WalletButton';
import { D1AddCardGgPay } from '../googlePay';
import type { WalletsRoutes } from '../routes';
import { useAddCard } from '../useAddCard';
import { reloadGooglePay, showInGooglePay, tellNotAdded } from '../useGooglePayCard';

/** One card, and the press that puts it into the phone's wallet. */
export default function DetailAddCard({ route }: ScreenProps<WalletsRoutes['DetailAddCard']>) {
  const { creditItem } = route.params;
  const [add, busy] = useAddCard({
    add: D1AddCardGgPay,
    changed: reloadGooglePay,
    done: showInGooglePay,
    failed: tellNotAdded,
  });
  return (
    <AddCard
      title={t('google_pay.add_wallet_gg')}
      card={creditItem}
      heading={t('google_pay.add_card_to_wallet')}
      description={t('google_pay.add_card_to_wallet_des')}
      button={
        <WalletButton
          wallet="google_pay"
          text={t('google_pay.add_button')}
          loading={busy}
          onPress={() => void add(creditItem)}
        />
      }
    />
  );
}
