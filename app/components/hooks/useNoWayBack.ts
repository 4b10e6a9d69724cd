import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { onBackKey } from '#/platform/backKey';

/**
 * Takes the phone's way back, the key and the swipe, while this screen is on top. Screens that open above it have their
 * own.
 */
export function useBackKey(goBack: () => void, isTaken = true) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !isTaken }), [isTaken]);
  const taken = useEffectEvent(goBack);
  useFocusEffect(useCallback(() => (isTaken ? onBackKey(() => taken()) : undefined), [isTaken]));
}

/** What lies behind this screen is over: neither the phone's key nor a swipe leads there. */
export const useNoWayBack = (holds = true) => useBackKey(() => {}, holds);
