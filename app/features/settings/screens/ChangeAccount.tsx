import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AccountItemSetting } from '../components/AccountItemSetting';
import { settingOperations } from '../state';

const CURRENT = { acctType: "'CA'", status: "'ACTV'", currencyCode: 'VND' };

/** The account that payments start from unless another one is chosen. */
export default function ChangeAccount() {
  const accounts = useSelector(({ setting }) => setting.accountComplete) ?? [];
  const [chosen, setChosen] = useState<string>();
  const [failed, setFailed] = useState(false);
  const [ask, busy] = useAsk();

  const load = async () => {
    const answer = await ask(settingOperations.getAccounts(CURRENT), { repeatable: true });
    setFailed(!answer.ok);
    return answer.ok;
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const choose = async (accNo: string) => {
    setChosen(accNo);
    await ask(settingOperations.setDefaultAccount({ accNo }), { repeatable: true });
    // Whatever came of it, the bank's own mark is what holds.
    await load();
    setChosen(undefined);
  };

  const held = accounts.find(({ isMaster }) => isMaster === 'Y') ?? accounts[0];
  return (
    <View style={styles.page}>
      <Topbar title={t('setting.change_acount')} />
      <ScrollView pointerEvents={chosen ? 'none' : 'auto'} contentContainerStyle={styles.list}>
        <Text style={styles.introduction}>{t('setting.desc_change_account')}</Text>
        {accounts.map((account) => (
          <AccountItemSetting
            key={account.acctNo}
            item={account}
            checked={account.acctNo === (chosen ?? held?.acctNo)}
            onSelectItem={() => choose(account.acctNo)}
          />
        ))}
        {!accounts.length && busy && <LoadingMark style={styles.waiting} />}
        {!accounts.length && !busy && failed && <RetryNotice text={t('setting.accounts_failed')} onRetry={load} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  list: { padding: scaled(16), gap: scaled(12) },
  introduction: { color: Colors.gray2, lineHeight: 21 },
  waiting: { alignSelf: 'center', marginTop: scaled(40) },
});
