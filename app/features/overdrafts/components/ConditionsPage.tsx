import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { HtmlView } from '#/components/documents/HtmlView';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { Page } from '#/components/pages/Page';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { openSecure } from '../openSecure';

type Props = {
  title: string;
  subTitle: string;
  heading: string;
  /** As the bank has written them. */
  conditions?: string;
  agreement: string;
  busy: boolean;
  onConfirm: () => void;
};

/** What an overdraft is granted under, and the customer's agreement to it. */
export function ConditionsPage({ title, subTitle, heading, conditions, agreement, busy, onConfirm }: Props) {
  const [agreed, setAgreed] = useState(false);
  return (
    <Page title={title} subTitle={subTitle}>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      <HtmlView html={conditions ?? ''} onLink={openSecure} style={styles.conditions} />
      <View style={styles.agreement} pointerEvents={busy ? 'none' : 'auto'}>
        <TermsConditionRow text={agreement} onChecked={setAgreed} />
      </View>
      <ConfirmButton disabled={!agreed} loading={busy} onPress={onConfirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: scaled(16),
    marginBottom: scaled(8),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
    fontWeight: 'bold',
    textTransform: 'uppercase',
  },
  conditions: { flex: 1 },
  agreement: { paddingTop: scaled(8), paddingHorizontal: scaled(16) },
});
