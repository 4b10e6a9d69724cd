import { Config } from '#/core/config';

export type MessengerCallback = { address: string; zaloTransactionId: string };

/** Where a receipt may go back to: only to the messenger itself, whatever the link says. Nothing for any other address. */
export function messengerCallback(
  encoded: string | undefined,
  places: readonly string[] = Config.messengerHosts,
): MessengerCallback | undefined {
  try {
    // Handed on as it was read here: a phone may read the link's own spelling as another host.
    const { href: address, protocol, hostname, searchParams } = new URL(decodeURIComponent(encoded ?? ''));
    const isWeb = protocol === 'https:';
    const known = places.some((place) =>
      place.endsWith(':') ? protocol === place : isWeb && (hostname === place || hostname.endsWith(`.${place}`)),
    );
    return known ? { address, zaloTransactionId: searchParams.get('zaloTransactionId') ?? '' } : undefined;
  } catch {
    return undefined;
  }
}
