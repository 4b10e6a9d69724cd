/*
 * Answers the app's requests about account numbers picked for a customer: the kinds on offer, the
 * reading of a birth date, the search itself and the terms. A reading turns the date into lucky
 * digits and offers them as patterns, while a search takes digits as its keyword and cuts one page
 * from what numbersWith yields. All that is kept between calls is a count of birthday searches, by
 * bank and customer. The addresses of pictures and the open service that serves them rest on the
 * same table.
 */
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { zodiac_sign } from '../../app/features/account-numbers/birth';
import { accountNumbersTexts } from '../../app/features/account-numbers/texts';
import { premiumNumbersTexts as texts } from '../../app/features/premium-numbers/texts';
import { answers, books, Content, notYours, openServices, refuse, type SignedInCall } from '../call';
import { birthDigits, FREE, numbersWith, type Product } from '../premiumNumbers';
import { readingOf } from './birthReading';
import { digitsOf, missingDigits, readDigit, rootOf } from './numerology';
import { PREMIUM_TERMS } from './premiumNumberTerms';

/** Pictures of the programme, by the names in their addresses. The app has one of its own for what has none here. */
const PICTURES = {
  birthday: 'app/assets/images/birthday_number@3x',
  chosen: 'app/assets/images/lucky_account@3x',
  horoscope: 'app/assets/images/luangiai@2x',
  zodiac: 'app/assets/images/zodiac@2x',
  digits: 'bank/pictures/reading_digits@2x',
  birthdayKeepsake: 'bank/pictures/keepsake_birthday@2x',
  chosenKeepsake: 'bank/pictures/keepsake_chosen@2x',
  starsKeepsake: 'bank/pictures/keepsake_stars@2x',
};
/**
 * The name must be a key of PICTURES, so an address built here is one that the open service below
 * can look up.
 */
const pictureAt = (address: string, name: keyof typeof PICTURES) =>
  `${address}/ZIVAVODiraza/static/numbers/${name}.webp`;

/**
 * The literal types matter: pictureAt takes only names from PICTURES. A new product needs an entry
 * here as well, or keepsakeOf has nothing to look up.
 */
const KEEPSAKES = {
  TK_MIEN_PHI: 'birthdayKeepsake',
  TK_TU_CHON: 'chosenKeepsake',
  TK_TU_VI: 'birthdayKeepsake',
  TK_CUNG_HOANG_DAO: 'starsKeepsake',
  TK_THAN_SO_HOC: 'starsKeepsake',
} as const;
/** What a number of the kind is written on for its owner. */
export const keepsakeOf = ({ address }: SignedInCall, product: Product) => pictureAt(address, KEEPSAKES[product]);

/**
 * Three of the entries share one group and are told apart by productType alone. These numbers are
 * not the types that readingOf takes: the horoscope is '2' here, but its reading is asked for as
 * '1'.
 */
const catalogue = ({ say, address }: SignedInCall) => {
  const byBirth = {
    groupType: 'TK_TU_VI',
    groupName: say(['Tài khoản phong thuỷ', 'Numbers for your birthday']),
  };
  return [
    {
      groupType: FREE,
      groupName: say(['Tài khoản ngày sinh', 'Your birthday as a number']),
      productName: '',
      productType: '',
      image: pictureAt(address, 'birthday'),
      description: say([
        'Số tài khoản kết thúc bằng ngày sinh của Quý khách, hoàn toàn miễn phí.',
        'An account number that ends with your date of birth, free of charge.',
      ]),
    },
    {
      groupType: 'TK_TU_CHON',
      groupName: say(['Tài khoản tự chọn', 'Digits of your choice']),
      productName: '',
      productType: '',
      image: pictureAt(address, 'chosen'),
      description: say([
        'Chọn từ 4 đến 9 chữ số Quý khách yêu thích cho số tài khoản của mình.',
        'Choose 4 to 9 digits for your account number.',
      ]),
    },
    {
      ...byBirth,
      productName: say(texts['quilla.horoscope']),
      productType: '2',
      image: pictureAt(address, 'horoscope'),
      description: say([
        'Những con số hợp với năm sinh âm lịch và mệnh của Quý khách.',
        'Numbers that suit the lunar year of your birth and its element.',
      ]),
    },
    {
      ...byBirth,
      productName: say(texts['quilla.zodiac']),
      productType: '3',
      image: pictureAt(address, 'zodiac'),
      description: say([
        'Những con số may mắn theo cung hoàng đạo của Quý khách.',
        'Numbers that bring luck to your star sign.',
      ]),
    },
    {
      ...byBirth,
      productName: say(texts['quilla.numerology']),
      productType: '1',
      description: say([
        'Những con số bổ sung cho số chủ đạo trong ngày sinh của Quý khách.',
        'Numbers that go with the master number of your birthday.',
      ]),
    },
  ];
};

