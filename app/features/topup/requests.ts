import { requests } from '#/core/api/requestTable';

export const topupRequests = requests({
  vetcCheckbill: { uri: 'topup/vetcCheckbill' },
  vetcComplete: { uri: 'topup/vetcComplete', isNested: true },
  vetcDelete: { uri: 'topup/vetcDelete' },
  vetcHistory: { uri: 'topup/vetcHistory' },
  vetcInit: { uri: 'topup/vetcInit' },
  vetcPrepare: { uri: 'topup/vetcPrepare' },
  vetcQuery: { uri: 'topup/vetcQuery' },
  vetcSendOTPOnly: { uri: 'topup/vetcSendOTPOnly' },
});
