import { AppsflyerTracker, type AttributionData } from '#/analytics/AppsflyerTracker';
import type { InterbankKind } from './interbankRoutes';
import type { Beneficiary } from './records';

const GO_ON = 'CASH_INFO_BENEFICIARY_ACCOUNT_TAP_BUTTON_CONTINUE';
const screen_name = 'info_beneficiary_account';

type Reason = Pick<AttributionData, 'error_info'>;

/** What the screen on which a beneficiary at another bank is named tells of itself. */
export const beneficiaryTracking = (kind: InterbankKind, payingAccount = '') => ({
  chosen(found: Beneficiary, start_timestamp: number) {
    const { beneficiaryAccountNo: number, beneficiaryName: name = '', beneficiaryBankName: bank = '' } = found;
    AppsflyerTracker.logGestureEvent(GO_ON, { start_timestamp });
    AppsflyerTracker.logBizEvent('CASH_INFO_BENEFICIARY_ACCOUNT', {
      customer_info: {
        transfer_bank_account_number: payingAccount,
        received_bank_name: bank,
        received_bank_account: number,
        received_name: name,
        benificiary_type: found.type === 'O' ? 'my_account' : 'other_account',
      },
    });
    if (kind !== 'C') return;
    const customer_info = {
      transfer_bank_account_number: payingAccount,
      received_bank_name: bank,
      received_card_number: number ?? 0,
      received_name: name,
    };
    AppsflyerTracker.logBizEvent('CASH_INPUT_CARD_SUCCESS', { screen_name, customer_info });
  },
  refused(reason: Reason, start_timestamp: number) {
    AppsflyerTracker.logGestureEvent(GO_ON, { start_timestamp });
    if (kind !== 'C') return;
    const customer_info = {
      transfer_bank_account_number: '',
      received_bank: '',
      received_card_number: '',
      received_name: '',
    };
    AppsflyerTracker.logBizEvent('CASH_INPUT_CARD_FAIL', { screen_name, customer_info, ...reason });
  },
});
