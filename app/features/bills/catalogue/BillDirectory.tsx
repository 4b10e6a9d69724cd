/*
 * Shows the bank's groups as a menu of bill kinds and opens the payment form of the one that is
 * tapped. The groups pass through kindsOf, which puts them in a fixed order, and from then on a
 * kind is known by its index: the same number finds its text and icon, picks its form and is what
 * a link carries. Taps and links both end in open.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { useScreenView } from '#/analytics/useScreenView';
import type { IconName } from '#/components/basics/Icon';
import { MenuItem } from '#/components/lists/MenuItem';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import type { CatalogueFormParams } from '../params';
import { PendingLink } from '../payment/PendingLink';
import type { ServiceGroup } from '../records';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';
import { openKind } from './openKind';
import { kindsOf } from './rules';
import { useGroups } from './state';

/**
 * Indexes into the result of kindsOf, so they hold only as long as that order and the table behind
 * getServicePayment agree.
 */
const PHONE = 0;
const ELECTRICITY = 1;

/**
 * Phone bills keep the route of their own kind; other places go to ElectricPayment. Electricity
 * starts with its first service chosen, and since more is spread last, a caller can still replace
 * that choice.
 */
const open = (place: number, kind: ServiceGroup, more?: CatalogueFormParams) =>
  openKind(
    place,
    kind,
    { ...(place === ELECTRICITY && { selectedService: kind.serviceList[0] }), ...more },
    place === PHONE ? undefined : 'ElectricPayment',
  );

/** The kinds of bills, as the older catalogue lists them. */
export default function BillDirectory({ route }: ScreenProps<BillsRoutes['BillPaymentScreen']>) {
  useScreenView(
    'BILLING_SCREENVIEW_BILL_SERVICE_SELECTION',
    'bill_service_selection',
    route.params?.previousScreenName,
  );
  useEffect(() => {
    EventTracker.log('billing_bill_service_selection');
    dispatch(productOperations.getBillAlias({}));
  }, []);
  const groups = useGroups();
  // Keeps the state of the load and swaps only its data, which stays undefined until the groups
  // are there.
  const kinds = { ...groups, data: groups.data && kindsOf(groups.data) };
  /** A link names a kind of bill by its place. */
  const goOnWithLink = (place: number) => {
    // A place beyond the list, say 12 among nine kinds, finds nothing and the link is dropped.
    const kind = kinds.data?.[place];
    if (kind) open(place, kind, { previousScreenName: 'bill_service_selection' });
  };
  return (
    <Page ground title={t('product.bill_payment')}>
      <ScrollView>
        {kinds.data && <PendingLink goOn={goOnWithLink} />}
        <Loaded
          from={kinds}
          failed={t('product.categories_failed')}
          empty={<EmptyState text={t('product.no_categories')} />}
        >
          {(found) =>
            found.map((kind, place) => {
              const { service, icon } = common.getServicePayment(place);
              // Returning null instead of filtering beforehand keeps the places of the later kinds
              // unchanged.
              if (!service) return null;
              return (
                <MenuItem
                  key={service}
                  text={service}
                  icon={icon as IconName}
                  iconSize={26}
                  onPress={() => open(place, kind)}
                />
              );
            })
          }
        </Loaded>
      </ScrollView>
    </Page>
  );
}
