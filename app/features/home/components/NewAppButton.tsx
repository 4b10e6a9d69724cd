import { Image, StyleSheet } from 'react-native';
import { Touchable } from '#/components/basics/Touchable';
import { useCampaignsOfToday } from '#/core/application/useCampaignsOfToday';
import { Config } from '#/core/config';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { openLink } from '#/platform/links';
import { Images } from '#/themes/images';

/** The bank's new app, while the bank offers the move. Its link tells customers apart without naming them. */
export function NewAppButton() {
  const cif = useSelector(({ user }) => user.cif);
  const isOffered = useCampaignsOfToday()?.some(
    ({ meName, meStatus }) => meName === 'NEW_APP' && meStatus === 'ACTIVE',
  );
  if (!isOffered) return null;
  return (
    <Touchable
      onPress={() => openLink(Config.LINK_NEW_APP + Utils.encryptCifNo(cif))}
      accessibilityLabel={t('version.new_app_button')}
      style={styles.button}
    >
      <Image source={Images.new_app} style={styles.picture} resizeMode="contain" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', left: 0, bottom: 96 },
  picture: { width: 72, height: 72 },
});
