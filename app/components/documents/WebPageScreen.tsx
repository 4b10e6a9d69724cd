import { useRef } from 'react';
import { View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Topbar } from '#/components/pages/Topbar';
import { deeplinkHandler } from '#/core/deepLinks/handler';
import { isAppLink } from '#/core/deepLinks/tables';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { isOwnPage } from '#/core/webPage';
import { openLink } from '#/platform/links';
import { WebPage } from '#/platform/WebPage';
import { Helpers } from '#/themes/helpers';
import { isTrusted } from './documents';
import { PdfView } from './PdfView';
import type { ViewerRoutes } from './viewerRoutes';

/** Terms are often files, which not every phone's web view can show. One that is only named to a page is none. */
const PDF = /^[^?#]*\.pdf($|[?#])/i;

/** Web views write an address in their own way: with a "/" behind the host, and with encoded letters. */
const written = (address: string) => {
  try {
    return decodeURI(new URL(address).href);
  } catch {
    return address;
  }
};

export default function WebPageScreen({ route }: ScreenProps<ViewerRoutes['ekycWebview']>) {
  const { urlRequest, title } = route.params;
  const loaded = useRef(false);

  /**
   * The page may be sent on by its server until it shows. After that it stays where it is. What one of the bank's own pages
   * sends on to may have been named in a link to it by anybody, so a stranger's page opens where its address can be seen.
   */
  const allows = (address: string) => {
    if (isAppLink(address)) {
      deeplinkHandler.handleDeeplink(address);
      return false;
    }
    if (!isTrusted(address) || (loaded.current && written(address) !== written(urlRequest))) return false;
    if (isOwnPage(address) || !isOwnPage(urlRequest)) return true;
    pop();
    void openLink(address);
    return false;
  };
  const stay = () => {
    loaded.current = true;
  };
  return (
    <View style={Helpers.fill}>
      <Topbar title={title} />
      {PDF.test(urlRequest) ? (
        <PdfView uri={urlRequest} />
      ) : isTrusted(urlRequest) ? (
        <WebPage source={{ uri: urlRequest }} allows={allows} onLoad={stay} style={Helpers.fill} />
      ) : (
        <Text accessibilityRole="alert" style={{ margin: 24, textAlign: 'center' }}>
          {t('application.page_refused')}
        </Text>
      )}
    </View>
  );
}
