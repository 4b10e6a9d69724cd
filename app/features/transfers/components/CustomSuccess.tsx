import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { ShareableResult } from '#/components/results/ResultFrame';
import { Success, type SuccessProps } from '#/components/results/Success';
import type { MessengerParams } from '../params';
import { useMessengerNotice } from './useMessengerNotice';

type Props = Omit<SuccessProps, 'refScreen'> & {
  /** Takes the picture of the result that the screen's own actions share. */
  refScreen?: Ref<ShareableResult>;
  /** The screen's own actions, below what is shared. */
  actionButton?: ReactNode;
  transferTime?: string;
  coreSn?: string;
  zaloParams?: MessengerParams;
};

/** The result of a transaction whose screen brings its own actions. */
export function CustomSuccess({ refScreen, actionButton, transferTime, coreSn, zaloParams, ...props }: Props) {
  const shared = useRef<ShareableResult>(null);
  useImperativeHandle(refScreen, () => ({
    capture: (options) => shared.current?.capture(options) ?? Promise.reject(new Error('Nothing to capture')),
  }));
  const { start, notice } = useMessengerNotice(zaloParams, { coreSn, transferTime }, shared);
  return (
    <>
      <Success
        {...props}
        isUseScreenCapture
        refScreen={shared}
        showButton={false}
        below={actionButton}
        onOpen={() => {
          props.onOpen?.();
          void start();
        }}
      />
      {notice}
    </>
  );
}
