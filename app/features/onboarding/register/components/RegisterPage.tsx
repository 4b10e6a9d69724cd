import { type ComponentProps, useEffect } from 'react';
import { FormPage } from '#/components/pages/FormPage';
import type { RegisterStepProps } from '../step';

type Props = Omit<ComponentProps<typeof FormPage>, 'title' | 'header'> & Pick<RegisterStepProps, 'page'>;

/** One step of an opening, under the bar that all of them share. */
export function RegisterPage({ page: { hold, ...page }, busy, ...form }: Props) {
  useEffect(() => {
    hold(busy);
    return () => hold(false);
  }, [busy]);
  return <FormPage {...page} busy={busy} {...form} />;
}
