import type { ReactNode } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { FormPage } from '#/components/pages/FormPage';
import { t } from '#/core/translator';
import type { useTopUpForm } from './useTopUpForm';

type Props = {
  form: ReturnType<typeof useTopUpForm>;
  title: string;
  onContinue: () => void;
  /** What is topped up, and for how much. */
  children: ReactNode;
};

/** The page of a top-up form, which begins with the account that pays. */
export const TopUpPage = ({ form, title, onContinue, children }: Props) => (
  <FormPage
    title={t('product.recharge')}
    subTitle={title}
    busy={form.preparing}
    loads={form.loads}
    onContinue={onContinue}
    onMissing={onContinue}
    over={form.prompts}
  >
    <SelectAccount data={form.accounts} accountSelected={form.account} changeFromAccount={form.pickAccountNo} />
    {children}
  </FormPage>
);
