import { randomInt } from 'node:crypto';
import type { Bank } from './bank';
import { books, type Call, notYours, type Words } from './call';
import { DAY, endOfDay, startOfDay, written } from './clock';
import type { Customer } from './people';

type Face = { background: 'blue' | 'orange'; title: string; amount: string; greeting: string };
type Design = { id: string; color: Face; greetings: string[] };

const BRIGHT: Face = { background: 'orange', title: '#FFFFFF', amount: '#FFE2A0', greeting: '#FFFFFF' };
const GREEN: Face = { background: 'blue', title: '#FFFFFF', amount: '#F5D58A', greeting: '#FFFFFF' };

/** The cards that a gift can be dressed in; `id` is also the name of the picture. */
const DESIGNS: Design[] = [
  {
    id: 'blossom',
    color: BRIGHT,
    greetings: [
      'Chúc mừng năm mới, vạn sự như ý',
      'Năm mới bình an, gia đình hạnh phúc',
      'Chúc bạn một năm mới ngập tràn niềm vui và may mắn',
    ],
  },
  {
    id: 'lantern',
    color: GREEN,
    greetings: ['Kính chúc ông bà sống lâu trăm tuổi', 'Chúc cả nhà năm mới an khang thịnh vượng'],
  },
  {
    id: 'fortune',
    color: BRIGHT,
    greetings: ['Tiền vào như nước, tiền ra nhỏ giọt', 'Chúc năm mới phát tài phát lộc'],
  },
  {
    id: 'children',
    color: GREEN,
    greetings: ['Chúc con hay ăn chóng lớn, học hành tấn tới', 'Lì xì lấy may đầu năm cho bé'],
  },
];

export const offersCard = (id: string) => DESIGNS.some((design) => design.id === id);

const cardOf = ({ id, color, greetings }: Design, address: string) => {
  const picture = `${address}/edge/lixi/${id}.webp`;
  return {
    id,
    status: true,
    linkCard: picture,
    linkCardThumbnail: picture,
    linkCardPreview: picture,
    linkCardPreviewMedium: picture,
    linkCardComplete: picture,
    linkCardCompleteMedium: picture,
    props: { color, greetings },
  };
};

export type Gift = {
  id: string;
  at: number;
  from: Customer;
  to: Customer;
  /** The account that the thanks go to. */
  fromAcc: string;
  dong: number;
  greeting: string;
  card: string;
  /** What the gift has earned in the draw. */
  code?: string;
};

/** Days from the bank's first one. */
const OPENS = -10;
const CLOSES = 20;
const DRAWN = 25;

const PRIZES: { type: string; name: Words; award: Words; count: number }[] = [
  { type: 'LIXI_1', name: ['Giải Nhất', 'First prize'], award: ['01 chỉ vàng', '3.75 g of gold'], count: 1 },
  { type: 'LIXI_2', name: ['Giải Nhì', 'Second prize'], award: ['5,000,000 VND', '5,000,000 VND'], count: 2 },
  { type: 'LIXI_3', name: ['Giải Ba', 'Third prize'], award: ['1,000,000 VND', '1,000,000 VND'], count: 5 },
];
type Winner = { accountName: string; phoneNumber: string; giftCode: string };

/** Everybody sees who has won, and nobody learns from it whom to call. */
export const masked = ({ fullName, mobile }: Pick<Customer, 'fullName' | 'mobile'>) => {
  const [family = '', ...names] = fullName.split(' ');
  return {
    accountName: [family, ...names.map((name) => `${name[0]}***`)].join(' '),
    phoneNumber: `${mobile.slice(0, 3)}*****${mobile.slice(-2)}`,
  };
};

class LuckyMoney {
  /** The newest first. */
  readonly gifts: Gift[] = [];
  private winners?: Record<string, Winner[]>;
  private serial = 0;

  constructor(private readonly bank: Bank) {}

