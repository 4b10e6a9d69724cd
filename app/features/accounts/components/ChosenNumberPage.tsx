import type { ReactNode } from 'react';
import { Loader } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';

type Props = {
  subTitle: string;
  waiting: boolean;
  disabled?: boolean;
  onContinue: () => void;
  /** Where the home button leads whoever has no home here yet. */
  onHome?: () => void;
  children: ReactNode;
};

/** A step on the way to an account with a chosen number. */
export const ChosenNumberPage = ({ subTitle, waiting, disabled, onContinue, onHome, children }: Props) => (
  <Page title={t('chosen_number.title')} subTitle={subTitle} onRightPress={onHome}>
    {children}
    <ConfirmButton text={onHome && t('signup.continue')} disabled={disabled} onPress={onContinue} />
    <Loader modalVisible={waiting} />
  </Page>
);
