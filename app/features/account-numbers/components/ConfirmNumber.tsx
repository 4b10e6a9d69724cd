import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { FormPage } from '#/components/pages/FormPage';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  title: string;
  /** Asked before the order is left by the home button. */
  leaving?: string;
  accountTitle: string;
  account: { no: string; name?: string };
  balance?: number;
  busy?: boolean;
  onConfirm: () => void;
  /** What is bought, and what it costs. */
  children: ReactNode;
};

/** The last look at a number before it is paid for. */
export const ConfirmNumber = ({ title, leaving, busy = false, onConfirm, ...props }: Props) => (
  <FormPage
    title={title}
    subTitle={t('transfer.title_confirm')}
    topbar={leaving ? { homeAlert: true, homeAlerMess: leaving } : undefined}
    busy={busy}
    onContinue={onConfirm}
    button={t('fengshui.confirm_button')}
  >
    <View style={styles.rows}>
      <ConfirmItem
        title={props.accountTitle}
        content={[accountText(props.account.no), props.account.name].filter(Boolean).join(' - ')}
        subAmount={props.balance}
      />
      <Text accessibilityRole="header" style={styles.heading}>
        {t('fengshui.identify_account_info')}
      </Text>
      {props.children}
    </View>
  </FormPage>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16) },
  heading: {
    paddingTop: scaled(20),
    paddingBottom: scaled(4),
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.text,
  },
});