  private startOf = (day: number) => startOfDay(this.bank.began + day * DAY);
  private endOf = (day: number) => endOfDay(this.bank.began + day * DAY);
  private isWithin(first: number, last: number) {
    const now = this.bank.clock.now();
    return this.startOf(first) <= now && now <= this.endOf(last);
  }
  get runs() {
    return this.isWithin(OPENS, CLOSES);
  }
  private get isDrawn() {
    return this.startOf(DRAWN) <= this.bank.clock.now();
  }

  /** Codes, gifts and winners can be looked up until the last frame closes. */
  get isShown() {
    return this.isWithin(OPENS, DRAWN + 30);
  }

  /** What the app may show of the event, and when. */
  switches() {
    const moment = (at: number) => written(at, 'YYYY-MM-DDTHH:mm:ss');
    const frame = (name: string, status: boolean, from = OPENS, to = CLOSES) => ({
      name,
      status,
      fromDate: moment(this.startOf(from)),
      toDate: moment(this.endOf(to)),
    });
    return [
      frame('BROK_DAMO_FOV', this.runs),
      frame('MENU_BROK_SELU_DAMO_FOV', true, OPENS, DRAWN + 30),
      frame('BROK_SELU_DAMO_FOV_HOT', this.runs),
      frame('DRAW_BROK_DAMO_FOV', this.isDrawn, DRAWN, DRAWN),
      frame('TIME_OF_LIST_OF_WINNERS', this.isDrawn, DRAWN, DRAWN + 30),
      // Whoever has not found the button after a whole day is told.
      frame('POPUP', this.runs && this.bank.clock.now() >= this.bank.began + DAY, 1),
    ];
  }

  add(gift: Omit<Gift, 'id' | 'at' | 'code'>): Gift {
    const earns = this.runs && gift.from !== gift.to;
    const kept = {
      ...gift,
      id: String(700_000 + ++this.serial),
      at: this.bank.clock.now(),
      code: earns ? `LX${String(randomInt(1_000_000)).padStart(6, '0')}${this.serial}` : undefined,
    };
    this.gifts.unshift(kept);
    return kept;
  }

  /** A gift is nobody's business but the two people's between whom it went. */
  giftFor(id: string, customer: Customer): Gift {
    const gift = this.gifts.find((one) => one.id === id);
    if (!gift || (gift.from !== customer && gift.to !== customer)) throw notYours();
    return gift;
  }

  /** Drawn once, when somebody first looks after the day. */
  board(say: Call['say']) {
    if (this.isDrawn) this.winners ??= this.draw();
    const typeOfWinners = PRIZES.map(({ type, name, award }) => ({
      etowType: type,
      etowName: say(name),
      award: say(award),
    }));
    return { typeOfWinners, winners: this.winners ?? {} };
  }

  private draw() {
    const lots = this.gifts.filter(({ code }) => code);
    const next = () => lots.splice(randomInt(lots.length), 1);
    return Object.fromEntries(
      PRIZES.map(({ type, count }) => [
        type,
        Array.from({ length: Math.min(count, lots.length) }, next)
          .flat()
          .map(({ from, code }) => ({ ...masked(from), giftCode: code! })),
      ]),
    );
  }
}

export const luckyMoney = books((bank) => new LuckyMoney(bank));

/** The event as the app's home hears of it. */
export const luckyMoneyCampaign = (bank: Bank, address: string) => ({
  meName: 'LIXI2024',
  meStatus: luckyMoney(bank).isShown,
  eventTimeFrameConfigList: luckyMoney(bank).switches(),
  eventImageConfigList: DESIGNS.map((design) => cardOf(design, address)),
});

/** The game on the bank's web pages is told of on the same days. */
export const megaGameCampaign = (bank: Bank) => ({
  meName: 'MEGAGAME',
  meStatus: luckyMoney(bank).runs,
  eventTimeFrameConfigList: luckyMoney(bank)
    .switches()
    .filter(({ name }) => name === 'POPUP'),
});

export const giftRecord = ({ from, to, dong, at, greeting, fromAcc, card }: Gift, address: string) => ({
  sender: from.fullName,
  receiver: to.fullName,
  amount: dong,
  createdAt: new Date(at).toISOString(),
  greeting,
  fromAcc,
  imageConfig: cardOf(DESIGNS.find(({ id }) => id === card)!, address),
});
