import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { onBackKey } from '#/platform/backKey';

/** What lies behind this screen is over: neither the phone's key nor a swipe leads there. Screens above it keep theirs. */
export function useNoWayBack(holds = true) {
  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ gestureEnabled: !holds }), [holds]);
  useFocusEffect(useCallback(() => (holds ? onBackKey(() => {}) : undefined), [holds]));
}
