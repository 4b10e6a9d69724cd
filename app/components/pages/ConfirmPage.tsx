import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { Page } from './Page';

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
  <Page title={title} subTitle={subTitle}>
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
  </Page>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
});
