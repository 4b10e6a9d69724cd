import type { Bank } from './bank';
import { expect, type Phone, test } from './journey';

const FILE = { requestCode: 'LC1', purposeCode: 'CTO1.1', currency: 'AUD', amount: 2500 };
const PARAMS = { summary: FILE, documentDetail: FILE, tab: 1 };

/** Nobody agrees to a fee or a rate that is not known; once the bank states it, the form goes on. */
async function asksAgain(phone: Phone) {
  await phone.sees('Thử lại');
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục' })).toBeDisabled();
  await phone.page.unrouteAll({ behavior: 'wait' });
  await phone.press('Thử lại');
}

async function looksForSaved(phone: Phone, bank: Bank) {
  const saved = {
    benefId: '1',
    beneficiaryAlias: null,
    beneficiaryName: 'Trần Minh Quân',
    beneficiaryAccountNo: '1002',
  };
  // The first opening may still be asking for the three lists.
  await bank.next({ id: 'getBeneficiary', answer: { status: 200, data: [saved] }, times: 9 });
  await phone.page.reload();
  await phone.type(/^Tìm/, '10');
}

async function pressesSign({ page }: Phone) {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 21.0245, longitude: 105.8412 });
  await page.reload();
  await page.getByRole('button', { name: /^ATM / }).first().click();
}

async function picksNumber(phone: Phone) {
  await phone.type(/^Quý khách vui lòng/, '888');
  await phone.press('Tiếp tục');
  await phone.page.getByRole('radio', { name: '1006868888' }).click();
  await phone.press('Tiếp tục');
  await phone.press(/^Gói sản phẩm/);
}

async function registersMessages(phone: Phone) {
  for (const button of ['SMS biến động số dư', 'Đồng ý', 'Tiếp tục']) await phone.press(button);
  await phone.page.getByRole('checkbox', { name: /^Tôi đã đọc/ }).click();
  await expect(phone.page.getByRole('button', { name: 'Tiếp tục' }).last()).toBeDisabled();
}

type Case = [field: string, screen: string, sees: string | RegExp, does?: (phone: Phone, bank: Bank) => Promise<void>];

test.describe('what the bank writes as null is not nothing, and takes no page away', () => {
  for (const [field, screen, sees, does] of [
    ['availableBalance', 'AccountScreen', /^-/],
    ['sumDisplay', 'TTRTransferScreen', '861,970 VND', asksAgain],
    ['interestRate', 'OverDraftOnlineScreen', '12%/năm', asksAgain],
    ['totalFee', 'SettingScreen', '-', registersMessages],
    ['beneficiaryAlias', 'ManagerBenefit', 'Trần Minh Quân', looksForSaved],
    ['content', 'NotificationScreen', 'Đập heo Vellagro'],
    ['transactionDate', 'TTRManageTransferScreen', /^1,800/],
    ['createdAt', 'TTRManageCheckScreen', /^500/],
    ['comments', 'ATMScreen', 'Mở bằng ứng dụng bản đồ', pressesSign],
    ['description', 'AccountPerfectNumber', 'Gói Tài lộc', picksNumber],
  ] as Case[])
    test(`${field} on ${screen}`, async ({ phone, bank }) => {
      await phone.page.route('**/*', async (route) => {
        const response = await route.fetch();
        const isAnswer = response.headers()['content-type']?.includes('json');
        const without = (name: string, value: unknown) => (name === field ? null : value);
        await route.fulfill({ response, ...(isAnswer && { body: JSON.stringify(await response.json(), without) }) });
      });
      await phone.opens(screen, { as: screen.startsWith('TTR') ? 'thanhmai' : 'thuha', params: PARAMS });
      await does?.(phone, bank);
      await phone.sees(sees);
      await phone.page.unrouteAll({ behavior: 'ignoreErrors' });
    });
});
