/*
 * Lets the customer pick one of the fees handed over in the route and enter an amount for it, then
 * gives both back to whoever opened the screen. The choice lives in local state until the button
 * is pressed; only then does onSelectOtherFee receive it and the screen close, so leaving in
 * another way changes nothing for the caller.
 */
import { useState } from 'react';
import { SelectInput } from '#/components/fields/SelectInput';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { billPaymentSelector } from '../premium';
import type { InsuranceRoutes } from '../routes';

/** A policy that has lapsed is taken up again with the premium that is due. */
const REINSTATEMENT = 'CR';

/** Which other fee is paid, and how much. */
export default function PrudentialOtherFee({ route }: ScreenProps<InsuranceRoutes['PrudentialOtherFee']>) {
  const { otherFees = [], premiumAmount, onSelectOtherFee, ...start } = route.params;
  const [fee, setFee] = useState(start.otherFee);
  // Starts at '0' when no amount was chosen before; Number('0') is 0, so the button stays disabled
  // until another amount is there.
  const [amount, setAmount] = useState(start.otherAmount || '0');
  const isWrong = !billPaymentSelector.isPositiveNumber(amount);
  return (
    <FormPage
      title={t('insurence.other_fee')}
      subTitle={t('insurence.payment_info')}
      busy={false}
      disabled={!fee || isWrong || !Number(amount)}
      onContinue={() => {
        if (!fee) return;
        onSelectOtherFee({ other: fee, amount });
        pop();
      }}
    >
      <PickField
        title={t('insurence.other_fee')}
        prompt={t('insurence.otherfee_holder')}
        chosen={fee?.name}
        data={otherFees}
        labelOf={({ name }) => name}
        isChosen={({ code }) => code === fee?.code}
        onPick={(picked) => {
          // Picking a reinstatement replaces what was typed with the premium, which can still be
          // edited; any other fee leaves the amount as it is.
          setFee(picked);
          if (picked.code === REINSTATEMENT) setAmount(String(premiumAmount));
        }}
      />
      <SelectInput
        isCheckBox={false}
        text={t('insurence.amount')}
        value={amount}
        onChange={(typed) => setAmount(String(typed ?? ''))}
        textWarning={isWrong ? t('insurence.amount_invalid') : ''}
      />
    </FormPage>
  );
}
