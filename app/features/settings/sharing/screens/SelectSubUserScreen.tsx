import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bareNumber } from '#/core/utils/bare';
import { accountInSentence, accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { freePlaces, receiverFault, suggestions } from '../receivers';
import type { SelectSubUserParams } from '../routes';
import { shareNotiOperation } from '../state';
import { useSharing } from '../useSharing';

const LONGEST = 20;

/** Finds one more receiver by account number, or among those of the customer's other shares. */
export default function SelectSubUserScreen({ route }: ScreenProps<SelectSubUserParams>) {
  const { onResult, sharingList, accountNo } = route.params;
  const { overview, shares } = useSharing();
  const [typed, setTyped] = useState('');
  const [ask, busy] = useAsk();
  const known = overview ? suggestions(overview, accountNo, sharingList) : [];

  const find = async (no: string) => {
    if (!overview) return;
    if (freePlaces(overview, accountNo, sharingList) <= 0)
      return Utils.showAlertClose(t('share_noti.max_user', { most: overview.maxSharePerAccount ?? 5 }));
    const answer = await ask(shareNotiOperation.notificationUserInformation(no), { repeatable: true });
    if (!answer.ok) return;
    const found = answer.data?.data;
    if (!found?.subAcctName) return Utils.showAlertClose(t('share_noti.user_not_found'));
    const fault = receiverFault(overview, accountNo, sharingList, found);
    if (fault)
      return Utils.showAlertClose(t(fault, { user: `${accountInSentence(found.subAcctNo)} - ${found.subAcctName}` }));
    onResult(found);
    pop();
  };
  return (
    <FormPage
      title={t('share_noti.title')}
      subTitle={t('share_noti.signup_info')}
      busy={busy}
      loads={[shares]}
      onContinue={() => void find(typed)}
    >
      <FieldInput
        title={t('share_noti.share_user')}
        missing={!typed}
        value={typed}
        read={bareNumber}
        onChange={(text) => /^[A-Za-z0-9]*$/.test(text) && setTyped(text)}
        placeholder={t('share_noti.fill_acc')}
        maxLength={LONGEST}
        autoCapitalize="none"
      />
      {!!known.length && <Text style={styles.heading}>{t('share_noti.sharing_users')}</Text>}
      {known.map(({ subAcctNo, subAcctName }) => (
        <Touchable key={subAcctNo} onPress={() => void find(subAcctNo)} style={styles.row}>
          <Text style={styles.user}>{`${accountText(subAcctNo)} - ${subAcctName}`}</Text>
          <Icon name="icon-detail" size={22} color={Colors.brand} />
        </Touchable>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  heading: { padding: scaled(16), paddingBottom: scaled(4), color: Colors.faint },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginHorizontal: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  user: { flex: 1 },
});
