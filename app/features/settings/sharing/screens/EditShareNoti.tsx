import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { InformationRow } from '#/components/lists/InformationRow';
import { FormPage } from '#/components/pages/FormPage';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ContentFields } from '../components/ContentFields';
import { contentOf, isSame } from '../content';
import type { EditShareNotiParams } from '../routes';
import { useShareChange } from '../useShareChange';
import { useSharing } from '../useSharing';

const VIRTUAL: Record<string, TextKey | undefined> = {
  M: 'share_noti.M_type',
  N: 'share_noti.N_type',
  P: 'share_noti.P_type',
};

/** What a share carries can change; account and receiver stay. */
export default function EditShareNoti({ route }: ScreenProps<EditShareNotiParams>) {
  const { item } = route.params;
  const [content, setContent] = useState(() => contentOf(item));
  const { accountList } = useSharing();
  const [start, busy] = useShareChange();
  const isChanged = !isSame(content, contentOf(item));

  const isVirtual = item.accountType === 'VIRTUAL';
  const virtualOf = (account?: PaymentAccount) =>
    account?.virtualAccounts?.find(({ vaNumber }) => vaNumber === item.accountNo);
  const account = accountList.find(
    (one) => [one.acctNo, one.indentifyNumber].includes(item.accountNo) || virtualOf(one),
  );
  const virtual = virtualOf(account);
  const kind = VIRTUAL[virtual?.vaType ?? ''];
  return (
    <FormPage
      title={t('share_noti.title')}
      subTitle={t('share_noti.signup_info')}
      topbar={{
        homeAlert: isChanged,
        homeAlerMess: t('share_noti.update_share_alert'),
        homeMessCancelTitle: t('action.cancel'),
      }}
      busy={busy}
      disabled={!isChanged || !(content.inclCredit || content.inclDebit)}
      onContinue={() => void start('update', item, content)}
    >
      {account ? (
        <SelectAccount
          isSingleAccount
          data={accountList}
          accountSelected={account}
          title={t('share_noti.main_account')}
        />
      ) : (
        <InformationRow title={t('share_noti.main_account')} content={accountText(item.accountNo)} />
      )}
      {isVirtual && (
        <InformationRow
          title={t('share_noti.va_account')}
          content={[accountText(item.accountNo), kind && t(kind)].filter(Boolean).join(' - ')}
        />
      )}
      <InformationRow
        title={t('share_noti.share_user')}
        content={`${accountText(item.subAcctNo)} - ${item.subAcctName}`}
      />
      <ContentFields value={content} onChange={setContent} isVirtual={isVirtual} />
      <View style={styles.note}>
        <Icon name="icon-interne" size={18} color={Colors.brand} />
        <Text style={styles.text}>{t('share_noti.note')}</Text>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: scaled(8), padding: scaled(16) },
  text: { flex: 1, fontSize: 14, lineHeight: scaled(20), color: Colors.quiet },
});
