import type { Body } from '#/core/api/types';
import type { TextKey } from '#/core/translator';
import { Colors } from '#/themes/colors';

const OUTDATED = ['NOT_COLLECTED', 'FAILED', 'FAILED_REDO'];

export type IdentityBadge = {
  color: string;
  picture: 'icnVerify2345' | 'icnStatus2345';
  text: TextKey;
  /** What the customer has to see to. */
  due?: 'update' | 'expiry';
};

const badge = (color: string, text: TextKey, more: Partial<IdentityBadge> = {}): IdentityBadge => ({
  color,
  picture: 'icnStatus2345',
  text,
  ...more,
});
const DUE = badge(Colors.errorInput, 'update_info_2345.title_require_update_2345', { due: 'update' });

/** Whether the identity papers that the bank holds have to be brought up to date. */
export const needsIdentityUpdate = ({ onboardingCollectionStatus: status, certExpirationDays }: Body) =>
  OUTDATED.includes(String(status)) || (status === 'COLLECTED' && Number(certExpirationDays ?? 0) < 0);

/** How the bank stands to the customer's face and identity card. */
export function identityBadgeOf(person: Body): IdentityBadge {
  const { onboardingCollectionStatus: status, certExpirationDays } = person;
  if (!status || needsIdentityUpdate(person)) return DUE;
  if (status !== 'COLLECTED') return badge(Colors.amber, 'update_info_2345.title_processing_2345');
  // 0 is the last day; an empty text is none.
  if (String(certExpirationDays ?? '') === '')
    return badge(Colors.collected, 'update_info_2345.title_collected', { picture: 'icnVerify2345' });
  return badge(Colors.amber, 'update_info_2345.status_CCCD_expire', { due: 'expiry' });
}
