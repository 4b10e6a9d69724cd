import { FieldInput } from '#/components/fields/FieldInput';
import { t } from '#/core/translator';
import { bareCode } from '#/core/utils/bare';
import { ContainerRadio } from './ContainerRadio';
import { FieldError, Section } from './Section';

export type Referrer = { isGiven: boolean; isStaff: boolean; staffCode: string; identity: string };
export const NOBODY: Referrer = { isGiven: false, isStaff: true, staffCode: '', identity: '' };

type ReferrerProps = { value: Referrer; onChange: (referrer: Referrer) => void };

/** Who has recommended the service, by staff code or identity number. */
export const ReferrerView = ({ value, onChange }: ReferrerProps) => (
  <ContainerRadio
    title={t('ttr.referrer_info')}
    subTitle={t('ttr.referrer_info_sub')}
    data={[
      { title: t('ttr.referrer_is_cbnv'), isStaff: true },
      { title: t('ttr.referrer_is_customer'), isStaff: false },
    ]}
    canClear
    onItemSelected={(option) => onChange({ ...value, isGiven: !!option, isStaff: option?.isStaff ?? true })}
  >
    {({ isStaff }) =>
      isStaff ? (
        <FieldInput
          title={t('employee.saleCode')}
          placeholder={t('employee.enterSaleCode')}
          value={value.staffCode}
          maxLength={15}
          read={bareCode}
          keyboardType="number-pad"
          onChange={(staffCode) => onChange({ ...value, staffCode })}
        />
      ) : (
        <FieldInput
          title={t('ttr.enter_cmnd_cccd')}
          value={value.identity}
          maxLength={15}
          read={bareCode}
          onChange={(identity) => onChange({ ...value, identity })}
        />
      )
    }
  </ContainerRadio>
);

type EmailProps = { title: string; value: string; error?: string; onChange: (email: string) => void };

/** Where the bank writes to about a file. */
export const EmailView = ({ title, value, error, onChange }: EmailProps) => (
  <Section title={title}>
    <FieldInput
      accessibilityLabel={title}
      value={value}
      maxLength={100}
      keyboardType="email-address"
      autoCapitalize="none"
      onChange={onChange}
    >
      <FieldError>{error}</FieldError>
    </FieldInput>
  </Section>
);
