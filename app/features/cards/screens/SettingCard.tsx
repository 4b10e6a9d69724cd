import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { MenuItem } from '#/components/lists/MenuItem';
import { StatusTag } from '#/components/lists/StatusTag';
import { ContactBranchModal } from '#/components/messages/ContactBranchModal';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import { transferOperations } from '#/features/transfers/state/transfer';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { hasPin, isDebitable, useCard } from '../card';
import { CARD_STATUS } from '../codes/cardDetail';
import type { CardsRoutes } from '../routes';
import { useCardActions } from '../useCardActions';

/** What can be set for one card. */
export default function SettingCard({ route }: ScreenProps<CardsRoutes['SettingCard']>) {
  const creditItem = useCard(route.params.creditItem);
  const { cardType, title, status } = creditItem;
  const { showData, dialogs } = useCardActions(creditItem, (infoCard) =>
    push('ViewDetailCard', { data: creditItem, infoCard }),
  );
  const [lacksAccount, setLacksAccount] = useState(false);
  const [ask, busy] = useAsk();
  const works = status === CARD_STATUS.CARD_OK;

  const openDeduction = async () => {
    const { ok } = await ask(transferOperations.getRolloutAcc(), { repeatable: true });
    if (!ok) return;
    if (getState().transfer.rolloutAcc.some(isDebitable)) push('AutoDeduction', { creditItem });
    else setLacksAccount(true);
  };
  return (
    <Page ground title={t('view_account_card.setting_card')}>
      <ScrollView>
        <MenuItem text={t('view_account_card.viewCardInfo')} icon="icon-show" onPress={showData} />
        {cardType === 'C' && !common.checkSubCard(title) && (
          <MenuItem text={t('view_account_card.auto_deduction')} icon="account_hoantien" onPress={openDeduction} />
        )}
        {works && (
          <View>
            <MenuItem
              text={t('account.card_payment.on_off_payment')}
              icon="account_khoathe"
              leftColor={Colors.yellow}
              onPress={() => push('LimitAndTransactionV2Screen', { creditItem })}
            />
            <View style={styles.new}>
              <StatusTag kind="news" text={t('cards.new')} />
            </View>
          </View>
        )}
        {hasPin(creditItem) && (
          <MenuItem
            text={t('view_account_card.create_card_pin')}
            icon="doipinthe"
            onPress={() => push('CreateCardPinScreen', { creditItem })}
          />
        )}
      </ScrollView>
      {dialogs}
      <ContactBranchModal
        visible={lacksAccount}
        handleModal={setLacksAccount}
        title={t('view_account_card.not_account')}
        content={t('view_account_card.message_not_account')}
        titleButton={t('view_account_card.search_branch')}
        onContinue={() => {
          setLacksAccount(false);
          push('ATMScreen');
        }}
        onClose={() => setLacksAccount(false)}
      />
      <Loader modalVisible={busy} />
    </Page>
  );
}

const styles = StyleSheet.create({
  new: {
    position: 'absolute',
    top: 0,
    bottom: scaled(5),
    right: scaled(56),
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
