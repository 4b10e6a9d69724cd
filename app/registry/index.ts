import type { ResourceHttpEntry } from '#/core/api/requestTable';
import { type House, house, lookup } from '#/core/house';
import { requests } from './requests';
import { routes } from './routes';
import { listeners, slices } from './slices';
import { texts } from './texts';
import * as wallet from './wallet';

Object.assign(house, {
  requestOf: lookup<ResourceHttpEntry>(requests),
  routeOf: lookup(routes),
  slices,
  listeners,
  textOf: lookup(texts),
  wallet,
  signIn: {
    byPin: () => import('#/features/auth/screens/AuthByPin'),
    byPassword: () => import('#/features/auth/screens/AuthScreen'),
  },
  homeExtras: [() => import('#/features/campaigns/HomeCampaigns'), () => import('#/features/wallets/HomeOffer')],
  readPaymentCode: async (text) => {
    const { accountCode } = await import('#/features/qr/qrPay');
    return accountCode(text);
  },
} satisfies House);
