/*
 * Asks how the goods are to be handed over and leads on by the answer. Collecting at the shop
 * needs nothing more, so the order is prepared and proved from here through useQrOrder. The other
 * way passes the same order, unchanged, to a screen that settles the address first.
 */
import { useState } from 'react';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Choice } from '#/components/fields/Radio';
import { FormPage } from '#/components/pages/FormPage';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { savedAddresses } from '../payment/addresses';
import { useQrOrder } from '../payment/useQrOrder';
import type { QrRoutes } from '../routes';

/**
 * The position carries the meaning: way is an index into this list, and goOn takes 1 for delivery
 * elsewhere.
 */
const WAYS: readonly TextKey[] = ['qrcode.at_shop', 'qrcode.elsewhere'];

const row = {
  gap: scaled(12),
  minHeight: 56,
  paddingHorizontal: scaled(16),
  borderBottomWidth: 1,
  borderBottomColor: Colors.line,
} as const;

/** How the goods reach the customer. */
export default function QrcodeSelectDelivery({ route }: ScreenProps<QrRoutes['QrcodeSelectDelivery']>) {
  const order = route.params;
  const [way, setWay] = useState(0);
  const { prepare, prove, busy, prompts } = useQrOrder();
  const goOn = async () => {
    // With one saved address or more the customer picks from the list; with none the form for a
    // new one opens straight away.
    if (way === 1)
      return replace((await savedAddresses()).length ? 'QrcodeSelectSalePoint' : 'QrcodeInputAddress', order);
    // Proving needs what prepare gives back; when that is empty, the customer stays on this page.
    const prepared = await prepare(order);
    if (prepared) await prove(prepared);
  };
  return (
    <FormPage
      title={t('qrcode.delivery')}
      subTitle={t('qrcode.choose_delivery')}
      busy={busy}
      onContinue={goOn}
      over={prompts}
    >
      {WAYS.map((text, index) => (
        <Choice
          key={text}
          role="radio"
          checked={way === index}
          onPress={() => setWay(index)}
          accessibilityLabel={t(text)}
          hitSlop={0}
          style={row}
        >
          <TickMark checked={way === index} size={24} />
          <Text>{t(text)}</Text>
        </Choice>
      ))}
    </FormPage>
  );
}
