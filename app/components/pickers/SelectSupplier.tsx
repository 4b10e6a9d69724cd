import { t } from '#/core/translator';
import { PickField } from './PickField';

type Supplier = {
  serviceId?: string | number;
  serviceCode?: string | number;
  serviceName?: string;
  subGroupName?: string;
};

type Props<Service> = {
  data?: readonly Service[];
  /** Told the code of the picked supplier, after `onSupplierSelected` was told the supplier itself. */
  onSelectItemService?: (code: string | number | undefined) => void;
  onSupplierSelected?: (service: Service) => void;
  /** A bill's supplier is known by the name of its group: that of the service may be the bank's own code. */
  byGroup?: boolean;
  /** Whom the form goes to now. */
  serviceNameFill?: string;
  label?: string;
  /** What the customer is asked to choose. */
  prompt?: string;
  isEnable?: boolean;
  /** The form can't go on without it. */
  missing?: boolean;
};

/** Whom a bill or a top-up is paid to. */
export const SelectSupplier = <Service extends Supplier>({
  isEnable = true,
  byGroup,
  prompt = t('product.title_select_supplier'),
  ...props
}: Props<Service>) => {
  const nameOf = ({ serviceName, subGroupName }: Supplier) => (!byGroup && serviceName) || subGroupName || '';
  return (
    <PickField
      title={props.label ?? t('product.title_supplier')}
      titleModal={prompt}
      prompt={prompt}
      chosen={props.serviceNameFill}
      data={props.data?.filter(nameOf)}
      labelOf={nameOf}
      searchBy={nameOf}
      isChosen={(service) => nameOf(service) === props.serviceNameFill}
      disabled={!isEnable}
      missing={props.missing}
      icon={isEnable ? undefined : null}
      maxHeight={400}
      onPick={(service) => {
        props.onSupplierSelected?.(service);
        props.onSelectItemService?.(service.serviceId ?? service.serviceCode);
      }}
    />
  );
};
