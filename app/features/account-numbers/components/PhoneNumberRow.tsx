import { StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { t } from '#/core/translator';
import type { usePhoneNumber } from '../usePhoneNumber';

/** The phone number that the bank has of the customer. */
export function PhoneNumberRow({ number }: { number: ReturnType<typeof usePhoneNumber> }) {
  const { offer, failed, load } = number;
  if (failed) return <RetryNotice text={t('fengshui.phone_not_loaded')} onRetry={load} />;
  return (
    <FormRow bottomline title={t('virtual_account.select_phone_virtual_account')}>
      {offer ? <Text style={styles.phone}>{offer.phone}</Text> : <LoadingMark />}
    </FormRow>
  );
}

const styles = StyleSheet.create({ phone: { fontSize: 20, fontWeight: 'bold', letterSpacing: 1 } });
