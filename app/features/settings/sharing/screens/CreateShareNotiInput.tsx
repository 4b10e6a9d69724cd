import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormRow } from '#/components/fields/FormRow';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ContentFields } from '../components/ContentFields';
import { NOTHING } from '../content';
import { freePlaces } from '../receivers';
import type { SubUser } from '../state';
import { useSharing } from '../useSharing';

/** Whose notices are shared, with whom, and which. */
export default function CreateShareNotiInput() {
  const { accountList, overview, accounts, shares } = useSharing();
  const [account, setAccount] = useState<PaymentAccount>();
  const [receivers, setReceivers] = useState<SubUser[]>([]);
  const [content, setContent] = useState(NOTHING);

  const choose = (next: PaymentAccount) => {
    setAccount(next);
    if (next.acctNo === account?.acctNo) return;
    setReceivers([]);
    setContent({ ...NOTHING, tranHistoryShare: content.tranHistoryShare });
  };
  const add = () => {
    if (!account || !overview) return;
    const { acctNo: accountNo } = account;
    const most = overview.maxSharePerAccount;
    if (most && freePlaces(overview, accountNo, receivers) <= 0) return Utils.toast(t('share_noti.max_user', { most }));
    const onResult = (user: SubUser) => setReceivers((all) => [...all, user]);
    push('SelectSubUserScreen', { onResult, sharingList: receivers, accountNo });
  };
  return (
    <FormPage
      title={t('share_noti.title')}
      subTitle={t('share_noti.signup_info')}
      busy={false}
      loads={[accounts, shares]}
      disabled={!account}
      onContinue={() =>
        account && push('CreateShareNotiConfirm', { ...content, selectedAcc: account, sharingList: receivers })
      }
    >
      <SelectAccount
        isDropdown
        isSingleAccount={accountList.length < 2}
        data={accountList}
        accountSelected={account}
        onSelectAccount={choose}
        title={t('share_noti.main_account')}
      />
      <FormRow
        title={t('share_noti.share_user')}
        bottomline
        missing={!receivers.length && t('application.choose_this')}
        titleRight={
          <Touchable
            onPress={() => Utils.showAlertClose(t('share_noti.choose_account_info'))}
            hitSlop={14}
            accessibilityLabel={t('spoken.icon-interne')}
          >
            <Icon name="icon-interne" size={18} color={Colors.brand} />
          </Touchable>
        }
      >
        {receivers.map((user) => (
          <View key={user.subAcctNo} style={styles.line}>
            <Text style={styles.user}>{`${accountText(user.subAcctNo)} - ${user.subAcctName}`}</Text>
            <Touchable
              onPress={() => setReceivers(receivers.filter((one) => one !== user))}
              accessibilityLabel={`${t('action.action_delete')} ${user.subAcctName}`}
              style={styles.remove}
            >
              <Icon name="minus-circle" size={22} color={Colors.gray300} />
            </Touchable>
          </View>
        ))}
        <Touchable onPress={add} style={styles.line}>
          <Text style={styles.prompt}>{t('share_noti.holder_account')}</Text>
          <Icon name="icon-detail" size={22} color={Colors.brand} />
        </Touchable>
      </FormRow>
      <ContentFields value={content} onChange={setContent} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44, gap: scaled(8) },
  user: { flex: 1, fontWeight: 'bold' },
  remove: { width: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  prompt: { color: Colors.faint },
});
