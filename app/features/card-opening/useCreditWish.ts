import { useState } from 'react';
import { numberOf } from '#/components/fields/amount';
import { isTavro } from './product';
import type { CardForm, CardProduct, CreditOffer, CreditWish, DeliveryAddress } from './records';
import { isReachable } from './reissue';
import { coloursOf, limitFault } from './rules';

type Settings = {
  itemCard: CardProduct;
  offer: CreditOffer;
  /** Where the customer wants it, as picked on a screen of its own. */
  place?: DeliveryAddress | null;
  /** As what it can be made. */
  forms?: readonly CardForm[];
  /** How it is repaid, to begin with. */
  repayment?: CreditWish['repayment'];
};

/** What credit cards are asked for beyond all others: a limit, a look, a repayment and a place to go to. */
export function useCreditWish({ itemCard, offer, place, repayment = 'least', ...starts }: Settings) {
  const { maxLimit = 0, paymentAccount = [] } = offer;
  const forms = starts.forms ?? (['virtual', 'physical'] as const);
  const [limit, setLimit] = useState(String(maxLimit));
  const [form, setForm] = useState<CardForm>('physical');
  const [colour, setColour] = useState<string>();
  const [repaid, setRepaid] = useState(repayment);
  const [accountNo, setAccountNo] = useState<string>();

  const amount = numberOf(limit) ?? 0;
  const fault = limitFault(amount, itemCard, maxLimit);
  const colours = isTavro(itemCard) ? coloursOf(form, offer) : [];
  const colorCode = colours.find((one) => one === colour) ?? colours[0];
  const delivery = form === 'physical' && isReachable(place ?? undefined) ? (place ?? undefined) : undefined;
  return {
    itemCard,
    offer,
    forms,
    limit,
    setLimit,
    fault,
    setForm,
    colours,
    setColour,
    setRepaid,
    accounts: paymentAccount,
    account: paymentAccount.find(({ acctNo }) => acctNo === accountNo) ?? paymentAccount[0],
    setAccountNo,
    /** As it stands on the screen, and as it is sent. */
    wish: { form, amount, maxLimit, colorCode, repayment: repaid, delivery } satisfies CreditWish,
  };
}

export type CreditWishState = ReturnType<typeof useCreditWish>;
