import { operators } from '#/core/utils/operators';
import { useEntered } from '#/flows/keptForms';

type Named = { serviceName?: string; subGroupName?: string };

/** Whose customer has this phone number, as far as the number says. */
export function supplierOf<Supplier extends Named>(phone: string, suppliers: readonly Supplier[]) {
  const carrier = operators.phoneFormatNetwork(phone);
  return suppliers.find(({ serviceName, subGroupName }) => carrier && (subGroupName ?? serviceName)?.includes(carrier));
}

/**
 * Whom the customer has picked, or comes with. A phone number that was changed may belong to another carrier, so that what
 * was picked for one counts for no other.
 */
export function usePickedSupplier<Supplier>(phone: string | undefined, first?: Supplier) {
  const [picked, pick] = useEntered('supplier', { phone, supplier: first });
  return [
    picked.phone === phone ? picked.supplier : undefined,
    (supplier: Supplier) => pick({ phone, supplier }),
  ] as const;
}
