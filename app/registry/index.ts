import { furnish } from '#/core/house';
import { requests } from './requests';
import { routes } from './routes';
import { slices } from './slices';
import { textOf } from './texts';
import * as wallet from './wallet';

furnish({
  requests,
  routes,
  slices,
  textOf,
  wallet,
  signIn: {
    byPin: () => import('#/features/auth/screens/AuthByPin'),
    byPassword: () => import('#/features/auth/screens/AuthScreen'),
  },
  homeExtras: [() => import('#/features/campaigns/HomeCampaigns'), () => import('#/features/wallets/HomeOffer')],
  readPaymentCode: async (text) => {
    const { QRPay } = await import('#/features/qr/qrPay');
    return new QRPay(text);
  },
});
