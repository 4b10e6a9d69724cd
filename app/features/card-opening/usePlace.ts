import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { push } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { useEntered } from '#/flows/keptForms';
import { type FlowName, flowOf } from './flows';
import type { DeliveryAddress } from './records';
import { openCardOperations } from './state/opencard';
import { preApproveOperations } from './state/preApprove';

/** Between a form and the screen on which its place is picked. */
export const PLACES = {
  opencard: {
    chosen: () => getState().opencard.selectedAddress,
    choose: openCardOperations.setSelectedAddress,
  },
  preApprove: {
    chosen: () => getState().preApprove.selectedAddress,
    choose: preApproveOperations.setSelectedAddress,
  },
};

/** Where the card of this form goes. The form of another card that is opened above picks a place of its own. */
export function usePlace(flow: FlowName) {
  const { chosen, choose } = PLACES[flow === 'preApproved' ? 'preApprove' : 'opencard'];
  const { places } = flowOf(flow);
  const [place, setPlace] = useEntered<DeliveryAddress | null>('place', null);
  const take = useEffectEvent(() => {
    const picked = chosen();
    if (!picked) return;
    setPlace(picked);
    dispatch(choose(null));
  });
  useFocusEffect(useCallback(() => take(), []));
  const pick = () => {
    dispatch(choose(place));
    if (places) push(places);
  };
  return [place, pick] as const;
}
