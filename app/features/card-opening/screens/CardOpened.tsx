import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { useAsk } from '#/core/ask';
import { popToPop, push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { creditItem } from '#/features/accounts/holdings';
import { isInactive, listCards } from '#/features/cards/card';
import { useActivation } from '#/features/cards/useCardChallenge';
import { CardWallet } from '#/features/wallets/CardWallet';
import { scaled } from '#/themes/scale';
import { flowOf } from '../flows';
import { issuanceEvents, useIssuanceView } from '../issuanceEvents';
import { pictureOf } from '../product';
import type { CardOpeningRoutes } from '../routes';

type State = { forCash: boolean; isActivated: boolean; isPhysical: boolean; isSwitch?: boolean };

function messageOf({ forCash, isActivated, isPhysical, isSwitch }: State): TextKey {
  if (forCash) return isActivated ? 'cash_by_qr.success_01' : 'cash_by_qr.success_02';
  if (isPhysical) return 'card_credit.success_no_active';
  if (isActivated) return 'card_credit.title_success_number';
  return isSwitch ? 'card_credit.success_active_err_number' : 'card_credit.success_no_active_number';
}

/** The new card, and what the customer can do with it now. */
export default function CardOpened({ route }: ScreenProps<CardOpeningRoutes['SuccessCardOpenDebit']>) {
  const { order, completeCard } = route.params;
  const { flow, itemCard, credit, isSwitch, qrCode, fromOpenAccount } = order;
  const { cardId } = completeCard;
  const isPhysical = credit?.form === 'physical';
  const made = useSelector(({ account }) => account.cardList.find((one) => one.cardId === cardId));
  const card = made && creditItem(made);
  // It may have been activated from here.
  const isActivated = completeCard.isActivated || (!!card && !isInactive(card));
  const [ask, loading] = useAsk();
  const [activate, activating] = useActivation();
  const isGranted = flow === 'preApproved';
  useIssuanceView(route.name);
  useVisit(route.key, () => isGranted && issuanceEvents.opened(order));
  useEffect(() => void ask(listCards(), { tellsTimeout: true }), []);

  const goOn = (lead: () => void) => () => {
    popToPop();
    lead();
  };
  const { shows } = flowOf(flow);
  const lead = shows?.[isActivated ? 'active' : 'inactive'];
  const setsLimits = isActivated && lead === 'LimitAndTransactionV2Screen';
  const tellTap = (text: string, leadsTo = '') =>
    isGranted && issuanceEvents.tapped('cardservice_cc_open_credit_card_success_tap', text, leadsTo);
  const goHome = () => {
    tellTap(t('card_debit.back_home_debit_card'), 'HomeScreen');
    resetTo('MainScreen');
  };
  /** The bank's list may still lack the new card; then the customer finds it there in a moment. */
  const showCard = goOn(() => {
    tellTap(seeCard, lead);
    if (card && lead) push(lead, { creditItem: card });
    else if (!card || isPhysical) push('CreditScreen', { fromOpenAccount });
    else if (isActivated) push('CreditAcountScreen', { creditItem: card, fromOpenAccount });
    else push('CreditScreen', { isSwitch: true, itemCard: card, fromOpenAccount });
  });
  const leadsToCash = !!qrCode && isActivated;
  const seeCard = setsLimits
    ? t('pre_approve.create_card_success_fully.setup_limit_card')
    : t(isActivated ? 'card_credit.detail_card' : 'account.card_payment.active_card');
  // Whoever needs cash comes back to the ATM's code.
  const goOnWithCard = qrCode && card && !isActivated ? () => activate(card) : showCard;
  return (
    <ResultFrame
      picture="success"
      title={t('card_credit.open_success')}
      disableLeftIcon
      footer={
        <View style={styles.buttons}>
          {leadsToCash ? (
            <ConfirmButton text={t('cash_by_qr.continue_cash')} onPress={goOn(() => push('CashByQr', { qrCode }))} />
          ) : (
            <ConfirmButton text={seeCard} loading={loading || activating} onPress={goOnWithCard} />
          )}
          {leadsToCash ? (
            <TextLink text={seeCard} disabled={loading} onPress={showCard} />
          ) : (
            <TextLink text={t('card_debit.back_home_debit_card')} onPress={goHome} />
          )}
        </View>
      }
    >
      <Image
        source={pictureOf(itemCard, credit?.form, credit?.colorCode)}
        accessibilityLabel={itemCard.cardName}
        resizeMode="contain"
        style={styles.card}
      />
      <ResultMessage>{t(messageOf({ forCash: !!qrCode, isActivated, isPhysical, isSwitch }))}</ResultMessage>
      {card && isActivated && !credit && !leadsToCash && <CardWallet cardId={card.cardId} />}
    </ResultFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { paddingBottom: scaled(8) },
  card: { alignSelf: 'center', width: scaled(240), height: scaled(180), marginVertical: scaled(12) },
});
