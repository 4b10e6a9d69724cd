import { ScrollView } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InfoRows } from '#/components/lists/InfoRows';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Numbered, namedAccounts } from './Numbered';

type Props = {
  accounts: readonly string[];
  phones: readonly string[];
  facts: readonly { label: string; content?: string }[];
  busy: boolean;
  onConfirm: () => void;
};

/** A change of SMS banking before the customer proves it. */
export const ConfirmSms = ({ accounts, phones, facts, busy, onConfirm }: Props) => (
  <Page title={t('transfer.title_confirm')}>
    <ScrollView>
      <Numbered
        title={t('sms_service.acct_registration')}
        label={t('sms_service.acct')}
        values={namedAccounts(accounts)}
      />
      <Numbered title={t('sms_service.phone_registration')} label={t('sms_service.phone_number')} values={phones} />
      <InfoRows infos={facts} />
    </ScrollView>
    <ConfirmButton text={t('application.title_confirm')} loading={busy} onPress={onConfirm} />
  </Page>
);
