/*
 * Shows the kinds of bills and sends each to the form that can take it, whether by a tap or by a
 * link's number. Both ways end in open, so the choice between the phone form, the newer form and
 * the older one is made in a single place.
 */
import { useEffect } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { SERVICES_TYPE } from '../codes';
import icons from '../icons';
import { CategoryList } from '../payment/CategoryList';
import type { BillPaymentCategory } from '../records';

const { POSTPAID_MOBILE, ELECTRIC, WATER, TELEVISION, INTERNET, HOME_PHONE, TICKET, INSURANCE_FINANCE, BP_TUITION } =
  SERVICES_TYPE;
/** Links by their number. */
const LINKED: Partial<Record<number, string>> = {
  16: POSTPAID_MOBILE,
  17: ELECTRIC,
  18: WATER,
  19: TELEVISION,
  20: INTERNET,
  21: HOME_PHONE,
  22: TICKET,
  23: INSURANCE_FINANCE,
  24: BP_TUITION,
};

/** Links to the older catalogue begin here. */
const FIRST_OLD = 21;

const open = ({ categoryCode, categoryName: title, oldService }: BillPaymentCategory) => {
  // Phones are looked at first, so they get their own form even when oldService is set.
  if (categoryCode === POSTPAID_MOBILE) return push('MobilePaymentInfoScreen', { title, categoryCode });
  push(oldService ? 'ElectricPayment' : 'BillPaymentInfoScreen', { title, categoryCode });
};

/** A link names a kind of bill; it opens once the bank has said that it offers it. */
function goOnWithLink(categories: readonly BillPaymentCategory[], index: number) {
  // A number outside 16 to 24 has no entry and finds no category, which leaves the customer at the
  // list.
  const linked = categories.find(({ categoryCode }) => categoryCode === LINKED[index]);
  // Link 20 goes by the bank's oldService, while link 22 sets it whatever the bank said. The copy
  // keeps the listed category as it was.
  if (linked) open({ ...linked, oldService: linked.oldService || index >= FIRST_OLD });
}

/** The kinds of bills that can be paid. */
export default function BillPaymentCategoriesScreen() {
  useEffect(() => EventTracker.log('billing_bill_service_selection_screenview'), []);
  return (
    <Page ground title={t('product.bill_payment')}>
      <CategoryList transType="BP" onLink={goOnWithLink}>
        {(category) => (
          <MenuItem
            text={category.categoryName}
            icon={icons.getServiceIcon(category.categoryCode)}
            onPress={() => open(category)}
          />
        )}
      </CategoryList>
    </Page>
  );
}
