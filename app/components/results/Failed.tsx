import type { ReactNode } from 'react';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { popToPop, type RouteName, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type FailureFacts, tracking } from '#/core/tracking';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ResultFrame, ResultMessage } from './ResultFrame';

export type FailedParams = FailureFacts & {
  title?: string | null;
  message?: string | null;
  /** Opened by the button in place of this screen; without it the button leads to the first screen. */
  redoTransaction?: RouteName;
  /** Runs once, when the customer leaves the screen in any way. */
  onSwitchTransaction?: () => void;
  subView?: () => ReactNode;
};

/** Where a refused transaction ends. */
export default function Failed({ route }: ScreenProps<FailedParams | undefined>) {
  const facts = route.params ?? {};
  const { title, message, redoTransaction: redo, onSwitchTransaction, subView } = facts;
  const open = () => {
    tracking.failureShown?.(facts);
    // The same words over the page that holds them would only cover it.
    if (message) Utils.toast('');
  };
  useVisit(route.key, open, onSwitchTransaction);
  const again = () => {
    if (redo) replace(...([redo] as Parameters<typeof replace>));
    else popToPop();
  };
  return (
    <ResultFrame
      picture="failed"
      title={title || t('fail.failed_exchange')}
      footer={<ConfirmButton text={t('fail.other')} onPress={again} />}
    >
      <ResultMessage>{message || t('application.message_error')}</ResultMessage>
      {subView?.()}
    </ResultFrame>
  );
}
