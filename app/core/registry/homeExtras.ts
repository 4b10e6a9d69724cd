import type { ComponentType } from 'react';

/**
 * What other features lay over the home: their floating buttons and pop-ups. Each decides by itself when it shows. A
 * feature adds one line: `() => import('#/features/wallets/ModalApplePay')`.
 */
export const homeExtras: readonly (() => Promise<{ default: ComponentType }>)[] = [
  () => import('#/features/campaigns/HomeCampaigns'),
];
