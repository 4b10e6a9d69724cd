import type { ComponentProps } from 'react';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { type Again, useNewCode } from './useNewCode';
import { Verify } from './Verify';

type Props<Challenge> = Omit<ComponentProps<typeof Verify>, 'data' | 'loading' | 'resend' | 'onComplete'> &
  Pick<ComponentProps<typeof Page>, 'title' | 'subTitle' | 'isBottomSubLayout'> & {
    /** What the bank has asked for. */
    challenge: Challenge;
    again: Again<Challenge>;
    /** The proof is with the bank. */
    busy: boolean;
    /** The proof belongs to the challenge that comes with it: a new code may have brought a new one. */
    onProof: (challenge: Challenge, proof?: string) => unknown;
  };

/** Where the customer answers what the bank has asked for, with another code for whoever has got none. */
export function ChallengePage<Challenge extends object | null | undefined>({
  title = t('application.verify'),
  subTitle,
  isBottomSubLayout,
  challenge: first,
  again,
  busy,
  onProof,
  ...input
}: Props<Challenge>) {
  const [challenge, resend] = useNewCode(first, again);
  return (
    <Page title={title} subTitle={subTitle} isBottomSubLayout={isBottomSubLayout}>
      <Verify
        {...input}
        data={challenge}
        loading={busy}
        resend={resend}
        onComplete={(proof) => void onProof(challenge, proof)}
      />
    </Page>
  );
}
