import { useRef } from 'react';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { lackOf } from '#/core/api/outcomes';
import { BottomSheetFaceAuthMethod } from './BottomSheetFaceAuthMethod';
import { PopupChangeAuthMethod, type PopupHandle } from './PopupChangeAuthMethod';

type Prepared = { isFaceNotRegistered?: boolean; invalidAuthMethod?: boolean };

/** Tells a customer who cannot confirm a prepared transaction yet what is missing. The form draws `prompts` somewhere. */
export function useProofPrompts() {
  const identity = useRef<BottomSheetHandle>(null);
  const method = useRef<PopupHandle>(null);
  return {
    canConfirm: (prepared: Prepared) => {
      const lack = lackOf(prepared);
      if (lack) (lack === 'identity' ? identity : method).current?.show();
      return !lack;
    },
    prompts: (
      <>
        <BottomSheetFaceAuthMethod ref={identity} />
        <PopupChangeAuthMethod ref={method} onBackdropPress />
      </>
    ),
  };
}
