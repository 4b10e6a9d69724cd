import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';

const SERVICES = [
  ['plane', 'Vé máy bay'],
  ['icon-ve-tauxe', 'Vé tàu xe'],
  ['icon-khachsan', 'Khách sạn'],
  ['mathe', 'Vé xem phim'],
] as const;

/** What may be sold here one day. Nothing leads here yet. */
export default function UtilitiesScreen() {
  return (
    <Page ground title="Tiện ích">
      {SERVICES.map(([icon, text]) => (
        <MenuItem key={text} icon={icon} text={text} />
      ))}
    </Page>
  );
}
