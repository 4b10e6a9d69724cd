import { RefreshControl, ScrollView } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { pop, push } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { isInUse, listCards } from '#/features/cards/card';
import { Colors } from '#/themes/colors';
import { callBank, findBranch, tellWays } from '../notices';
import { getListCardAccept } from '../reissue';
import { openCardOperations } from '../state/opencard';
import { useCardAccounts } from '../useCardAccounts';
import { useDebitCardPress } from '../useDebitCardPress';
import { useOpenCreditPress } from '../useOpenCreditPress';

/** Every card that can be had without going to a branch. */
export default function OpenOnlineCardScreen() {
  const { isCheckingPreApproved, onOpenCreditPress } = useOpenCreditPress();
  const { onOpenDebitPress, isCheckingDebit, accountPicker } = useDebitCardPress();
  const { accounts, load } = useCardAccounts();
  const [ask, asking] = useAsk();

  /** The customer's cards may have been loaded long ago, or never. */
  const reissue = async () => {
    const loaded = accounts.length > 0 || (await load());
    const codes = await ask(openCardOperations.getListContractId(), { repeatable: true });
    const { cardList: held, accountPayment } = getState().account;
    const cards = held.length ? held : await ask(listCards(), { repeatable: true }).then((one) => one.ok && one.data);
    if (!loaded || !codes.ok || !cards) return;
    const isHasCardValid = getListCardAccept(cards, codes.data).length > 0;
    if (accountPayment.some(isInUse) && isHasCardValid) return push('CardListScreen');
    const leave = (way: typeof callBank) => ({
      ...way,
      go: () => {
        pop();
        way.go();
      },
    });
    tellWays(t('view_card.title_popup'), t('view_card.content_popup'), [leave(callBank), leave(findBranch)], pop);
  };
  /** What is offered depends on the accounts and cards that the customer has by now. */
  const refresh = () => void Promise.all([load(), ask(listCards(), { repeatable: true })]);
  return (
    <Page ground title={t('account.open_online_card.title')}>
      <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} tintColor={Colors.brand} />}>
        <MenuItem
          leftColor={Colors.yellow}
          text={t('pre_approve.open_card_online_menu.menu.open_credit')}
          icon="icon-the-tindung"
          onPress={onOpenCreditPress}
        />
        <MenuItem
          leftColor={Colors.yellow}
          text={t('account.open_online_card.reissue_card')}
          icon="icon-ttr-exchange"
          onPress={reissue}
        />
        <MenuItem
          leftColor={Colors.yellow}
          text={t('international_debit_card.open_card_debit_pexrao')}
          icon="icon-the-thanhtoan"
          onPress={onOpenDebitPress}
        />
      </ScrollView>
      {accountPicker}
      <Loader modalVisible={isCheckingPreApproved || isCheckingDebit || asking} />
    </Page>
  );
}
