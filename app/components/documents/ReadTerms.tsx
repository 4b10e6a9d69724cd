import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { IconCheckBox } from '#/components/fields/TermsCheckBox';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { TermsDocument } from './TermsContentViewer';
import { TermsToRead } from './TermsToRead';

type Props = {
  main?: TermsDocument;
  others: TermsDocument[];
  /** Who comes back has read and accepted them. */
  agreed?: boolean;
  /** Stands above the text. */
  note?: string | false;
  button?: string;
  busy?: boolean;
  onAgree: () => void;
};

/** Terms of which the main ones are read to their end, and the others stand behind a link. */
export function ReadTerms({ main, others, agreed = false, note, button, busy, onAgree }: Props) {
  const [hasRead, setRead] = useState(agreed);
  const [agrees, setAgrees] = useState(agreed);
  const [agreesToOthers, setAgreesToOthers] = useState(agreed);
  const toOthers = () => push('RuleTnc', { data: { termList: others } });
  const [before, link, after] = [t('newEkyc.tnc.confirm1'), t('newEkyc.tnc.confirm2'), t('newEkyc.tnc.confirm3')];
  const sentence = `${before} <b>${link}</b> ${after}`;
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {main?.title}
      </Text>
      {!!main && !!note && <Text style={styles.note}>{note}</Text>}
      <TermsToRead terms={main} hasRead={hasRead} onRead={() => setRead(true)} toEnd={t('newEkyc.tnc.scrollEnd')} />
      <View style={styles.foot}>
        <View style={styles.row}>
          <IconCheckBox
            checked={agrees}
            output={setAgrees}
            disable={!hasRead}
            accessibilityLabel={t('newEkyc.tnc.termCondition')}
          />
          <Text style={styles.sentence}>{t('newEkyc.tnc.termCondition')}</Text>
        </View>
        <View style={styles.row}>
          <IconCheckBox
            checked={agreesToOthers}
            output={setAgreesToOthers}
            accessibilityLabel={`${before} ${link} ${after}`}
          />
          <MarkedText style={styles.sentence} boldStyle={styles.link} onPressBold={toOthers}>
            {sentence}
          </MarkedText>
        </View>
        <ConfirmButton text={button} loading={busy} disabled={!(main && agrees && agreesToOthers)} onPress={onAgree} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: scaled(20), paddingBottom: scaled(12), fontSize: 16, fontWeight: 'bold', lineHeight: 26 },
  note: { paddingHorizontal: scaled(20), paddingBottom: scaled(12), color: Colors.quiet },
  foot: { paddingTop: scaled(14), borderTopWidth: 1, borderTopColor: Colors.line, gap: scaled(12) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: scaled(12), paddingHorizontal: scaled(20) },
  sentence: { flex: 1, lineHeight: 21 },
  link: { color: Colors.brand, textDecorationLine: 'underline' },
});
