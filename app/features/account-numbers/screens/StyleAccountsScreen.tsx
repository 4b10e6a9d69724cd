import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { useOnScreen } from '#/components/hooks/useOnScreen';
import { MenuItem } from '#/components/lists/MenuItem';
import { MessageBox } from '#/components/messages/MessageBox';
import { Page } from '#/components/pages/Page';
import { usePendingLink } from '#/core/deepLinks/usePendingLink';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountInSentence } from '#/core/utils/figures';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors, TYPE_NUMBER } from '../rules';
import { type AccountStyle, FENGSHUI, NICKNAME, PHONE, STYLE_NAMES } from '../styles';
import { useAccounts } from '../useOfferedAccounts';
import { useOffer } from '../usePhoneNumber';

type Taken = { vaNumber: string; acctNo: string };

/** The customer's phone number can stand for one account only. */
const phoneInUse = (accounts: readonly PaymentAccount[]): Taken | undefined =>
  accounts
    .flatMap(({ acctNo, virtualAccounts }) => (virtualAccounts || []).map((one) => ({ ...one, acctNo })))
    .find(({ vaType }) => vaType === TYPE_NUMBER);

/** By the number of the link that leads here. */
const LINKED: Record<number, AccountStyle> = { 2: PHONE, 3: FENGSHUI, 4: NICKNAME };

const picture = (source: number) => <Image source={source} style={styles.picture} resizeMode="cover" />;

/** Which kind of number of their own the customer would like. */
export default function StyleAccountsScreen({ route }: ScreenProps<AccountNumbersRoutes['StyleAccountsScreen']>) {
  const [wanted, choose] = useState<AccountStyle>();
  const [taken, setTaken] = useState<Taken>();
  const [explains, setExplains] = useState(false);
  const { accounts, quota, isLoading } = useAccounts();
  useOffer();

  const open = useEffectEvent((dataChoice: AccountStyle) => {
    choose(undefined);
    const inUse = dataChoice === PHONE && phoneInUse(accounts);
    if (inUse) {
      setTaken(inUse);
      return setExplains(true);
    }
    if (!fengshuiSelectors.validateVa(accounts, quota)) return;
    const defaultAccount = route.params?.defaultAccount;
    if (dataChoice === FENGSHUI) push('FengShuiScreen', { defaultAccount });
    else push('FengShuiInput', { dataChoice, defaultAccount });
  });
  // What the customer has decides what else can be had.
  const isReady = useOnScreen() && !isLoading;
  useEffect(() => {
    if (isReady && wanted !== undefined) open(wanted);
  }, [isReady, wanted]);
  usePendingLink(({ INDEX }) => choose(LINKED[INDEX]));

  const close = () => setExplains(false);
  const manage = () => {
    close();
    push('ManagerVaScreen', { listVA: accounts[0]?.virtualAccounts || [] });
  };
  return (
    <Page ground title={t('fengshui.title_style_account')}>
      <MenuItem
        text={t(STYLE_NAMES[PHONE])}
        iconSvg={picture(Images.introduce_phone_number)}
        onPress={() => choose(PHONE)}
      />
      <MenuItem
        text={t(STYLE_NAMES[NICKNAME])}
        iconSvg={picture(Images.introduce_nickname)}
        onPress={() => choose(NICKNAME)}
      />
      <View style={styles.rule}>
        <Icon name="icon-interne" size={18} color={Colors.brand} />
        <Text style={styles.ruleText}>{t('fengshui.desc_rule')}</Text>
      </View>
      <MessageBox
        visible={explains}
        onDismiss={close}
        title={t('application.title_alert_notification')}
        buttons={[
          { text: t('action.action_back'), onPress: close },
          { text: t('fengshui.phone_taken_manage'), look: 'plain', onPress: manage },
        ]}
      >
        <MarkedText style={styles.notice}>
          {t('fengshui.phone_taken', { ...taken, acctNo: accountInSentence(taken?.acctNo) })}
        </MarkedText>
      </MessageBox>
      <Loader modalVisible={wanted !== undefined} />
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: 36, height: 36, borderRadius: Corners.card },
  rule: { flexDirection: 'row', gap: scaled(8), padding: scaled(16) },
  ruleText: { flex: 1, fontSize: 12, lineHeight: 18, fontWeight: 'bold', color: Colors.quiet },
  notice: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
