import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { t } from '#/core/translator';
import { CardButtons } from '../CardButtons';
import { toEmptyGiftForm, toHome } from '../roads';

/** The gift has not been sent, and no money has left. */
export default function SendLuckyMoney2024Fail() {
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
      <ResultMessage>{t('lucky_money_2024.send_lucky_money_fail_des')}</ResultMessage>
    </ResultFrame>
  );
}
