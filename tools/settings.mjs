// Gives .env.local a working development value for each setting that it lacks. A release build brings its own.
import { generateKeyPairSync, randomBytes, randomInt, randomUUID } from 'node:crypto';
import { appendFileSync, existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const FILE = fileURLToPath(new URL('../.env.local', import.meta.url));

/** The two halves of a key pair, which is made when one of them is asked for. */
function keys(modulusLength, write) {
  let pair;
  const half = (name) => () => {
    pair ??= generateKeyPairSync('rsa', {
      modulusLength,
      publicKeyEncoding: { type: 'spki', format: 'pem' },
      privateKeyEncoding: { type: 'pkcs1', format: 'pem' },
    });
    return write[name](pair[name]);
  };
  return { publicKey: half('publicKey'), privateKey: half('privateKey') };
}
const line = (pem) => pem.trim().replaceAll('\n', '\\n');
const base64 = (pem) => pem.replace(/-----.*-----|\s/g, '');
const lines = { publicKey: line, privateKey: line };

function developmentValues() {
  const name = keys(2048, lines);
  const analytics = keys(2048, lines);
  const card = keys(1024, { publicKey: base64, privateKey: line });
  const surveys = [
    ...['DEFAULT', 'EKYC', 'TRANSFER_FAST', 'TRANSFER', 'TRANSFER_CARD', 'TRANSFER_IN_HOUSE'],
    ...['BILLING_SUCCESS', 'TOPUP_SUCCESS', 'QR_TRANSFER', 'QR_PAYMENT'],
  ];
  return {
    // Empty: the page asks the bank that it was loaded from. Phones need an address.
    EXPO_PUBLIC_BANK_URL: '',
    EXPO_PUBLIC_IDENTITY_URL: '',
    EXPO_PUBLIC_HOTLINE: '19001234',
    EXPO_PUBLIC_FREE_HOTLINE: '18005678',
    EXPO_PUBLIC_SUPPORT_EMAIL: 'support@bank.example',
    EXPO_PUBLIC_SUPPORT_ZALO: 'https://zalo.me/bank-example',
    EXPO_PUBLIC_SUPPORT_FACEBOOK: 'https://www.facebook.com/bank.example',
    EXPO_PUBLIC_SUPPORT_PAGE: 'https://www.bank.example/contact',
    EXPO_PUBLIC_SUPPORT_CARD_SMS: '8149',
    // Empty: the bank itself has them.
    EXPO_PUBLIC_SUPPORT_GUIDES: '',
    // A map service's pictures: https://.../{z}/{x}/{y}.png. Empty: the bank itself draws them.
    EXPO_PUBLIC_MAP_TILES: '',
    EXPO_PUBLIC_BANK_NAME: 'Ngân hàng TMCP QZB',
    EXPO_PUBLIC_BANK_ID: '970999',
    EXPO_PUBLIC_SISTER_BANK_ID: '963999',
    EXPO_PUBLIC_CHECKSUM_SALT: randomBytes(6).toString('hex'),
    EXPO_PUBLIC_CODE_REQUEST_WORD: String.fromCharCode(randomInt(65, 91), randomInt(65, 91), randomInt(65, 91)),
    EXPO_PUBLIC_VERIFIED_CODE: '000000',
    EXPO_PUBLIC_VERIFIED_BATCH_CODE: '0',
    EXPO_PUBLIC_DOCUMENT_KEY: String(randomInt(100_000, 1_000_000)),
    EXPO_PUBLIC_MESSENGER_HOSTS: 'zalo:,zalo.me',
    EXPO_PUBLIC_NAME_PUBLIC_KEY: name.publicKey,
    EXPO_PUBLIC_NAME_PRIVATE_KEY: name.privateKey,
    EXPO_PUBLIC_ANALYTICS_PUBLIC_KEY: analytics.publicKey,
    // Address of the bank that customers use, up to its first path. Nothing is reported as business without it.
    EXPO_PUBLIC_LIVE_BANK_URL: '',
    EXPO_PUBLIC_CHANNEL_ID: randomUUID(),
    EXPO_PUBLIC_APP_GROUP: 'group.vn.bank.retail',
    EXPO_PUBLIC_CARD_KEY: card.publicKey,
    EXPO_PUBLIC_CARD_KEY_DEV: card.publicKey,
    EXPO_PUBLIC_PUSH_APP_ID: randomUUID(),
    EXPO_PUBLIC_STORE_ID_IOS: '0000000000',
    EXPO_PUBLIC_STORE_ID_ANDROID: 'vn.bank.retail',
    EXPO_PUBLIC_ATTRIBUTION_KEY: randomBytes(11).toString('hex'),
    EXPO_PUBLIC_ATTRIBUTION_LINK: 'https://links.bank.example/app',
    EXPO_PUBLIC_SECOND_LINK_HOST: 'open.bank.example',
    EXPO_PUBLIC_WEB_SITE: 'https://www.bank.example/',
    // The rules of the New Year's draw. Empty: the bank itself has them.
    EXPO_PUBLIC_LUCKY_MONEY_RULES: '',
    EXPO_PUBLIC_TERMS_URL: 'https://www.bank.example/terms-of-use',
    // The public site as the app shows it inside. Empty: the bank itself has the pages.
    EXPO_PUBLIC_PAGES_SITE: '',
    EXPO_PUBLIC_OFFERS_SITE: 'https://offers.bank.example/',
    EXPO_PUBLIC_EBANKING_URL: 'https://ebank.bank.example/',
    EXPO_PUBLIC_NEW_APP_LINK: 'https://links.bank.example/new',
    EXPO_PUBLIC_NEW_APP_URL: 'newbank://start',
    EXPO_PUBLIC_VIDEO_CALL_SURVEY_URL: 'https://surveys.bank.example/video-call',
    EXPO_PUBLIC_SURVEYS: JSON.stringify(
      Object.fromEntries(surveys.map((id) => [id, [`project-${id}`, `survey-${id}`]])),
    ),
    // The bank's half; without the prefix it never reaches the app.
    BANK_MESSENGER_KEY: randomBytes(16).toString('hex'),
    BANK_CARD_PRIVATE_KEY: card.privateKey,
    BANK_ANALYTICS_PRIVATE_KEY: analytics.privateKey,
    BANK_DEMO_PASSWORD: `Demo@${randomInt(100_000, 1_000_000)}`,
    BANK_DEMO_PIN: String(randomInt(1_000, 10_000)),
  };
}

const there = existsSync(FILE) ? readFileSync(FILE, 'utf8') : '';
const missing = Object.entries(developmentValues()).filter(([name]) => !new RegExp(`^${name}=`, 'm').test(there));
const written = missing.map(([name, value]) => `${name}='${typeof value === 'function' ? value() : value}'\n`);
if (missing.length)
  appendFileSync(FILE, (there && !there.endsWith('\n') ? '\n' : '') + written.join(''), { mode: 0o600 });
