import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Translator } from '#/core/translator';
import { scaled } from '#/themes/scale';

export const say = (vi: string, en: string) => (Translator.locale === 'vi' ? vi : en);

/** Up to the edges of the sample's card. */
export const Wide = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: scaled(-16) }}>{children}</View>
);

export const Opener = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <ConfirmButton text={text} width="100%" onPress={onPress} />
);

export const accounts = [
  { acctNo: '1', accountInString: '0123 456 789', alias: 'Lương', availableBalance: 12_500_000, currencyCode: 'VND' },
  { acctNo: '2', accountInString: '0987 654 321', alias: 'Du học', availableBalance: 2500, currencyCode: 'USD' },
  {
    acctNo: '3',
    accountInString: '0456 123 789',
    alias: 'Cửa hàng',
    availableBalance: 980_000,
    currencyCode: 'VND',
    indentifyNumber: 'SHOP 0001 8888',
  },
];
