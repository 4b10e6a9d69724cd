import { FieldInput } from '#/components/fields/FieldInput';
import { FormPage } from '#/components/pages/FormPage';
import { SelectLocation } from '#/components/pickers/SelectLocation';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { useEntered } from '#/flows/keptForms';
import { type DeliveryAddress, keepAddress, saveAddresses, savedAddresses } from '../payment/addresses';
import { PROVINCE_DISTRICTS } from '../payment/provinces';
import { useQrOrder } from '../payment/useQrOrder';
import type { QrRoutes } from '../routes';

type Draft = Partial<DeliveryAddress>;

type Faults = Partial<Record<keyof DeliveryAddress, TextKey>>;

/** What each line of an address lacks, from the first to the last. */
const faultsOf = ({ name, province, district, address = '', phone = '', email = '' }: Draft): Faults => ({
  ...(!name?.trim() && { name: 'qrcode.no_name' }),
  ...(!province && { province: 'qrcode.no_province' }),
  ...(!district && { district: 'qrcode.no_district' }),
  ...(address.trim().length < 5 && { address: address.trim() ? 'qrcode.short_address' : 'qrcode.no_address' }),
  ...(!/^\d{10}$/.test(phone) && { phone: phone ? 'qrcode.short_phone' : 'qrcode.no_phone' }),
  ...(!Utils.validateEmail(email.trim()) && {
    email: email.trim().length < 5 ? 'qrcode.no_email' : 'qrcode.wrong_email',
  }),
});

/** A new address for the goods, or a saved one that is changed. */
export default function QrcodeInputAddress({ route }: ScreenProps<QrRoutes['QrcodeInputAddress']>) {
  const { data, itemEdit, ...order } = route.params;
  const [draft, setDraft] = useEntered<Draft>('address', data ?? {});
  const set = (change: Draft) => setDraft((now) => ({ ...now, ...change }));
  const { prepare, prove, busy, prompts } = useQrOrder();
  const faults = faultsOf(draft);
  /** The prompt of an empty line says already what belongs there. */
  const missing = (line: keyof Faults) => {
    const fault = faults[line];
    return fault && draft[line] ? t(fault) : !!fault;
  };

  const goOn = async () => {
    const addInfo = { ...draft, email: draft.email?.trim() } as DeliveryAddress;
    if (itemEdit !== undefined) {
      const saved = await savedAddresses();
      await saveAddresses(saved.map((one, index) => (index === itemEdit ? addInfo : one)));
      return replace('QrcodeSelectSalePoint', order);
    }
    const prepared = await prepare({ ...order, addInfo });
    if (!prepared) return;
    await keepAddress(addInfo);
    // Whoever comes back from the proof finds the address in the list, not a form that would save it once more.
    await prove(prepared, replace);
  };

  return (
    <FormPage
      title={t('qrcode.address_title')}
      subTitle={t('qrcode.address_hint')}
      busy={busy}
      onContinue={goOn}
      onMissing={() => Utils.toast(t(Object.values(faults)[0]!))}
      over={prompts}
    >
      <FieldInput
        title={t('qrcode.full_name')}
        placeholder={t('qrcode.no_name')}
        autoComplete="name"
        value={draft.name ?? ''}
        missing={missing('name')}
        onChange={(name) => set({ name })}
      />
      <SelectLocation
        title={t('qrcode.province')}
        subTitle={t('qrcode.no_province')}
        location={draft.province?.display}
        missing={missing('province')}
        data={PROVINCE_DISTRICTS}
        isSearch
        selectItem={(province) => set({ province, district: undefined })}
      />
      <SelectLocation
        title={t('qrcode.district')}
        subTitle={t('qrcode.no_district')}
        location={draft.district?.display}
        missing={missing('district')}
        data={draft.province?.districts}
        isSearch
        selectItem={(district) => set({ district })}
      />
      <FieldInput
        title={t('qrcode.street')}
        placeholder={t('qrcode.no_address')}
        maxLength={100}
        value={draft.address ?? ''}
        missing={missing('address')}
        onChange={(address) => set({ address })}
      />
      <FieldInput
        title={t('qrcode.phone')}
        placeholder={t('qrcode.no_phone')}
        keyboardType="number-pad"
        value={draft.phone ?? ''}
        missing={missing('phone')}
        onChange={(phone) => set({ phone: phoneNumber(phone) })}
      />
      <FieldInput
        title="Email"
        placeholder={t('qrcode.no_email')}
        keyboardType="email-address"
        autoCapitalize="none"
        maxLength={100}
        value={draft.email ?? ''}
        missing={missing('email')}
        onChange={(email) => set({ email })}
      />
    </FormPage>
  );
}
