import { type Sign, zodiac_sign } from '../../app/features/account-numbers/birth';
import type { Words } from '../call';
import type { Birth } from './virtualAccounts';

const STEMS = ['Canh', 'Tân', 'Nhâm', 'Quý', 'Giáp', 'Ất', 'Bính', 'Đinh', 'Mậu', 'Kỷ'];
const BRANCHES = ['Tý', 'Sửu', 'Dần', 'Mão', 'Thìn', 'Tỵ', 'Ngọ', 'Mùi', 'Thân', 'Dậu', 'Tuất', 'Hợi'];

type Element = { name: Words; digits: string; about: Words };

/** In the order in which stem and branch of a year add up to them. */
const ELEMENTS: Element[] = [
  {
    name: ['Kim', 'Metal'],
    digits: '678',
    about: [
      'Người mệnh Kim quyết đoán, trọng chữ tín và theo việc đến cùng. Các con số 6, 7 và 8 giúp công việc bền vững và tiền bạc sinh sôi.',
      'People of metal decide quickly, keep their word and see things through. 6, 7 and 8 make their work last and their money grow.',
    ],
  },
  {
    name: ['Thuỷ', 'Water'],
    digits: '167',
    about: [
      'Người mệnh Thuỷ khéo léo, giỏi giao tiếp và thích nghi nhanh. Các con số 1, 6 và 7 mang đến quý nhân và những cơ hội hợp tác tốt.',
      'People of water are deft, good company and quick to adapt. 1, 6 and 7 bring them helpful friends and good partners.',
    ],
  },
  {
    name: ['Hoả', 'Fire'],
    digits: '934',
    about: [
      'Người mệnh Hoả nhiệt tình, dám nghĩ dám làm và truyền cảm hứng cho người khác. Các con số 9, 3 và 4 nuôi dưỡng đam mê và giữ lửa cho công việc.',
      'People of fire are warm, bold and carry others along. 9, 3 and 4 feed what they love and keep their work alight.',
    ],
  },
  {
    name: ['Thổ', 'Earth'],
    digits: '289',
    about: [
      'Người mệnh Thổ điềm tĩnh, đáng tin cậy và biết vun vén. Các con số 2, 8 và 9 giữ cho gia đình yên ấm và của cải tích luỹ.',
      'People of earth are calm, can be relied on and know how to keep house. 2, 8 and 9 hold their family and their savings together.',
    ],
  },
  {
    name: ['Mộc', 'Wood'],
    digits: '341',
    about: [
      'Người mệnh Mộc giàu lòng nhân ái, ham học hỏi và luôn vươn lên. Các con số 3, 4 và 1 giúp phát triển sự nghiệp từng bước vững chắc.',
      'People of wood are kind, love to learn and always grow. 3, 4 and 1 help them on, one firm step after the other.',
    ],
  },
];

const PALACES = ['Ly', 'Khảm', 'Khôn', 'Chấn', 'Tốn', '', 'Càn', 'Đoài', 'Cấn'];

/** The palace of life goes through nine places, forwards for women and backwards for men; the middle one is empty. */
function palaceOf(year: number, isMale: boolean) {
  const place = (isMale ? 11 - (year % 9) : 4 + (year % 9)) % 9;
  return PALACES[place] || (isMale ? 'Khôn' : 'Cấn');
}

function byYear({ dateOfBirth, gender }: Birth, say: (words: Words) => string) {
  const year = Number(dateOfBirth.slice(0, 4));
  const branch = (year + 8) % 12;
  const stem = Math.floor(((year + 6) % 10) / 2) + 1;
  const element = ELEMENTS[(stem + (Math.floor(branch / 2) % 3) + 4) % 5]!;
  return {
    namAmLich: `${STEMS[year % 10]} ${BRANCHES[branch]}`,
    cungMenh: palaceOf(year, gender !== '2'),
    nguHanh: say(element.name),
    tongQuan: say(element.about),
    daySoDepGoiY: element.digits,
    soDep: [...element.digits].join(', '),
  };
}

const FIRE: Words = [
  'Quý khách tràn đầy năng lượng, thẳng thắn và thích dẫn đầu.',
  'You are full of energy, straightforward and like to lead.',
];
const EARTH: Words = [
  'Quý khách thực tế, kiên nhẫn và luôn có kế hoạch cho tương lai.',
  'You are practical, patient and always have a plan.',
];
const AIR: Words = [
  'Quý khách nhanh trí, cởi mở và kết nối mọi người với nhau.',
  'You are quick, open and bring people together.',
];
const WATER: Words = [
  'Quý khách tinh tế, giàu cảm xúc và thấu hiểu người khác.',
  'You are sensitive, feel deeply and understand others.',
];

const SIGNS: Record<Sign, [about: Words, digits: string]> = {
  aries: [FIRE, '199'],
  taurus: [EARTH, '266'],
  gemini: [AIR, '355'],
  cancer: [WATER, '227'],
  leo: [FIRE, '119'],
  virgo: [EARTH, '556'],
  libra: [AIR, '669'],
  scorpio: [WATER, '889'],
  sagittarius: [FIRE, '339'],
  capricorn: [EARTH, '488'],
  aquarius: [AIR, '478'],
  pisces: [WATER, '377'],
};

function bySign({ dateOfBirth }: Birth, say: (words: Words) => string) {
  const [about, digits] = SIGNS[zodiac_sign(new Date(`${dateOfBirth}T00:00`))];
  return { dacDiemTinhCach: say(about), daySoGoiY: digits, soMayMan: [...new Set(digits)].join(', ') };
}

/** What is read out of a date of birth, and the digits that suit it. */
export const readingOf = (birth: Birth, say: (words: Words) => string) =>
  birth.type === '2' ? bySign(birth, say) : byYear(birth, say);
