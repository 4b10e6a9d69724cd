import { Contact, requestPermissionsAsync } from 'expo-contacts';
import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { Platform } from 'react-native';

export const canPickContact = true;

const numbersIn = (phones: readonly { number?: string | null }[] | null | false = []) =>
  phones ? phones.flatMap(({ number }) => number ?? []) : [];

/** The numbers of the contact that the customer picks in the phone's own list; none when nobody was picked. */
export async function pickContactNumbers(): Promise<string[]> {
  // An iPhone's own list hands out what is picked in it, also for an app that may see no contacts.
  if (Platform.OS === 'ios') return numbersIn((await presentContactPickerAsync())?.phoneNumbers);
  const { granted } = await requestPermissionsAsync();
  const contact = granted && (await Contact.presentPicker());
  return numbersIn(contact && (await contact.getPhones()));
}
