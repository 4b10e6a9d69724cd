import { type ComponentProps, useState } from 'react';
import { MissingTick } from '#/components/basics/TickMark';
import { useListed } from '#/components/hooks/useListed';
import { useUncovered } from '#/components/messages/uncovered';
import { t } from '#/core/translator';
import { Choice } from './Radio';

const consents = new Set<(isAsked: true) => void>();

/** The customer wants to go on: a consent that is still missing on this page turns red. */
export const askForConsent = () => {
  for (const ask of consents) ask(true);
};

type Props = Omit<ComponentProps<typeof Choice>, 'role'> & { role?: 'checkbox' };

/** Is ticked to agree to something. */
export function Consent({ checked, disabled, ...rest }: Props) {
  const [isAsked, setIsAsked] = useState(false);
  useListed(consents, setIsAsked);
  const isMissing = isAsked && !checked && !disabled;
  return (
    <MissingTick value={isMissing}>
      <Choice
        accessibilityHint={isMissing ? t('application.choose_this') : undefined}
        {...rest}
        {...{ checked, disabled }}
        ref={useUncovered()}
        role="checkbox"
      />
    </MissingTick>
  );
}
