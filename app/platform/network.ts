import NetInfo from '@react-native-community/netinfo';

/** The library would ask a stranger's server every minute whether the phone reaches it. */
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Unknown counts as online: the request itself will tell. */
export const isOnline = (): Promise<boolean> =>
  NetInfo.fetch().then(
    ({ isConnected }) => isConnected !== false,
    () => true,
  );

/** Empty where the phone does not tell it. */
export const ipAddress = async (): Promise<string> => {
  const { details } = await NetInfo.fetch();
  return details && 'ipAddress' in details ? String(details.ipAddress ?? '') : '';
};

/** Whose network the phone is in; empty where the phone does not tell it. */
export const carrier = async (): Promise<string> => {
  const { details } = await NetInfo.fetch();
  return details && 'carrier' in details ? String(details.carrier ?? '') : '';
};
