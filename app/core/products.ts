/** Product codes of the bank's card and account lines, as its card and account services name them. */
export const PRODUCTS = {
  /** Of the credit card above all others; a card's own code holds it. */
  topCredit: 'WELITE',
  pexaro: ['MCPEXARO1', 'MCPEXARO2'],
  /** Stands in the product code of every card of that line. */
  pexaroProductCode: 'PEXARO',
  /** Credit cards that come in several colours. */
  tavro: ['VTAVRO1', 'VTAVRO2'],
  /** Card lines for affluent customers. */
  massAffluent: 'AFFLUENT',
  /** Word in a card's name that tells the reserve line. */
  reserveName: 'RESERVE',
  overdraftAccounts: [
    'ODSAL01',
    'ODSAL02',
    'ODSAL03',
    'ODSAL04',
    'ODSAL05',
    'ODSEC01',
    'ODSEC02',
    'ODSEC03',
    'ODSEC04',
    'ODSEC05',
    'ODSTF01',
    'ODSTF02',
    'ODSTF03',
    'ODCRD01',
    'ODCRD02',
  ],
  /** Current accounts that SMS banking does not report on. */
  smsExcludedProductTypes: ['CAESC1', 'CAJNT1', 'CASEC1'],
  accountsOpenedOnline: ['CAEKYC1', 'CAEKYC2', 'CAEKYC3', 'CAEKYC4', 'CAEKYC5', 'CAEKYC6', 'CAEKYC7', 'CAEKYC8'],
} as const;

export const COLOR_CARD = { ORANGE: 'ORANGE', PINK: 'PINK', BLUE: 'BLUE', YELLOW: 'YELLOW', GREEN: 'GREEN' } as const;
export type CardColour = keyof typeof COLOR_CARD;

/** A card's design, as the card service knows it. */
export const COLOR_KEY_CARD = {
  ORANGE: 'f4a0ec35-cf2c-4e36-8817-8ac2ecb246ac',
  PINK: 'f946353b-8ce1-48a2-bbd6-df39921016d3',
  BLUE: '1e1ac617-f671-47f1-9dae-c499e94ebadc',
  YELLOW: '60c621e0-f646-46d0-9058-4dba9bd47ec5',
  GREEN: 'db6d6c00-af9f-43c2-beb3-09cff64bf315',
} as const satisfies Record<CardColour, string>;
