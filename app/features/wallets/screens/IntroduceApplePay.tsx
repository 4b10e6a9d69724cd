import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Page } from '#/components/pages/Page';
import { popToPop, push } from '#/core/navigation';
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
  useEffect(() => {
    let isOpen = true;
    void checkIsApplePayAllowed().then((allowed) => {
      if (!isOpen) return;
      if (allowed) return setAllowed(true);
      popToPop();
      if (allowed === undefined) Utils.toast(t('common_apple_pay.common_error'));
      else if (!checkSupportedDevice()) Utils.showAlertClose(t('apple_pay_intro.not_supported_device'));
    });
    return () => {
      isOpen = false;
    };
  }, []);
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
  const [ask, asking] = useNewCardRequest('apple_pay', () => push('RequestNewCardSuccess'));
  // Both are known by the time that the customer has read the page.
  useEffect(() => {
    void applePayCardCached.fetchWithCache();
    void appleCheckStaffCached.fetchWithCache();
  }, []);

  const tellNoCard = (isStaff: boolean) =>
    Utils.showActionAlert(
      isStaff
        ? {
            message: t('apple_pay_intro.staff_missing_card'),
            actionTex1: t('apple_pay_intro.staff_missing_card_next_btn'),
            action1: () => push('ListCardCredit'),
            subActionTex1: t('apple_pay_intro.find_branches_offices'),
            subAction1: () => push('ATMScreen'),
          }
        : {
            message: t('apple_pay_intro.missing_card'),
            actionTex1: t('apple_pay_intro.missing_card_next_btn'),
            action1: ask,
          },
    );
  const goOn = async () => {
    setChecking(true);
    const [answer, staff] = await Promise.all([
      applePayCardCached.fetchWithCache(),
      appleCheckStaffCached.fetchWithCache(),
    ]);
    setChecking(false);
    // Only an answered, empty list means that there is no card.
    if (!answer) return Utils.toast(t('common_apple_pay.common_error'));
    const { eligibleCards, addedCards } = parseListApplePayCard(answer);
    if (card)
      return push('ApplePayCardDetails', { card: eligibleCards.find((one) => one.cardId === card.cardId) ?? card });
    if (eligibleCards.length || addedCards.length) return push('ValidCardListForApplePay');
    tellNoCard(Boolean(staff?.data));
  };
  return (
    <WalletIntro
      heading={t('apple_pay_intro.main_title')}
      logo={<ApplePayLogo />}
      picture={Images[applePayImages.introBanner(card)]}
      busy={checking || asking}
      onNext={goOn}
    />
  );
}

const styles = StyleSheet.create({
  mark: { alignSelf: 'center', marginTop: '50%' },
});