/** Three ways in which a number can hold lucky digits. */
const patterns = (digits: string) => {
  // A single digit stands in for its missing second. So '38' gives 38, 83 and 3388, and '524'
  // gives 524, 425 and 5522, as the doubled form uses the first two digits only.
  const [first = '', second = first] = digits;
  // The set drops forms that coincide: '7' gives 7 and 7777, not three patterns. Each form is both
  // key and value of its own object.
  return [...new Set([digits, [...digits].reverse().join(''), first + first + second + second])].map((pattern) => ({
    [pattern]: pattern,
  }));
};

/**
 * Both dates are checked before the kind is looked at, so a malformed one is refused with AC-050
 * even for a kind that has no reading.
 */
function interpret({ text, say, address }: SignedInCall) {
  const day = /^(\d\d)\/(\d\d)\/(\d{4})$/;
  // A failed match falls back to an empty list, which leaves year empty; the check below then
  // covers both dates.
  const [, date = '', month = '', year = ''] = day.exec(text('solarDate')) ?? [];
  const lunar = day.exec(text('lunarDate'));
  if (!year || !lunar) throw refuse(400, ['Ngày sinh không hợp lệ', 'This date of birth is not valid'], 'AC-050');
  const gender = text('gender') === 'MALE' ? '1' : '2';
  const solar = `${year}-${month}-${date}`;

  switch (text('type')) {
    case 'TK_TU_VI': {
      // The first element is the whole match and is dropped: 15/08/1990 becomes 1990-08-15. It
      // stays text, because a lunar month can have a day that the same solar month lacks, such as
      // 30/02.
      const dateOfBirth = lunar.slice(1).reverse().join('-');
      const read = readingOf({ type: '1', dateOfBirth, gender }, say) as Record<string, string>;
      return {
        interpretationImage: pictureAt(address, 'horoscope'),
        soMayManTuVi: [...read.daySoDepGoiY!],
        amLich: read.namAmLich,
        nguHanh: read.nguHanh,
        menh: read.cungMenh,
        giaiNghiaMenh: read.tongQuan,
        suggestPattern: patterns(read.daySoDepGoiY!),
      };
    }
    case 'TK_CUNG_HOANG_DAO': {
      const read = readingOf({ type: '2', dateOfBirth: solar, gender }, say) as Record<string, string>;
      // The T00:00 makes the Date local midnight. A bare date would be read as midnight UTC, which
      // is still the day before in zones behind it. Repeated digits are dropped here, unlike in
      // the lunar reading.
      return {
        interpretationImage: pictureAt(address, 'zodiac'),
        soMayManHoangDao: [...new Set(read.daySoGoiY)],
        cungHoangDao: say(accountNumbersTexts[`fengshui.${zodiac_sign(new Date(`${solar}T00:00`))}_title`]),
        dacDiemTinhCach: read.dacDiemTinhCach,
        suggestPattern: patterns(read.daySoGoiY!),
      };
    }
    case 'TK_THAN_SO_HOC': {
      const digits = digitsOf(solar);
      const master = rootOf(digits);
      const missing = missingDigits(digits);
      // The pattern is the master number followed by at most two missing digits: master 5 with 2,
      // 4 and 6 missing gives '524'. With none missing it is the master number alone.
      return {
        interpretationImage: pictureAt(address, 'digits'),
        soChuDao: String(master),
        soThieu: missing.map(String),
        giaiNghiaSoChuDao: say(readDigit(master)),
        suggestPattern: patterns(`${master}${missing.slice(0, 2).join('')}`),
      };
    }
  }
  // Reached by kinds without a case above, such as TK_TU_CHON, where the customer picks the
  // digits.
  throw notYours();
}

