import { useState } from 'react';
import { PickField } from '#/components/pickers/PickField';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { CardFormPage } from '../components/CardFormPage';
import { LimitRow, LookRows, PlaceRow, RepaymentRows } from '../components/CreditRows';
import { FLOWS } from '../flows';
import type { CreditOffer } from '../records';
import type { CardOpeningRoutes } from '../routes';
import { useCardForm } from '../useCardForm';
import { useCreditWish } from '../useCreditWish';

/** What a credit card still needs, once it is chosen and the bank has said of what it can be made. */
export default function CreditForm({ route }: ScreenProps<CardOpeningRoutes['CreateCardCredit']>) {
  const { itemCard, offer } = route.params;
  const flow = route.name === 'OpenCardInput' ? 'classic' : 'staff';
  const { referral, confirm, forms, repayments } = FLOWS[flow];
  const { listBranch = [], terms, application } = offer;
  const name = useSelector(({ user }) => user.cifAcctName || user.fullName) ?? '';
  const place = useSelector(({ opencard }) => opencard.selectedAddress);
  const [branchCode, setBranchCode] = useState<NonNullable<CreditOffer['listBranch']>[number]>();

  const holder = { fullName: application?.shortName ?? name, secretQuestion: application?.securityName };
  const form = useCardForm({ holder, referral });
  const credit = useCreditWish({ itemCard, offer, place, forms, repayment: repayments[0] });
  const isPhysical = credit.wish.form === 'physical';
  const namesBranch = !!form.values.refer && !form.faults.refer && listBranch.length > 0;

  const goOn = () =>
    push(confirm, {
      flow,
      itemCard,
      selectedAcc: credit.account,
      ...form.values,
      isSwitch: !isPhysical && form.isSwitch,
      credit: { ...credit.wish, application, branchCode: namesBranch ? branchCode : undefined },
    });
  return (
    <CardFormPage
      flow={flow}
      form={form}
      terms={terms}
      works={isPhysical ? 'later' : undefined}
      onContinue={goOn}
      more={
        <>
          <RepaymentRows credit={credit} choices={repayments} />
          <PlaceRow credit={credit} onPress={() => push('OpenCardBranch', { isStaff: flow === 'staff' })} />
        </>
      }
      last={
        namesBranch && (
          <PickField
            title={t('card_credit.location_receive')}
            prompt={t('opencard.branch_holder')}
            data={listBranch}
            missing={!branchCode}
            chosen={branchCode?.name}
            labelOf={(branch) => branch.name}
            searchBy={(branch) => branch.name}
            isChosen={(branch) => branch.name === branchCode?.name}
            onPick={setBranchCode}
          />
        )
      }
    >
      <LookRows credit={credit} />
      <LimitRow credit={credit} />
    </CardFormPage>
  );
}
