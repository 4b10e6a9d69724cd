import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { MarkedText } from '#/components/basics/MarkedText';
import { usePause } from '#/components/hooks/usePause';
import { type BoxButton, MessageBox } from '#/components/messages/MessageBox';
import { Page } from '#/components/pages/Page';
import { pop, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Images } from '#/themes/images';
import { appleCheckStaffCached, applePayCardCached, checkIsApplePayAllowed, checkSupportedDevice } from '../applePay';
import { parseListApplePayCard } from '../cardList';
import { ApplePayLogo } from '../components/ApplePayLogo';
import { WalletIntro } from '../components/WalletIntro';
import { applePayImages } from '../pictures';
import type { WalletsRoutes } from '../routes';
import { useNewCardRequest } from '../useNewCardRequest';

type Props = ScreenProps<WalletsRoutes['IntroduceApplePay']>;

/** The door to Apple Pay: open where the phone can do it and the bank has it on. */
export default function IntroduceApplePay(props: Props) {
  const [isAllowed, setAllowed] = useState(false);
  const pause = usePause();
  const open = useEffectEvent(async () => {
    const allowed = await checkIsApplePayAllowed();
    await pause(0);
    if (allowed) return setAllowed(true);
    popToPop();
    if (allowed === undefined) Utils.toast(t('common_apple_pay.common_error'));
    else if (!checkSupportedDevice()) Utils.showAlertClose(t('apple_pay_intro.not_supported_device'));
  });
  useEffect(() => void open(), []);
  if (isAllowed) return <Introduction {...props} />;
  return (
    <Page title={t('apple_pay_intro.screen_title')}>
      <LoadingMark style={styles.mark} />
    </Page>
  );
}

function Introduction({ route }: Props) {
  const card = route.params?.card;
  const [checking, setChecking] = useState(false);
  const [missing, setMissing] = useState<'card' | 'staffCard'>();
  const pause = usePause();
  const [ask, asking] = useNewCardRequest('apple_pay', () => push('RequestNewCardSuccess'));
  // Both are known by the time that the customer has read the page.
  useEffect(() => {
    void applePayCardCached.fetchWithCache();
    void appleCheckStaffCached.fetchWithCache();
  }, []);

  const isStaff = missing === 'staffCard';
  const close = () => setMissing(undefined);
  /** The introduction has nothing more to offer for now. */
  const leave = () => {
    close();
    pop();
  };
  const way = (text: string, go: () => unknown, look?: BoxButton['look']): BoxButton => ({
    text,
    look,
    onPress() {
      close();
      void go();
    },
  });
  const ways = isStaff
    ? [
        way(t('apple_pay_intro.staff_missing_card_next_btn'), () => push('ListCardCredit')),
        way(t('apple_pay_intro.find_branches_offices'), () => push('ATMScreen'), 'outlined'),
      ]
    : [way(t('apple_pay_intro.missing_card_next_btn'), ask)];
  const goOn = async () => {
    setChecking(true);
    const [answer, staff] = await Promise.all([
      applePayCardCached.fetchWithCache(),
      appleCheckStaffCached.fetchWithCache(),
    ]);
    await pause(0);
    setChecking(false);
    // Only an answered, empty list means that there is no card.
    if (!answer) return Utils.toast(t('common_apple_pay.common_error'));
    const { eligibleCards, addedCards } = parseListApplePayCard(answer);
    if (card)
      return push('ApplePayCardDetails', { card: eligibleCards.find((one) => one.cardId === card.cardId) ?? card });
    if (eligibleCards.length || addedCards.length) return push('ValidCardListForApplePay');
    setMissing(staff?.data ? 'staffCard' : 'card');
  };
  return (
    <WalletIntro
      heading={t('apple_pay_intro.main_title')}
      logo={<ApplePayLogo />}
      picture={Images[applePayImages.introBanner(card)]}
      busy={checking || asking}
      onNext={goOn}
    >
      <MessageBox
        visible={!!missing}
        title={t('application.title_alert_notification')}
        buttons={[...ways, { text: t('action.action_close'), onPress: leave, look: 'plain' }]}
        onDismiss={isStaff ? close : leave}
      >
        <MarkedText style={styles.text}>
          {t(isStaff ? 'apple_pay_intro.staff_missing_card' : 'apple_pay_intro.missing_card')}
        </MarkedText>
      </MessageBox>
    </WalletIntro>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 22, textAlign: 'center' },
  mark: { alignSelf: 'center', marginTop: '50%' },
});
