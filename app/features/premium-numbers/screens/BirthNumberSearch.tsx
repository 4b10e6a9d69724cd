import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { NumberSearch } from '../components/NumberSearch';
import { programmeOf } from '../programme';
import { readingOf } from '../readings';
import type { PremiumNumbersRoutes } from '../routes';
import { useNumbers } from '../useNumbers';

/** All numbers of a kind that suits the customer's birthday: pattern by pattern, or by digits of their choice. */
export default function BirthNumberSearch({ route }: ScreenProps<PremiumNumbersRoutes['FengshuiAccListSearchScreen']>) {
  const programme = programmeOf(route.name);
  const { accountList, ...foundBy } = route.params;
  const { accType, defaultPageIndex: startAt, suggestPattern: patterns } = foundBy;
  const numbers = useNumbers({ accType, seed: accountList, patterns, startAt, most: programme.most });
  return (
    <NumberSearch
      programme={programme}
      title={t(readingOf(accType).title)}
      numbers={numbers}
      none={t(numbers.isIdle ? 'quilla.please_input_character_for_search' : programme.notFound)}
      onContinue={(accInfo) =>
        push(programme.payment, {
          ...foundBy,
          accInfo,
          productType: accType,
          handleGetListHoros: numbers.reload,
        })
      }
    />
  );
}
