import { type ComponentProps, useRef, useState } from 'react';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import type { TextInputHandle } from '#/components/fields/TextInput';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { isRefusal } from '#/core/api/outcomes';
import { REFUSED_CODE } from '#/core/api/refusals';
import type { Outcome } from '#/core/api/types';
import { SmsCode } from './SmsCode';

type Props = Required<Pick<ComponentProps<typeof SmsCode>, 'text' | 'resend'>> & {
  title: string;
  hideHome?: boolean;
  /** A button under the boxes, which leads to the ones that are still empty: a complete code goes out by itself. */
  button?: boolean;
  /**
   * Gets a complete code and when its typing began. The boxes are empty again when it has not led on; with the bank's
   * outcome the page knows whether another try is left.
   */
  onCode: (code: string, began: number) => Promise<Outcome<unknown> | undefined> | Promise<void>;
};

/** Where the customer types the eight digits of an SMS code. */
export function CodePage({ title, hideHome, button, onCode, resend, ...code }: Props) {
  const [busy, setBusy] = useState(false);
  const [isOver, setIsOver] = useState(false);
  const began = useRef(0);
  const boxes = useRef<{ reset: () => void; clear: () => void }>(null);
  const field = useRef<TextInputHandle>(null);
  const submit = async (code: string) => {
    setBusy(true);
    const outcome = await onCode(code, began.current);
    if (outcome && !outcome.ok && isRefusal(outcome.failure)) setIsOver(outcome.failure.status !== REFUSED_CODE);
    setBusy(false);
    boxes.current?.reset();
  };
  const another = async () => {
    const isSent = await resend();
    if (isSent) setIsOver(false);
    return isSent;
  };
  const keepField = (input: TextInputHandle | null) => {
    field.current = input;
  };
  const typed = () => {
    began.current ||= Date.now();
  };
  return (
    <Page title={title} disableRightIcon={hideHome} customRightWidget={hideHome && <TopbarSpacer />}>
      <SmsCode
        {...code}
        resend={another}
        isOver={isOver}
        ref={boxes}
        inputRef={keepField}
        onChange={typed}
        onComplete={submit}
      />
      {button && <ConfirmButton loading={busy} onPress={() => field.current?.focus()} />}
      {busy && <AnimatedLoadingOverlay />}
    </Page>
  );
}
