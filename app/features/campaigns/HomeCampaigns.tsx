/*
 * Puts a tile on the home for each advertised campaign that runs, and tells about one of them in a
 * pop-up. The campaigns of the day feed both: the tiles are filtered from `ADVERTS` while
 * rendering, and `nextAdvert` searches the same list for a pop-up that is due. It notes the
 * showing in the phone's storage before the component puts the advert into its state. The search
 * starts only while the home is in focus, unlocked and free of the guide.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { OfferTile } from '#/components/basics/FloatingPicture';
import { PicturePopup } from '#/components/messages/PicturePopup';
import { useCampaignsOfToday } from '#/core/application/useCampaignsOfToday';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { bankNow } from '#/core/utils/bankNow';
import { type ImageName, Images } from '#/themes/images';
import { type Campaign, frameOf, isOn, LUCKY_MONEY, MEGA_GAME, runningOf } from './switches';

type Advert = {
  campaign: string;
  /** What its button on the home opens. */
  enter: () => unknown;
  /** The day of the month on which it was last shown on this phone. */
  shown: () => Promise<string | null>;
  show: (day: string) => Promise<void>;
  title: TextKey;
  about: TextKey;
  picture: ImageName;
  button: TextKey;
  open: () => unknown;
};

async function openMegaGame() {
  // Someone who has played goes straight to the game, anyone else to 'mega-game-web/intro'. The
  // configured address is joined without a separator, so it must end in a slash itself.
  const page = (await storeService.getPlayMegaGame()) ? '' : 'intro';
  push('MegaGameWebview', { urlRequest: `${Config.URL_MEGA_GAME}mega-game-web/${page}` });
}

/**
 * The order counts twice: tiles appear in it, and the earlier entry gets its pop-up first when
 * both are due.
 */
const ADVERTS: Advert[] = [
  {
    campaign: LUCKY_MONEY,
    enter: () => push('LuckyMoney2024'),
    shown: storeService.getFirstShowADSLucyMoney,
    show: storeService.setFirstShowADSLucyMoney,
    title: 'lucky_money_2024.lucky_money',
    about: 'lucky_money_2024.popup_about',
    picture: 'icEventLuckyMoney2024',
    button: 'lucky_money_2024.send_lucky_now',
    open: () => push('SendLuckyMoney2024'),
  },
  {
    campaign: MEGA_GAME,
    enter: openMegaGame,
    shown: storeService.getFistShowMegaGame,
    show: storeService.setFistShowMegaGame,
    title: 'game.mega',
    about: 'game.mega_about',
    picture: 'megaGame',
    button: 'game.play_now',
    open: () => {
      // Only the pop-up's button logs this event; the tile calls `openMegaGame` directly.
      AppsflyerTracker.logGestureEvent('MEGAGAME_HOME_TAP_BUTTON_POPUP');
      return openMegaGame();
    },
  },
];

const today = () => `${bankNow().getDate()}/1`;

/** The first advertisement that has not been shown today. */
async function nextAdvert(campaigns: readonly Campaign[]) {
  for (const advert of ADVERTS) {
    const campaign = runningOf(campaigns, advert.campaign);
    // The stored day is compared last, so storage is not read for a campaign that is not running
    // or has no pop-up switched on.
    if (!campaign || !isOn(frameOf([campaign], 'POPUP')) || (await advert.shown()) === today()) continue;
    // Noted before it is shown. If storing fails, the promise rejects, `tell` swallows that, and
    // no pop-up appears.
    await advert.show(today());
    return advert;
  }
}

/** What the home shows of the campaigns that run: a button for each, and once a day a word about it. */
export default function HomeCampaigns() {
  const campaigns = useCampaignsOfToday();
  const isLocked = useSelector(({ application }) => application.isTimeout);
  const isGuided = useSelector(({ application }) => application.showTooltip);
  const isFocused = useIsFocused();
  const [advert, setAdvert] = useState<Advert>();
  const mayTell = isFocused && !isLocked && !isGuided;
  // An effect event sees the latest `campaigns` and `advert` without making `advert` a dependency.
  // Otherwise closing a pop-up would run the effect again and bring up the next one at once.
  const tell = useEffectEvent(() => {
    if (campaigns && !advert) nextAdvert(campaigns).then(setAdvert, () => {});
  });
  // One for each visit: the next one does not come when this one is closed.
  useEffect(() => {
    if (mayTell) tell();
  }, [mayTell, campaigns]);

  const close = () => setAdvert(undefined);
  return (
    <>
      {ADVERTS.filter(({ campaign }) => runningOf(campaigns, campaign)).map(({ campaign, title, picture, enter }) => (
        <OfferTile key={campaign} picture={picture} label={t(title)} onPress={enter} />
      ))}
      {advert && (
        <PicturePopup
          show={isFocused}
          title={t(advert.title)}
          picture={Images[advert.picture]}
          text={t(advert.about)}
          detail={t(advert.button)}
          close={t('action.action_close')}
          onRequestClose={close}
          onRequestDetail={() => {
            // Cleared before leaving, so the pop-up is not there again when the customer comes
            // back to the home.
            close();
            void advert.open();
          }}
        />
      )}
    </>
  );
}
