import { dispatch, getState } from '#/core/store';
import { luckyMoneyOperations } from '#/features/campaigns/state/luckyMoney';

type Sent = {
  fromAcc?: string;
  toBenefitAcc?: string;
  lblAmount?: number | string;
  lblRemark?: string;
  luckyData?: { cardId?: string };
};

/** The card that went with a transfer joins it in the history. The money has arrived whatever becomes of the card. */
export const sendCard = ({ fromAcc, toBenefitAcc, lblAmount, lblRemark, luckyData }: Sent) =>
  void dispatch(
    luckyMoneyOperations.updateLuckyMoney(
      {
        fromAccountNo: fromAcc,
        toBenefitAccount: toBenefitAcc,
        amount: lblAmount,
        remark: lblRemark,
        status: 'NEWR',
        tranSn: null,
        idImg: luckyData?.cardId,
        customerName: getState().user.fullName,
      },
      { hideError: true },
    ),
  );
