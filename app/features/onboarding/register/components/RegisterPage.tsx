import { type ComponentProps, useEffect } from 'react';
import { FormPage } from '#/components/pages/FormPage';
import { TopbarSpacer } from '#/components/pages/Topbar';
import type { RegisterStepProps } from '../step';

/** For the top bar of somebody who has no home in the app yet. */
export const HOMELESS = { disableRightIcon: true, customRightWidget: <TopbarSpacer /> };

type Props = Omit<ComponentProps<typeof FormPage>, 'title' | 'header'> & Pick<RegisterStepProps, 'page'>;

/** One step of an opening, under the bar that all of them share. */
export function RegisterPage({ page: { hold, ...page }, busy, ...form }: Props) {
  useEffect(() => {
    hold(busy);
    return () => hold(false);
  }, [busy]);
  return <FormPage {...page} busy={busy} {...form} />;
}
