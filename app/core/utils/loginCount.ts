import dayjs from 'dayjs';
import { storeService } from '#/core/storage/storeService';
import { bankNow } from '#/core/utils/bankNow';

const today = () => dayjs(bankNow()).format('DD/MM/YYYY');

/** How often this customer has signed in on this phone today. */
async function getNumberOfLogin(customer: string): Promise<number> {
  const [owner, day, count] = ((await storeService.getNumberOfLogin().catch(() => null)) ?? '').split('-');
  return (owner === String(customer) && day === today() && Number.parseInt(count ?? '', 10)) || 0;
}

async function increaseNumberOfLogin(customer: string): Promise<void> {
  await storeService.setNumberOfLogin(`${customer}-${today()}-${(await getNumberOfLogin(customer)) + 1}`);
}

export const loginCount = { getNumberOfLogin, increaseNumberOfLogin };
