import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loader } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { rsaEncryptService } from '#/core/crypto';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { watchAppState } from '#/platform/appState';
import { sharePicture } from '#/platform/share';
import { snapshot } from '#/platform/snapshot';
import { WebPage, type WebPageHandle } from '#/platform/WebPage';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import type { CampaignsRoutes } from '../../routes';
import { isUnder } from '../address';
import { hear } from '../messages';

type Player = { tokenNo: string; cifNo: string };

/** The game knows its player by these; without both there is no game. */
async function findPlayer(): Promise<Player | undefined> {
  const tokenNo = await storeService.getTokenNo();
  const number = customerNumber();
  return tokenNo && number ? { tokenNo, cifNo: await rsaEncryptService.encrypt(number) } : undefined;
}

/** The page goes when the customer looks away, and comes anew when they are back. */
function useInFront() {
  const isFocused = useIsFocused();
  const [isActive, setIsActive] = useState(true);
  useEffect(() => {
    const leave = () => setIsActive(false);
    return watchAppState({ onActive: () => setIsActive(true), onBackground: leave, onInactive: leave });
  }, []);
  return isFocused && isActive;
}

/** A game of the bank's web service, and what it may ask of the app. */
export default function MegaGameWebview({ route }: ScreenProps<CampaignsRoutes['MegaGameWebview']>) {
  const { urlRequest } = route.params;
  const { top } = useSafeAreaInsets();
  const isInFront = useInFront();
  const [player, setPlayer] = useState<Player>();
  const [failed, setFailed] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const page = useRef<WebPageHandle>(null);
  const stage = useRef<ComponentRef<typeof View>>(null);

  const start = async () => {
    setFailed(false);
    setIsLoading(true);
    const found = isUnder(urlRequest) ? await findPlayer().catch(() => undefined) : undefined;
    setPlayer(found);
    setFailed(!found);
  };
  useEffect(() => void start(), []);

  const share = () =>
    snapshot(stage.current)
      .then((file) => sharePicture(file, { title: 'Sự kiện Mega game', name: 'QZB_megaGame.jpg' }))
      .catch(() => {});
  const loaded = () => {
    setIsLoading(false);
    if (player) page.current?.leave(player);
    void storeService.setPlayMegaGame();
  };

  if (failed)
    return (
      <Page title="Mega game">
        <View style={styles.middle}>
          <RetryNotice text={t('game.page_failed')} onRetry={start} />
        </View>
      </Page>
    );
  const isShown = isInFront && !!player;
  return (
    <View ref={stage} collapsable={false} style={[styles.page, { paddingTop: top }]}>
      {isShown && (
        <WebPage
          ref={page}
          source={{ uri: urlRequest }}
          onLoadStart={() => setIsLoading(true)}
          onLoad={loaded}
          onError={() => setFailed(true)}
          onMessage={(text, address) => isUnder(address) && hear(text, { share, showLoading: setIsLoading })}
          style={Helpers.fill}
        />
      )}
      <Loader modalVisible={isShown && isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
