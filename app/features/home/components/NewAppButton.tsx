import { OfferTile } from '#/components/basics/FloatingPicture';
import { useCampaignsOfToday } from '#/core/application/useCampaignsOfToday';
import { Config } from '#/core/config';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { openLink } from '#/platform/links';

/** The bank's new app, while the bank offers the move. Its link tells customers apart without naming them. */
export function NewAppButton() {
  const cif = useSelector(({ user }) => user.cif);
  const isOffered = useCampaignsOfToday()?.some(
    ({ meName, meStatus }) => meName === 'NEW_APP' && meStatus === 'ACTIVE',
  );
  if (!isOffered) return null;
  return (
    <OfferTile
      picture="new_app"
      label={t('version.new_app_button')}
      onPress={() => openLink(Config.LINK_NEW_APP + Utils.encryptCifNo(cif))}
    />
  );
}
