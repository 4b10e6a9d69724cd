import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { bankNow } from '#/core/utils/bankNow';

let latest = { screen: '', at: new Date(0) };

/** When a result was first shown. It stays while the customer reads, also when a lock has the screen drawn again. */
export function useOpenedAt() {
  const { key } = useRoute();
  const [at] = useState(() => {
    if (latest.screen !== key) latest = { screen: key, at: bankNow() };
    return latest.at;
  });
  return at;
}
