import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { pop, popToPop, push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { walletKit } from '#/platform/walletKit';
import { ApplePayCardDetailsServices, IN_WALLET } from '../ApplePayCardDetailsServices';
import { logFromD1, resetApplePayService, signInToKit, type WalletCard } from '../applePay';
import { AddCard } from '../components/AddCard';
import { WalletButton } from '../components/WalletButton';
import type { WalletsRoutes } from '../routes';
import { useAddCard } from '../useAddCard';

type Props = ScreenProps<WalletsRoutes['ApplePayCardDetails']>;

async function handleAddCardToWallet(card: WalletCard) {
  logFromD1('Handle add card to wallet');
  await signInToKit(card);
  await walletKit.add(card.cardIdRaw);
}

/** One card, and the press that puts it into the iPhone's wallet. */
export default function ApplePayCardDetails({ route }: Props) {
  const { card: opened, from, isAllowedToAdd } = route.params;
  const { data, isFetching } = ApplePayCardDetailsServices.of(opened.cardId).useCachedData();
  const card = data?.applePayCard;
  const isAddable = !!card && data.sdkStatus !== IN_WALLET;
  const [add, busy] = useAddCard({
    add: handleAddCardToWallet,
    changed: ({ cardId }) => {
      resetApplePayService();
      // Screens underneath may be in view by now.
      void ApplePayCardDetailsServices.of(cardId).fetchWithCache();
    },
    done: (added) => {
      popToPop();
      push('PaymentGuideline', { card: added });
    },
    failed: (error) => {
      logFromD1('[ERROR]: Handle add card to wallet', error);
      Utils.toast(t('common_apple_pay.add_card_failed'));
    },
  });
  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  const addConfirmed = useEffectEvent(() => {
    if (!isAllowedToAdd || !isAddable) return;
    // One word adds it once: a screen is drawn anew with its params after a lock.
    setParams({ isAllowedToAdd: undefined });
    void add(card);
  });
  useEffect(() => addConfirmed(), [isAddable]);

  const title = t('apple_pay_card_details.screen_title');
  const back = from ? () => replace(from) : pop;
  // Adding ends what was known of the card; its page stays until the next one is there.
  if (!card && !busy)
    return (
      <Page title={title} onBack={back}>
        {isFetching ? (
          <LoadingMark style={styles.mark} />
        ) : (
          <RetryNotice
            text={t(data ? 'wallets.card_unknown' : 'common_apple_pay.common_error')}
            onRetry={() => void ApplePayCardDetailsServices.of(opened.cardId).fetchWithoutCache()}
          />
        )}
      </Page>
    );
  return (
    <AddCard
      title={title}
      onBack={back}
      card={card ?? opened}
      heading={t('apple_pay_card_details.main_title')}
      description={t('apple_pay_card_details.main_description')}
      button={
        <WalletButton
          text={t('apple_pay_intro.add_to_wallet')}
          loading={busy}
          onPress={() => isAddable && void add(card)}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  mark: { alignSelf: 'center', marginTop: '50%' },
});
