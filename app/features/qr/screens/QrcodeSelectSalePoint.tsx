/*
 * Lets the customer pick, add, change or remove a delivery address, then prepares and proves the
 * order with the picked one. The addresses are read when the screen opens and kept in state; the
 * picker gets copies with the address written out, and its choice is traced back to the saved
 * entry by index. Adding and changing happen on QrcodeInputAddress, which takes the order along in
 * its params.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSalePoint } from '#/components/pickers/SelectSalePoint';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { addressText, type DeliveryAddress, MAX_ADDRESSES, saveAddresses, savedAddresses } from '../payment/addresses';
import { useQrOrder } from '../payment/useQrOrder';
import type { QrRoutes } from '../routes';

/**
 * A function, so that the title is looked up when an alert opens and not once when the module
 * loads.
 */
const notice = () => t('application.title_alert_notification');

/** Which of the saved addresses the goods go to. */
export default function QrcodeSelectSalePoint({ route }: ScreenProps<QrRoutes['QrcodeSelectSalePoint']>) {
  const order = route.params;
  // Undefined means that the addresses are still being read; an empty list means that there are
  // none.
  const [saved, setSaved] = useState<readonly DeliveryAddress[]>();
  const [addInfo, setAddInfo] = useState<DeliveryAddress>();
  const { prepare, prove, busy, prompts } = useQrOrder();
  // The void matters: React takes what an effect returns for its clean-up, and a promise is not
  // one.
  useEffect(() => void savedAddresses().then(setSaved), []);

  // The list begins anew with each new one.
  const places = useMemo(() => saved?.map((one) => ({ ...one, address: addressText(one) })), [saved]);

  const remove = (place: number) =>
    systemAlert(notice(), t('qrcode.remove_address'), [
      { text: t('action.action_cancel') },
      {
        text: t('qrcode.agree'),
        onPress: () => {
          // Removal goes by position, so of two equal addresses only the chosen one goes: [A, B,
          // C] with place 1 leaves [A, C].
          const left = saved?.filter((_, index) => index !== place) ?? [];
          setSaved(left);
          // The list on the screen has changed already; the writing is not waited for.
          void saveAddresses(left);
        },
      },
    ]);
  const add = () =>
    (saved?.length ?? 0) < MAX_ADDRESSES
      ? replace('QrcodeInputAddress', order)
      : systemAlert(notice(), t('qrcode.addresses_full'), [{ text: t('qrcode.close') }]);
  const goOn = async () => {
    // The address joins the order only here. The button stays disabled until one is chosen, so
    // addInfo is set by now.
    const prepared = await prepare({ ...order, addInfo });
    if (prepared) await prove(prepared);
  };

  return (
    <FormPage
      title={t('qrcode.address_title')}
      subTitle={t('qrcode.choose_address')}
      busy={busy}
      disabled={!addInfo}
      onContinue={goOn}
      over={prompts}
    >
      <SelectSalePoint
        data={places}
        getItemSelect={(places) => {
          // With nothing checked, chosen is undefined; addInfo is then emptied and the button
          // disabled again.
          const chosen = places.find(({ checked }) => checked);
          setAddInfo(chosen && saved?.[chosen.index]);
        }}
        onEditItem={(itemEdit) => replace('QrcodeInputAddress', { ...order, data: saved?.[itemEdit], itemEdit })}
        onDeleteItem={remove}
      />
      <Touchable onPress={add} style={styles.add}>
        <Icon name="plus-circle" size={24} color={Colors.brand} />
        <Text style={styles.text}>{t('qrcode.new_address')}</Text>
      </Touchable>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  add: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 52, paddingHorizontal: scaled(16) },
  text: { fontWeight: 'bold', color: Colors.brand },
});
