import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { callHotline } from '#/core/hotline';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ResultFrame, ResultMessage, ResultRow } from './ResultFrame';

export type UnderWayParams = {
  /** Its first sentence is the headline. */
  title?: string;
  /** The bank's own words. */
  message?: string;
  /** What the customer has asked for. */
  facts?: readonly { label: string; value?: string | null }[];
  /** Where the customer sees what has become of it. */
  lookAt?: { text: string; open: () => void };
  /** Too urgent to wait: a lost card, a password in strange hands. */
  hotline?: boolean;
};

/**
 * For what the bank has taken on, or has not answered: it may still happen, or may have happened. Nothing here promises
 * anything or begins the same thing anew.
 */
export default function UnderWay({ route }: ScreenProps<UnderWayParams>) {
  const { title = t('application.mess_timeout'), message, facts = [], lookAt, hotline } = route.params;
  const look = () => {
    pop();
    lookAt?.open();
  };
  const call = { icon: 'icon-hotline', text: t('card_debit.call_support'), onPress: () => callHotline() } as const;
  return (
    <ResultFrame
      picture="timer"
      title={title}
      actions={hotline ? [call] : []}
      footer={<ConfirmButton text={lookAt?.text ?? t('action.action_close')} onPress={look} />}
    >
      {!!message && <ResultMessage>{message}</ResultMessage>}
      {facts.map((fact, index) => (
        <ResultRow key={index} {...fact} />
      ))}
    </ResultFrame>
  );
}
