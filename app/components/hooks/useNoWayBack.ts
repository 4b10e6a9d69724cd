import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { onBackKey } from '#/platform/backKey';

/** Takes the phone's back key while this screen is on top. Screens that open above it have their own way back. */
export function useBackKey(goBack: () => void, isTaken = true) {
  const taken = useEffectEvent(goBack);
  useFocusEffect(useCallback(() => (isTaken ? onBackKey(() => taken()) : undefined), [isTaken]));
}

/** What lies behind this screen is over: neither the phone's key nor a swipe leads there. */
export function useNoWayBack(holds = true) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !holds }), [holds]);
  useBackKey(() => {}, holds);
}