/** How often a customer has asked for birthday numbers: there are more than fit on a page, and each answer shows others. */
const asked = books(() => new Map<string, number>());

/**
 * A keyword that does not end in the customer's own birth digits, or a length other than 10, finds
 * nothing rather than being refused.
 */
function birthdayNumbers({ bank, customer, text }: SignedInCall) {
  const own = birthDigits(customer);
  const wished = text('keyword');
  if (!wished.endsWith(own) || Number(text('length')) !== 10) return [];
  const numbers = numbersWith(bank, customer, wished, 10, FREE);
  // Someone who typed digits before the birthday gets all matches at once, and the count stays as
  // it is.
  if (wished !== own) return numbers;
  const times = asked(bank).get(customer.cif) ?? 0;
  asked(bank).set(customer.cif, times + 1);
  // With 25 numbers, successive searches start at 0, 10, 20 and then 5. The lower bound of 10
  // keeps an empty list from giving NaN, and makes lists shorter than 10 start at 0 each time.
  const from = (times * 10) % Math.max(10, numbers.length);
  return numbers.slice(from, from + 10);
}

function search(call: SignedInCall) {
  const { bank, customer, text } = call;
  const product = text('productType');
  if (product === FREE) return birthdayNumbers(call);
  const digits = text('keyword');
  const length = Number(text('length'));
  // The length is tested as "not within range" so that NaN, which fails both comparisons, is
  // refused too.
  if (!/^\d{2,9}$/.test(digits) || !(length >= 6 && length <= 9))
    throw refuse(400, ['Vui lòng nhập từ 4 đến 9 chữ số', 'Please type 4 to 9 digits'], 'AC-051');
  // A size that is missing, zero or no number counts as 10, which is also the most. Pages count
  // from 0: page 2 of size 10 covers places 20 to 29.
  const size = Math.min(Number(text('size')) || 10, 10);
  const from = Math.max(0, Number(text('pageIndex')) || 0) * size;
  return numbersWith(bank, customer, digits, length, product).slice(from, from + size);
}

/**
 * The birthday is stored year first and turned round here, 1990-09-05 to 05/09/1990, which is the
 * form that interpret reads.
 */
const profile = ({ customer }: SignedInCall) => ({
  name: customer.fullName,
  dob: customer.birthday.split('-').reverse().join('/'),
  gender: customer.gender === 'M' ? 'MALE' : 'FEMALE',
});

export const premiumNumbersAnswers = answers({
  quillaGetConfig: catalogue,
  quillaGetListAcc: search,
  quillaInit: profile,
  quillaInitV2: profile,
  quillaInterpretation: interpret,
  // One code or a list of them will do. The answer follows the order of PREMIUM_TERMS, not of the
  // request, and codes it does not know are left out.
  quillaTNCTermContent: ({ body, text, address }) => ({
    termContents: PREMIUM_TERMS.filter(({ code }) => [body.termCodes].flat().includes(code)).map((terms) => {
      const place = text('language') === 'en_US' ? 1 : 0;
      const about = { code: terms.code, title: terms.title[place] };
      return 'document' in terms
        ? { ...about, type: 'FILE', content: `${address}/ZIVAVODiraza/static/v2/${terms.document[place]}.pdf` }
        : { ...about, type: 'HTML', content: terms.content[place] };
    }),
  }),
  quillaTNCTermConfirm: () => null,
});

export const premiumNumbersOpenServices = openServices({
  'GET static/numbers/{name}.webp': ({ path: { name = '' } }) => {
    // Only own keys count, so a name such as "constructor" is not found. The path comes from the
    // table, never from the request.
    const picture = Object.hasOwn(PICTURES, name) && PICTURES[name as keyof typeof PICTURES];
    if (!picture) throw refuse(404, ['Không tìm thấy hình', 'There is no such picture']);
    return new Content('image/webp', readFileSync(resolve(__dirname, `../../${picture}.webp`)));
  },
});
