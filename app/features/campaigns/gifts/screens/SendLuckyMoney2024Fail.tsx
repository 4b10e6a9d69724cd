import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { CampaignsRoutes } from '../../routes';
import { CardButtons } from '../CardButtons';
import { toEmptyGiftForm, toHome } from '../roads';

/** The gift has not been sent, and no money has left. */
export default function SendLuckyMoney2024Fail({ route }: ScreenProps<CampaignsRoutes['SendLuckyMoney2024Fail']>) {
  const message = route.params?.message;
  return (
    <ResultFrame
      picture="failed"
      title={t('lucky_money_2024.send_lucky_money_fail')}
      disableLeftIcon
      footer={
        <CardButtons
          lesser={{ text: t('lucky_money_2024.button_home'), onPress: toHome }}
          main={{ text: t('lucky_money_2024.button_re_try'), onPress: toEmptyGiftForm }}
        />
      }
    >
      {!!message && <ResultMessage>{message}</ResultMessage>}
      <ResultMessage>{t('lucky_money_2024.send_lucky_money_fail_des')}</ResultMessage>
    </ResultFrame>
  );
}
