import { useEffect } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { t } from '#/core/translator';
import type { CardOrder } from './records';

/** Analytics follows a card that was granted in advance from screen to screen. */
const VIEWS = {
  CheckSoftTokenAndNFC: 'cardservice_open_credit_card_screenview',
  NoteScreen: 'cardservice_cc_tnc_screenview',
  OpenCardForPreApprove: 'cardservice_cc_select_card_screenview',
  ConfirmCustomerInfoPreApprove: 'cardservice_cc_verify_personal_info_screenview',
  InitCardInfoForm: 'cardservice_cc_update_card_info_screenview',
  PreApproveContactPersonForm: 'cardservice_cc_contact_info_screenview',
  ConfirmCardInfo: 'cardservice_cc_card_confirm_screenview',
  CreateCardSuccessFully: 'cardservice_cc_open_credit_card_success_screenview',
} as const;

/** Screens that other cards share tell nothing for those. */
export const useIssuanceView = (route: string) =>
  useEffect(() => {
    if (route in VIEWS) EventTracker.log(VIEWS[route as keyof typeof VIEWS]);
  }, []);

type Tap =
  | 'cardservice_cc_nfc_soft_token_verify_tap'
  | 'cardservice_cc_select_card_tap'
  | 'cardservice_cc_card_confirm_tap'
  | 'cardservice_cc_open_credit_card_success_tap'
  | 'cardservice_cc_open_credit_card_fail_tap';

const yesNo = (is: boolean) => String(is);

export const issuanceEvents = {
  /** A button was pressed that leads to another screen. */
  tapped: (event: Tap, object_name: string, leadsTo: string) =>
    EventTracker.log(event, {
      data: { status: 'SUCCESS', object_type: 'BUTTON', object_name, object_id: `id_${leadsTo}` },
    }),
  notPrepared: ({ itemCard, credit, isSwitch, refer = '' }: CardOrder, errContent: unknown) => {
    const object_name = t('application.title_confirm');
    EventTracker.log('cardservice_cc_card_confirm_tap', {
      data: { status: 'FAIL', object_type: 'BUTTON', object_name, errContent },
    });
    EventTracker.log('cardservice_cc_card_confirm_info', {
      dataCustom: {
        cc_type: itemCard.cardName,
        is_physical_card: yesNo(credit?.form === 'physical'),
        is_auto_activation: yesNo(isSwitch),
        referral_code: refer,
        branch_name: credit?.branchCode?.name ?? '',
      },
    });
  },
  opened: ({ itemCard, credit }: CardOrder) =>
    EventTracker.log('cardservice_cc_open_credit_card_success_info', {
      dataCustom: { cc_type: itemCard.cardName, is_physical_card: yesNo(credit?.form === 'physical') },
    }),
};
