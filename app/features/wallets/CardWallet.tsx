/*
 * Shows the wallet button on a card's page, for Google Pay or Apple Pay. Each branch joins what
 * the bank lists with what the wallet on this phone reports, and renders nothing until it knows
 * enough to choose between "add" and "already there". Pressing the button hands the card to the
 * hook that carries out the adding.
 */
import { useEffect, useState } from 'react';
import { useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { CardProcessingStage } from '#/features/cards/codes/cardDetail';
import { ApplePayCardDetailsServices, IN_WALLET } from './ApplePayCardDetailsServices';
import { applePayCardCached, checkSupportedDevice, type WalletCard, type WalletCardList } from './applePay';
import { withPictures } from './cardList';
import { WalletButton } from './components/WalletButton';
import { checkCardStatusGooglePay, hasGooglePay } from './googlePay';
import { fromCard, useApplePayCard } from './useApplePayCard';
import { useGooglePayCard } from './useGooglePayCard';
import { useWalletCache } from './useWalletLists';

type Props = { cardId: string };

/** On a card's own page: its way into the phone's wallet. Nothing where the phone, the bank or the card has none. */
export function CardWallet({ cardId }: Props) {
  if (hasGooglePay()) return <GooglePayInCardDetails cardId={cardId} />;
  // The key remounts the button for another card, so the status kept in its state cannot show up
  // under the wrong one.
  return checkSupportedDevice() && <ApplePayButtonInCardDetails key={cardId} cardId={cardId} />;
}

function ApplePayButtonInCardDetails({ cardId }: Props) {
  const { data: list } = useWalletCache(applePayCardCached);
  // `of` returns the same service for the same id, so rendering again does not start from an empty
  // cache.
  const { data, isFetching } = useWalletCache(ApplePayCardDetailsServices.of(cardId));
  const [choose, busy] = useApplePayCard(fromCard);
  // The button comes once there is one, and stays while the wallet is asked anew.
  const [status, setStatus] = useState<string>();
  // Set while rendering, which React allows as long as it settles: once both values are equal the
  // condition is false. During a fetch the old status stays, so the button does not flicker.
  if (!isFetching && status !== data?.sdkStatus) setStatus(data?.sdkStatus);
  if (!status || !list?.eligibleCards?.some((one) => one.cardId === cardId)) return null;
  const isAddedCard = status === IN_WALLET;
  return (
    <WalletButton
      light={isAddedCard}
      text={t(isAddedCard ? 'apple_pay_intro.config_card_in_wallet' : 'apple_pay_intro.go_to_intro')}
      loading={busy}
      onPress={() => void choose(cardId)}
    />
  );
}

function GooglePayInCardDetails({ cardId }: Props) {
  const { data: eligible } = useLoad(accountOperations.getListCardGgPay, { eachVisit: true });
  const { data: held } = useLoad(accountOperations.getListCardAddGgPay, { eachVisit: true });
  const card = (eligible?.data as WalletCard[] | undefined)?.find((one) => one.cardId === cardId);
  // Waits for both lists. Without the second, a card that was already added would briefly be
  // offered for adding.
  if (!card || !held) return null;
  const isAdded = !!(held as WalletCardList).addedCards?.some((one) => one.cardId === cardId);
  // The effect below runs again only when `isAdded` changes, so another card needs a fresh
  // component to be checked.
  return <GooglePayCardButton key={cardId} card={card} isAdded={isAdded} />;
}

function GooglePayCardButton({ card, isAdded }: { card: WalletCard; isAdded: boolean }) {
  const [choose, busy] = useGooglePayCard({ isDetail: true });
  // The bank knows of all phones; only the wallet knows of this one.
  const [status, setStatus] = useState<string>();
  useEffect(() => {
    if (isAdded) void checkCardStatusGooglePay(card).then((answer) => setStatus(answer?.status));
  }, [isAdded]);

  // The bank counts the card as added, so the wallet has to answer first; without a status the
  // button stays away.
  if (isAdded && !status) return null;
  // A card added on another phone only has `isAdded` true but another status here, so it is still
  // offered for adding.
  const isHeld = isAdded && status === CardProcessingStage.DIGITIZED;
  return (
    <WalletButton
      wallet="google_pay"
      light={isHeld}
      text={t(isHeld ? 'google_pay.in_wallet' : 'google_pay.add_wallet_gg')}
      loading={busy}
      onPress={() => void choose(withPictures(card))}
    />
  );
}
