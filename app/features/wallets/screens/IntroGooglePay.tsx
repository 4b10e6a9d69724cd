import { useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { useLoad } from '#/core/load';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { CardProcessingStage } from '#/features/cards/codes/cardDetail';
import { Images } from '#/themes/images';
import { WalletIntro } from '../components/WalletIntro';
import { checkDevicesGooglePay } from '../googlePay';
import type { WalletsRoutes } from '../routes';

const tellNoDevice = () =>
  Utils.showActionAlert({
    message: t('google_pay.message_error_no_devices'),
    action1: () => navigate('HomeScreen'),
    actionTex1: t('action.action_close'),
    showAction2: false,
    disableTouchOutSide: true,
  });
const tellNoCard = () =>
  Utils.showActionAlert({
    message: t('google_pay.message_no_card_invalid'),
    actionTex1: t('google_pay.contact_support'),
    action1: () => push('SupportCenterScreen'),
    disableTouchOutSide: true,
  });

/** Where the customer goes when there is no card to add. Otherwise the card list says how each card stands. */
const WITHOUT_CARDS: Record<string, () => void> = {
  [CardProcessingStage.CARD_NULL]: () => push('AlertOpenCreditCard'),
  [CardProcessingStage.CARD_INVALID]: tellNoCard,
};

/** The door to Google Pay. */
export default function IntroGooglePay({ route }: ScreenProps<WalletsRoutes['IntroGooglePay']>) {
  const { cardDetail, creditItem } = route.params ?? {};
  const { data, loading } = useLoad(accountOperations.getListCardGgPay);
  const [checking, setChecking] = useState(false);
  const pause = usePause();

  const goOn = async () => {
    setChecking(true);
    const canPay = await checkDevicesGooglePay();
    await pause(0);
    setChecking(false);
    if (!canPay) return tellNoDevice();
    if (cardDetail && creditItem) return push('DetailAddCard', { creditItem });
    const goElsewhere = WITHOUT_CARDS[data?.processingStage ?? ''];
    if (goElsewhere) goElsewhere();
    else push('ListCardAddWallet');
  };
  return (
    <WalletIntro
      heading={t('google_pay.main_title')}
      picture={Images.img_intro_google_pay}
      busy={loading || checking}
      onNext={goOn}
    />
  );
}
