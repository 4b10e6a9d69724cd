import type { Routes } from '#/core/routes';
import type { Challenge, TransferConfirm } from '#/features/transfers/records';
import type { GiftOrder, GreetingCard, LuckyMoneyHistoryRecord } from './gifts/card';

export type LuckyMoneyResultParams = TransferConfirm & {
  content: string;
  cardSelected: GreetingCard;
  egcCode?: string;
};

export type CampaignsRoutes = {
  LuckyMoney2024: undefined;
  /** Whom the gift goes to, where that is known. */
  SendLuckyMoney2024: { bAccNo?: string; bAccName?: string } | undefined;
  PreviewCardLuckyMoney: GiftOrder;
  LuckyMoneyConfirm: GiftOrder;
  LuckyMoney2024VerifyTransfer: GiftOrder & { challenge: Challenge };
  SendLuckyMoney2024Success: LuckyMoneyResultParams;
  /** The bank's reason. */
  SendLuckyMoney2024Fail: { message?: string } | undefined;
  LuckyMoneyHistory2024: undefined;
  LuckyMoneyHistoryDetail: { historyDetail: LuckyMoneyHistoryRecord; fromScreen: 'HistoryReceived' | 'HistorySent' };
  LuckyMoneyNotifyDetail: { notificationId?: string };
  EventLuckyMoney2024: undefined;
  RegulationsLuckyMoney2024: undefined;

  LuckyMoneyMenu: undefined;
  LuckyMoneyHistory: undefined;
  CreateLuckyMoney: undefined;
  LuckyMoneyQR: undefined;

  IntroduceGameScreen: undefined;
  PlayGameScreen: undefined;
  CollectedWordsScreen: undefined;
  MegaGameWebview: { urlRequest: string };
};

export const campaignsRoutes: Routes<CampaignsRoutes> = {
  LuckyMoney2024: { load: () => import('./gifts/screens/LuckyMoney2024') },
  SendLuckyMoney2024: { load: () => import('./gifts/screens/SendLuckyMoney2024') },
  PreviewCardLuckyMoney: { load: () => import('./gifts/screens/PreviewCardLuckyMoney') },
  LuckyMoneyConfirm: { load: () => import('./gifts/screens/LuckyMoneyConfirm') },
  LuckyMoney2024VerifyTransfer: { load: () => import('./gifts/screens/LuckyMoney2024VerifyTransfer') },
  SendLuckyMoney2024Success: { load: () => import('./gifts/screens/SendLuckyMoney2024Success') },
  SendLuckyMoney2024Fail: { load: () => import('./gifts/screens/SendLuckyMoney2024Fail') },
  LuckyMoneyHistory2024: { load: () => import('./gifts/screens/LuckyMoneyHistory2024') },
  LuckyMoneyHistoryDetail: { load: () => import('./gifts/screens/LuckyMoneyHistoryDetail') },
  LuckyMoneyNotifyDetail: { load: () => import('./gifts/screens/LuckyMoneyNotifyDetail') },
  EventLuckyMoney2024: { load: () => import('./gifts/screens/EventLuckyMoney2024') },
  RegulationsLuckyMoney2024: { load: () => import('./gifts/screens/RegulationsLuckyMoney2024') },

  LuckyMoneyMenu: { load: () => import('./classic/screens/LuckyMoneyMenu') },
  LuckyMoneyHistory: { load: () => import('./classic/screens/LuckyMoneyHistory') },
  CreateLuckyMoney: { load: () => import('./classic/screens/CreateLuckyMoney') },
  LuckyMoneyQR: { load: () => import('./classic/screens/LuckyMoneyQR') },

  IntroduceGameScreen: { load: () => import('./game/screens/IntroduceGameScreen') },
  PlayGameScreen: { load: () => import('./game/screens/PlayGameScreen') },
  CollectedWordsScreen: { load: () => import('./game/screens/CollectedWordsScreen') },
  MegaGameWebview: { load: () => import('./mega/screens/MegaGameWebview') },
};
