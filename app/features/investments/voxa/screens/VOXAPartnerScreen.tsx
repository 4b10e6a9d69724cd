import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { isTrusted } from '#/components/documents/documents';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { Constants } from '#/core/constants';
import { deeplinkHandler } from '#/core/deepLinks/handler';
import { asAttributionLink } from '#/core/deepLinks/tables';
import { navigate } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { WebPage, type WebPageHandle } from '#/platform/WebPage';
import { Colors } from '#/themes/colors';
import type { InvestmentsRoutes } from '../../routes';

const PATIENCE = 30_000;
const goHome = () => navigate('HomeScreen');

type Message = { type?: string; name?: string; data?: { deeplink?: string } } | null;

/** Heard from the sister bank's own pages alone: a stranger's could open the app's forms already filled in. */
function hear(text: string) {
  try {
    const message: Message = JSON.parse(text);
    const { deeplink } = message?.data ?? {};
    if (message?.type === Constants.NATIVE_ACTION.DEEPLINK)
      deeplinkHandler.handleDeeplink(deeplink && asAttributionLink(deeplink));
    else if (message?.name === 'close') goHome();
  } catch {
    // Pages also talk to themselves, in forms of their own.
  }
}

const hostOf = (address: string) => /^https?:\/\/([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

/** The sister bank's loan page. While it cannot close itself, the app does it. */
export default function VOXAPartnerScreen({ route }: ScreenProps<InvestmentsRoutes['VOXAPartnerScreen']>) {
  const { webUrl } = route.params;
  const page = useRef<WebPageHandle>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [isAway, setIsAway] = useState(false);
  useEffect(() => {
    if (state !== 'loading') return;
    const timer = setTimeout(() => setState('failed'), PATIENCE);
    return () => clearTimeout(timer);
  }, [state]);
  const retry = () => {
    setState('loading');
    page.current?.reload();
  };
  const isSafe = isTrusted(webUrl);
  return (
    <Page
      leftIcon={null}
      rightIcon="icon-close"
      onRightPress={goHome}
      style={state === 'shown' && !isAway && isSafe ? styles.away : undefined}
    >
      {isSafe ? (
        <View style={styles.page}>
          <WebPage
            ref={page}
            isFitted
            source={{ uri: webUrl }}
            allows={isTrusted}
            onMessage={hear}
            onAddress={(address) => setIsAway(!!hostOf(address) && hostOf(address) !== hostOf(webUrl))}
            onLoad={() => setState((now) => (now === 'failed' ? now : 'shown'))}
            onError={() => setState('failed')}
            style={styles.page}
          />
          {state === 'loading' && <AnimatedLoadingScreen />}
          {state === 'failed' && (
            <View style={[StyleSheet.absoluteFill, styles.failed]}>
              <RetryNotice text={t('voxa.page_not_loaded')} onRetry={retry} />
            </View>
          )}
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
  page: { flex: 1, backgroundColor: Colors.white },
  away: { display: 'none' },
  failed: { justifyContent: 'center', backgroundColor: Colors.white },
  refused: { margin: 24, textAlign: 'center' },
});
