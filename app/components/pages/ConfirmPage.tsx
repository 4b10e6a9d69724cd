import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Topbar } from './Topbar';

type Props = {
  title: string;
  subTitle: string;
  busy: boolean;
  onConfirm: () => void;
  button?: string;
  eVoucher?: ComponentProps<typeof EVoucherField>['voucher'];
  /** The facts of the payment. */
  children: ReactNode;
  /** Below the facts. */
  details?: ReactNode;
};

/** The page on which a prepared payment is confirmed. */
export const ConfirmPage = ({ title, subTitle, busy, button = t('application.title_confirm'), ...props }: Props) => (
  <View style={styles.page}>
    <Topbar title={title} subTitle={subTitle} />
    <ScrollView contentContainerStyle={styles.rows}>
      {props.children}
      {props.eVoucher && (
        <EVoucherField
          isConfirmed
          voucher={props.eVoucher}
          title={t('product.voucher')}
          placeHolder={t('evoucher.add_voucher')}
        />
      )}
      {props.details}
    </ScrollView>
    <ConfirmButton text={button} loading={busy} onPress={props.onConfirm} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
});
