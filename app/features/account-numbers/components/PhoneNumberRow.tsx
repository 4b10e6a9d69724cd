import { StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { FormRow } from '#/components/fields/FormRow';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { reasonIn } from '#/core/answers';
import { t } from '#/core/translator';
import type { useOffer } from '../usePhoneNumber';

/** The phone number that the bank has of the customer. Nobody agrees to a price that is not known: the form waits for it. */
export function PhoneNumberRow({ number: { offer, load } }: { number: ReturnType<typeof useOffer> }) {
  const phone = offer?.phone;
  if (!phone && !load.loading)
    return (
      <RetryNotice
        text={
          reasonIn(load.failure) ??
          t(load.failure ? 'fengshui.phone_not_loaded' : 'virtual_account.warning_account_num')
        }
        onRetry={load.retry}
      />
    );
  const lacksFee = !!phone && offer.fee === undefined && t('virtual_account.fee_not_loaded');
  const fault = !load.loading && lacksFee;
  return (
    <FormRow
      bottomline
      title={t('virtual_account.select_phone_virtual_account')}
      missing={lacksFee}
      error={fault}
      right={fault && <TextLink text={t('application.try_again')} onPress={load.retry} />}
    >
      {phone ? <Text style={styles.phone}>{phone}</Text> : <LoadingMark />}
    </FormRow>
  );
}

const styles = StyleSheet.create({ phone: { fontSize: 20, fontWeight: 'bold', letterSpacing: 1 } });
