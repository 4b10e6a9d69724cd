import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ACCOUNT_TYPE } from '../codes';
import { NumberSearch } from '../components/NumberSearch';
import { programmeOf } from '../programme';
import type { PremiumNumbersRoutes } from '../routes';
import { useNumbers } from '../useNumbers';

/** Numbers that hold the digits of the customer's choice. */
export default function ChosenDigitsSearch({ route }: ScreenProps<PremiumNumbersRoutes['QuillaAccListSearchScreen']>) {
  const programme = programmeOf(route.name);
  const { accType = ACCOUNT_TYPE.TK_TU_CHON, searchKey } = route.params;
  const tell = (isFound: boolean) =>
    EventTracker.log(
      isFound ? 'quilla_custom_number_account_apprb_screenview' : 'quilla_no_custom_number_account_apprb_screenview',
      { data: { screen_name: route.name, ...(programme.isNewcomer && { screen_id: `id_${route.name}` }) } },
    );
  // Of a newcomer the bank learns only that they came to look.
  const numbers = useNumbers({
    accType,
    digits: searchKey,
    most: programme.most,
    onAnswer: programme.isNewcomer ? undefined : tell,
  });
  useVisit(route.key, () => programme.isNewcomer && tell(true));
  return (
    <NumberSearch
      programme={programme}
      title={t('quilla.customizedAccount')}
      numbers={numbers}
      digits={searchKey}
      none={t(programme.notFound)}
      onContinue={(accInfo) =>
        push(programme.payment, { accInfo, productType: accType, handleGetListHoros: numbers.reload })
      }
    />
  );
}
