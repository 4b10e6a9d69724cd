import type { ReactNode } from 'react';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { callHotline } from '#/core/hotline';
import { popToPop } from '#/core/navigation';
import { t } from '#/core/translator';
import { ResultFrame, ResultMessage } from './ResultFrame';

type Props = {
  title?: string;
  message?: string;
  /** More to say, below the message. */
  children?: ReactNode;
  /** Offers the hotline and another try. */
  showButton?: boolean;
  onRetryAction?: () => void;
  textButton?: string;
  onEndSubmit?: () => void;
  /** The button leads to the first screen once `onEndSubmit` has run. */
  isEndComplete?: boolean;
  disableLeftIcon?: boolean;
  onRightPress?: () => void;
};

/** How a refused transaction ends, on a screen of the owner's. */
export const FailedView = ({ title, message, showButton = true, disableLeftIcon = true, ...props }: Props) => (
  <ResultFrame
    picture="failed"
    title={title || t('fail.failed_exchange')}
    disableLeftIcon={disableLeftIcon}
    onRightPress={props.onRightPress}
    actions={
      showButton
        ? [
            { icon: 'icon-hotline', text: t('action.action_call_center'), onPress: () => callHotline() },
            { icon: 'icon-ttr-exchange', text: t('action.action_retry'), onPress: props.onRetryAction },
          ]
        : []
    }
    footer={
      <ConfirmButton
        text={props.textButton || t('action.action_end_transaction')}
        onPress={() => {
          props.onEndSubmit?.();
          if (props.isEndComplete) popToPop();
        }}
      />
    }
  >
    {!!message && <ResultMessage>{message}</ResultMessage>}
    {props.children}
  </ResultFrame>
);
