import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { isTrusted } from '#/components/documents/documents';
import { Page } from '#/components/pages/Page';
import { Constants } from '#/core/constants';
import { deeplinkHandler } from '#/core/deepLinks/handler';
import { navigate, pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { WebPage } from '#/platform/WebPage';
import { Helpers } from '#/themes/helpers';
import type { MarketPlacePartnerScreenParams } from '../routes';

type MarketPlaceBridgeMessage = { type?: string; data?: { deeplink?: string } } | null;

/** A partner's page asks for the payment of an order with a link. What else it says has no meaning here. */
function hear(text: string) {
  try {
    const message: MarketPlaceBridgeMessage = JSON.parse(text);
    if (message?.type === Constants.NATIVE_ACTION.DEEPLINK) deeplinkHandler.handleDeeplink(message.data?.deeplink);
  } catch {
    // Pages also talk to themselves, in forms of their own.
  }
}

export default function MarketPlacePartnerScreen({ route }: ScreenProps<MarketPlacePartnerScreenParams>) {
  const { partnerInfo, appName, goHome } = route.params;
  const [address] = useState(partnerInfo);
  const [loaded, setLoaded] = useState(false);
  const end = () => setLoaded(true);
  return (
    <Page
      ground
      title={appName ?? t('market_place.partner_service')}
      disableLeftIcon
      rightIcon="icon-close"
      onRightPress={() => (goHome ? navigate('MainScreen') : pop())}
    >
      {isTrusted(address) ? (
        <View style={Helpers.fill}>
          <WebPage
            isFitted
            source={{ uri: address }}
            allows={isTrusted}
            onMessage={hear}
            onLoad={end}
            onError={end}
            style={Helpers.fill}
          />
          {!loaded && <LoadingMark style={styles.waiting} />}
        </View>
      ) : (
        <Text accessibilityRole="alert" style={styles.refused}>
          {t('application.page_refused')}
        </Text>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  waiting: { position: 'absolute', top: '30%', alignSelf: 'center' },
  refused: { margin: 24, textAlign: 'center' },
});
