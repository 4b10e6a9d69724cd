import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { followLink } from '#/components/basics/MarkedText';
import { isTrusted } from '#/components/documents/documents';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { navigate, push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { hostOf } from '#/core/webPage';
import { openLink } from '#/platform/links';
import { WebPage } from '#/platform/WebPage';
import { Helpers } from '#/themes/helpers';
import { contacts } from './contacts';

/** What the page can ask the app to do. */
const ACTIONS: Record<string, () => unknown> = {
  openNiceAccount: () => push('AccountPerfectNumber'),
  StyleAccountsScreenClick: () => push('StyleAccountsScreen'),
  ChangeLimitClick: () => push('ChangeLimit'),
  ChangeAccountClick: () => push('ChangeAccount'),
  CreditScreenClick: () => push('CreditScreen'),
  SendMessageActiveCard: () => openLink(`sms:${contacts.cardActivation}`),
  GoToHomePage: () => openLink(contacts.ebanking),
  GoToHomeFacebook: () => openLink(contacts.facebook),
  GoToHomeZalo: () => openLink(contacts.zalo),
  GoToHomeQZBWEB: () => openLink(contacts.webSite),
  SettingScreenClick: () => navigate('SettingScreen'),
  GoToSupportCenter: () => navigate('SupportCenterScreen'),
  ChangePassScreenClick: async () => push((await storeService.getPinCode()) ? 'ChangePinScreen' : 'SetupPinScreen'),
  ChangePassWordScreen: () => push('ChangePassScreen'),
  SoftToken: () => push('SoftTokenChangePin'),
  CallPhoneNumber: () => callHotline(),
};

function hear(text: string) {
  try {
    const { action } = JSON.parse(text) as { action: string };
    if (Object.hasOwn(ACTIONS, action)) ACTIONS[action]?.();
  } catch {
    // Not meant for the app.
  }
}

/** Everything but the help itself opens in the browser. */
function isHelp(address: string) {
  const isOurs = isTrusted(address) && hostOf(address) === hostOf(Config.URL_OPTRANS_SUPPORT);
  if (!isOurs) followLink(address);
  return isOurs;
}

/** The bank's own help pages, which lead to the screens that they tell of. */
export default function ProductSupportScreen() {
  const language = useSelector(({ application }) => application.language);
  const { isFocused } = useNavigation();
  const [page] = useState(`${Config.URL_OPTRANS_SUPPORT}?lang=${language}`);
  const [address, setAddress] = useState('');
  const [state, setState] = useState<'loading' | 'failed' | 'there'>('loading');
  return (
    <View style={Helpers.fill}>
      <Topbar
        title={t('optrans.support_center_product')}
        rightIcon={null}
        // A page about one topic has a way back of its own.
        leftIcon={state === 'there' && address.includes('detail') ? null : undefined}
      />
      <View style={Helpers.fill}>
        {state === 'failed' ? (
          <View style={Helpers.fillCenter}>
            <RetryNotice text={t('application.not_loaded')} onRetry={() => setState('loading')} />
          </View>
        ) : (
          <WebPage
            source={{ uri: page }}
            allows={isHelp}
            onAddress={setAddress}
            // A second press may come when the first has led on already.
            onMessage={(text) => isFocused() && hear(text)}
            // A page that has failed has ended loading too.
            onLoad={() => setState((now) => (now === 'failed' ? now : 'there'))}
            onError={() => setState('failed')}
            style={Helpers.fill}
          />
        )}
        {state === 'loading' && <AnimatedLoadingScreen />}
      </View>
    </View>
  );
}
