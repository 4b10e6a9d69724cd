import { FormPage } from '#/components/pages/FormPage';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { FoundNumbers } from '../components/FoundNumbers';
import type { AccountNumbersRoutes } from '../routes';
import { useNumberChoice } from '../useNumberChoice';
import { useNumberSearch } from '../useNumberSearch';

/** The free numbers with the customer's own digits. */
export default function FindAccResult({ route }: ScreenProps<AccountNumbersRoutes['FindAccResult']>) {
  const { keyword, sort, lenght, ...wish } = route.params;
  const search = useNumberSearch({ keyword, sort, lenght });
  const choice = useNumberChoice(wish, search.list);
  const isEmpty = search.list?.length === 0;
  return (
    <FormPage
      title={t('fengshui.register_fengshui_number')}
      subTitle={t('fengshui.input_acc')}
      topbar={{ homeAlert: true, homeAlerMess: t('fengshui.action_home') }}
      busy={choice.busy}
      button={isEmpty ? t('fengshui.action_find_number') : undefined}
      disabled={!isEmpty && !choice.chosen}
      onContinue={isEmpty ? () => pop() : choice.goOn}
    >
      <FoundNumbers isHoros={wish.isHoros} search={search} keyword={keyword} choice={choice} />
    </FormPage>
  );
}
