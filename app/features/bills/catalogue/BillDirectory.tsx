import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { useScreenView } from '#/analytics/useScreenView';
import type { IconName } from '#/components/basics/Icon';
import { MenuItem } from '#/components/lists/MenuItem';
import { Loaded } from '#/components/messages/Loaded';
import { Topbar } from '#/components/pages/Topbar';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { BillsRoutes } from '../routes';
import type { ServiceGroup } from '../types';
import { kindsOf } from './rules';
import { catalogueOperations } from './state';

const ELECTRICITY = 1;

function open(place: number, { groupType, serviceList }: ServiceGroup) {
  const { route, service: title, serviceTypeCode } = common.getServicePayment(place);
  if (!route) return;
  const selectedService = place === ELECTRICITY ? serviceList[0] : undefined;
  push(route, { title, groupType, serviceList, serviceTypeCode, selectedService });
}

/** The kinds of bills, as the older catalogue lists them. */
export default function BillDirectory({ route }: ScreenProps<BillsRoutes['BillPaymentScreen']>) {
  useScreenView(
    'BILLING_SCREENVIEW_BILL_SERVICE_SELECTION',
    'bill_service_selection',
    route.params?.previousScreenName,
  );
  useEffect(() => EventTracker.log('billing_bill_service_selection'), []);
  const groups = useLoad(catalogueOperations.groups);
  return (
    <View style={styles.page}>
      <Topbar title={t('product.bill_payment')} />
      <ScrollView contentContainerStyle={styles.rows}>
        <Loaded from={groups} failed={t('product.categories_failed')}>
          {(found) =>
            kindsOf(found).map((kind, place) => {
              const { service, icon } = common.getServicePayment(place);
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
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  rows: { paddingHorizontal: scaled(16) },
});
