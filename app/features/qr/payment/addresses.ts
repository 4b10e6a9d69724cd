import { storeService } from '#/core/storage/storeService';

export type District = { display: string };
export type Province = District & { districts: readonly District[] };

export type DeliveryAddress = {
  province: Province;
  district: District;
  name: string;
  phone: string;
  address: string;
  email: string;
};

export const MAX_ADDRESSES = 10;

export const addressText = ({ address, district, province }: DeliveryAddress) =>
  [address, district.display, province.display].join(', ');

/** The customer's addresses live on this phone alone. */
export async function savedAddresses(): Promise<DeliveryAddress[]> {
  try {
    const saved: unknown = JSON.parse((await storeService.getAddressUser()) ?? '[]');
    return Array.isArray(saved) ? saved : [];
  } catch {
    return [];
  }
}

/** Adds an address that is not there yet. */
export async function keepAddress(address: DeliveryAddress) {
  const saved = await savedAddresses();
  const isThis = (one: DeliveryAddress) => JSON.stringify(one) === JSON.stringify(address);
  if (!saved.some(isThis)) await saveAddresses([...saved, address]);
}

export const saveAddresses = (addresses: readonly DeliveryAddress[]) =>
  storeService.setAddressUser(JSON.stringify(addresses));
