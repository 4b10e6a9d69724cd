import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AccountItemSetting } from '../components/AccountItemSetting';
import { settingOperations } from '../state';

/** The account that payments start from unless another one is chosen. */
export default function ChangeAccount() {
  const accounts = useSelector(({ setting }) => setting.accountComplete) ?? [];
  const [chosen, setChosen] = useState<string>();
  const [confirmed, setConfirmed] = useState<string>();
  const listed = useLoad(settingOperations.getAccounts);
  const [ask] = useAsk();

  const choose = async (accNo: string) => {
    setChosen(accNo);
    const { ok } = await ask(settingOperations.setDefaultAccount({ accNo }), { repeatable: true });
    // Whatever came of it, the bank's own mark is what holds; without a new list, what it has confirmed.
    await listed.retry();
    setChosen(undefined);
    if (ok) setConfirmed(accNo);
  };

  const held = accounts.find(({ isMaster }) => isMaster === 'Y') ?? accounts[0];
  return (
    <Page ground title={t('setting.change_acount')}>
      <ScrollView pointerEvents={chosen ? 'none' : 'auto'} contentContainerStyle={styles.list}>
        <Text style={styles.introduction}>{t('setting.desc_change_account')}</Text>
        {accounts.map((account) => (
          <AccountItemSetting
            key={account.acctNo}
            item={account}
            checked={account.acctNo === (chosen ?? (listed.failure && confirmed) ?? held?.acctNo)}
            onSelectItem={() => choose(account.acctNo)}
          />
        ))}
        <Loaded
          from={keptIn(accounts, listed)}
          failed={t('setting.accounts_failed')}
          empty={<EmptyState text={t('application.no_account')} />}
        />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: scaled(16), gap: scaled(12) },
  introduction: { color: Colors.quiet, lineHeight: 21 },
});
