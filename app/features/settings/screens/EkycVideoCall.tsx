import { isTrusted } from '#/components/documents/documents';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { WebPage } from '#/platform/WebPage';
import { Helpers } from '#/themes/helpers';
import type { SettingsRoutes } from '../routes';

/** The call itself, on the bank's page. A press on the phone's back key does not cut anybody off. */
export default function EkycVideoCall({ route }: ScreenProps<SettingsRoutes['EkycVideoCall']>) {
  const { url, title, callBack } = route.params;
  useNoWayBack();
  useVisit(route.key, undefined, callBack);
  return (
    <Page title={title} rightIcon={null}>
      <WebPage isCall source={{ uri: url }} allows={isTrusted} style={Helpers.fill} />
    </Page>
  );
}
