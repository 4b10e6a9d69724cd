import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { isTrusted } from '#/components/documents/documents';
import { Topbar } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { navigate, push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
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

/** The bank's own help pages, which lead to the screens that they tell of. */
export default function ProductSupportScreen() {
  const language = useSelector(({ application }) => application.language);
  const [page] = useState(`${Config.URL_OPTRANS_SUPPORT}?lang=${language}`);
  const [address, setAddress] = useState('');
  const [loaded, setLoaded] = useState(false);
  const end = () => setLoaded(true);
  return (
    <View style={Helpers.fill}>
      <Topbar
        title={t('optrans.support_center_product')}
        rightIcon={null}
        // A page about one topic has a way back of its own.
        leftIcon={address.includes('detail') ? null : undefined}
      />
      <View style={Helpers.fill}>
        <WebPage
          source={{ uri: page }}
          allows={isTrusted}
          onAddress={setAddress}
          onMessage={hear}
          onLoad={end}
          onError={end}
          style={Helpers.fill}
        />
        {!loaded && <AnimatedLoadingScreen />}
      </View>
    </View>
  );
}
