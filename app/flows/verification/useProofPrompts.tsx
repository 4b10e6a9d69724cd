import { useRef } from 'react';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { BottomSheetFaceAuthMethod } from './BottomSheetFaceAuthMethod';
import { PopupChangeAuthMethod, type PopupHandle } from './PopupChangeAuthMethod';

type Prepared = { isFaceNotRegistered?: boolean; invalidAuthMethod?: boolean };

/**
 * Tells a customer who cannot confirm a prepared transaction yet what is missing: an up-to-date identity, or a way of
 * confirming that does for this amount. The form draws `prompts` somewhere.
 */
export function useProofPrompts() {
  const identity = useRef<BottomSheetHandle>(null);
  const method = useRef<PopupHandle>(null);
  return {
    canConfirm: ({ isFaceNotRegistered, invalidAuthMethod }: Prepared) => {
      if (isFaceNotRegistered) identity.current?.show();
      else if (invalidAuthMethod) method.current?.show();
      return !isFaceNotRegistered && !invalidAuthMethod;
    },
    prompts: (
      <>
        <BottomSheetFaceAuthMethod ref={identity} />
        <PopupChangeAuthMethod ref={method} onBackdropPress />
      </>
    ),
  };
}
