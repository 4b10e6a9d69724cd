import { usePendingLink } from '#/core/deepLinks/usePendingLink';

/** Goes on with the link that led to a list, by the number that it names. Drawn once there is something to choose from. */
export function PendingLink({ goOn }: { goOn: (index: number) => void }) {
  usePendingLink(({ INDEX }) => goOn(INDEX));
  return null;
}
