/*
 * Lays out the confirmation screen of a prepared order. The facts, the certificate's figures, the
 * extras and the note scroll, while the terms and the button stay in place below. Agreement is
 * local state: OrderTerms sets it and the button reads it, so the button stays disabled until the
 * terms are ticked. The caller owns busy and does the actual work in onConfirm.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { Paper, Prepared } from '../records';
import { CDInfoSection } from './CDInfoSection';
import { FactCard } from './facts';
import { OrderTerms } from './OrderTerms';

type Props = {
  order: Prepared & Paper;
  /** The facts of the order. */
  children: ReactNode;
  /** Folded away below them, beside the certificate's own figures. */
  more?: ReactNode;
  /**
   * An empty string counts as no note, so no bare text lands outside a Text.
   */
  note?: string;
  /**
   * While true, both the scrolling part and the terms ignore touches, so the tick cannot be
   * changed by touch under a running order.
   */
  busy: boolean;
  onConfirm: () => void;
};

/** A prepared order as the bank understood it: the customer accepts its terms and gives the word for it. */
export function ConfirmCertificate({ order, children, more, note, busy, onConfirm }: Props) {
  // Starts unticked on each mount. An instance that is handed another order keeps its tick.
  const [agreed, setAgreed] = useState(false);
  return (
    <Page ground title={t('certificatesOfDeposit.title')} subTitle={t('certificatesOfDeposit.viewItem.title')}>
      <ScrollView pointerEvents={busy ? 'none' : 'auto'} contentContainerStyle={styles.content}>
        <FactCard>{children}</FactCard>
        <CDInfoSection data={order} />
        {more}
        {!!note && <Text style={styles.note}>{note}</Text>}
      </ScrollView>
      <View pointerEvents={busy ? 'none' : 'auto'} style={styles.terms}>
        <OrderTerms termsId={order.tncTermMappingId} checked={agreed} output={setAgreed} />
      </View>
      <ConfirmButton
        text={t('certificatesOfDeposit.confirm')}
        disabled={!agreed}
        loading={busy}
        onPress={onConfirm}
        style={styles.foot}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(24) },
  terms: { paddingHorizontal: scaled(20), backgroundColor: Colors.white },
  foot: { backgroundColor: Colors.white },
  note: { paddingHorizontal: scaled(4), fontSize: 14, lineHeight: 20, color: Colors.quiet },
});
