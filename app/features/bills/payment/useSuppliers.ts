import { keptIn, useLookup } from '#/core/load';
import { useSelector } from '#/core/store';
import { productOperations } from '../state/product';

/** Whom the bills of a category can be paid to; without a category nobody is asked. */
export function useSuppliers(category?: string) {
  const known = useSelector(({ product }) => product.billPaymentServices[category ?? '']);
  const listed = useLookup(category, (categoryCode) =>
    productOperations.getBillPaymentServices({ categoryCode, channel: 'MB' }),
  );
  return keptIn(known, listed);
}
