import { useSelector } from '#/core/store';
import { SelectPayment } from './SelectPayment';

type Props = {
  /** 0 while there is none. */
  filledAmount: number;
  onSelectPayment: (amount: number) => void;
};

/** One of the amounts that top-ups come in. */
export function SelectRechargeAmount(props: Props) {
  const amounts = useSelector(({ product }) => product.rechargeAmount);
  return <SelectPayment paymentRule={amounts.map(({ value }) => value)} {...props} />;
}
