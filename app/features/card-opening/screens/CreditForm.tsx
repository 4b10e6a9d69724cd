/*
 * Serves three ways to a credit card with one form: classic, granted in advance, and staff. The
 * route's name picks the flow, and the flow picks the texts, choices and next screen from FLOWS.
 * useCardForm keeps the fields that card forms share, useCreditWish those that belong to credit,
 * and goOn joins both with the branch into the parameters of the next screen.
 */
import { EventTracker } from '#/analytics/EventTracker';
import { PickField } from '#/components/pickers/PickField';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { useEntered } from '#/flows/keptForms';
import { CardFormPage } from '../components/CardFormPage';
import { LimitRow, LookRows, PlaceRow, RepaymentRows } from '../components/CreditRows';
import { FLOWS } from '../flows';
import { useIssuanceView } from '../issuanceEvents';
import type { ReceivingBranch } from '../records';
import type { CardOpeningRoutes } from '../routes';
import { useCardForm } from '../useCardForm';
import { useCreditWish } from '../useCreditWish';
import { usePlace } from '../usePlace';

/**
 * A route that is not listed here falls back to the staff flow. The undefined in the type makes
 * the compiler insist on that fallback.
 */
const FLOW_OF: Record<string, 'classic' | 'preApproved' | undefined> = {
  OpenCardInput: 'classic',
  InitCardInfoForm: 'preApproved',
};

/** What a credit card still needs, once it is chosen and the bank has said of what it can be made. */
export default function CreditForm({ route }: ScreenProps<CardOpeningRoutes['CreateCardCredit']>) {
  const { itemCard, offer } = route.params;
  const flow = FLOW_OF[route.name] ?? 'staff';
  const isGranted = flow === 'preApproved';
  useIssuanceView(route.name);
  const { confirm, forms, repayments } = FLOWS[flow];
  const { terms, application, holder: known } = offer;
  const listBranch = offer.listBranch ?? [];
  const name = useSelector(({ user }) => user.cifAcctName || user.fullName) ?? '';
  const [place, pickPlace] = usePlace(flow);
  const [branchCode, setBranchCode] = useEntered<ReceivingBranch | undefined>('branch', undefined);

  // A holder that came with the offer is taken whole. Otherwise the name is the application's and,
  // failing that, the one in the store; an empty string from the application would stay, as only
  // null and undefined are passed over.
  const holder = known ?? { fullName: application?.shortName ?? name, secretQuestion: application?.securityName };
  const form = useCardForm(flow, { holder });
  // A card granted in advance begins as virtual, the others as physical. The first of the flow's
  // repayments is the one chosen at the start.
  const credit = useCreditWish({
    itemCard,
    offer,
    place,
    forms,
    paintsAll: true,
    startsEmpty: isGranted,
    form: isGranted ? 'virtual' : 'physical',
    repayment: repayments[0],
  });
  const isPhysical = credit.wish.form === 'physical';
  // With a card granted in advance any referral code brings up the branches, even a faulty one;
  // elsewhere the code must be free of faults. Correspondingly, a branch left open is marked as
  // missing in the other flows but not in this one.
  const namesBranch = !!form.values.refer && (isGranted || !form.faults.refer) && listBranch.length > 0;

  // A card granted in advance goes by way of the contact person before it is confirmed. The
  // overrides follow their spreads on purpose: a physical card is sent with isSwitch false, and a
  // branch picked earlier is left out once its picker has gone.
  const goOn = () => {
    if (isGranted) EventTracker.log('cardservice_cc_update_card_info_tap');
    push(isGranted ? 'PreApproveContactPersonForm' : confirm, {
      flow,
      itemCard,
      selectedAcc: credit.account,
      ...form.values,
      isSwitch: !isPhysical && form.isSwitch,
      credit: { ...credit.wish, application, branchCode: namesBranch ? branchCode : undefined },
    });
  };
  return (
    <CardFormPage
      form={form}
      terms={terms}
      works={isPhysical ? 'later' : undefined}
      onContinue={goOn}
      more={
        <>
          <RepaymentRows credit={credit} choices={repayments} />
          <PlaceRow credit={credit} onPick={pickPlace} />
        </>
      }
      last={
        namesBranch && (
          <PickField
            title={t('card_credit.location_receive')}
            prompt={t('opencard.branch_holder')}
            data={listBranch}
            missing={!isGranted && !branchCode}
            chosen={branchCode?.name}
            labelOf={(branch) => branch.name}
            searchBy={(branch) => branch.name}
            isChosen={(branch) => branch.name === branchCode?.name}
            onPick={setBranchCode}
          />
        )
      }
    >
      <LookRows flow={flow} credit={credit} />
      <LimitRow credit={credit} />
    </CardFormPage>
  );
}
