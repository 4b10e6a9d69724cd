import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { locationPermissionOnce } from '#/analytics/locationPermissionOnce';
import { Icon } from '#/components/basics/Icon';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TermsContentViewer, type TermsDocument } from '#/components/documents/TermsContentViewer';
import { IconCheckBox } from '#/components/fields/TermsCheckBox';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes';
import { scaled } from '#/themes/scale';
import { NewEkycService } from '../service';
import type { NewEkycStepProps } from '../step';

/** The main terms, which are read to their end, and the others behind a link. */
export function NewEkycTnc({ cacheData, setLoading, onCompleted, onFailed }: NewEkycStepProps) {
  const [terms, setTerms] = useState<{ main?: TermsDocument; others: TermsDocument[] }>({ others: [] });
  // Who comes back has read them.
  const [hasRead, setRead] = useState(!!cacheData.tncCodes);
  const [agrees, setAgrees] = useState(hasRead);
  const [agreesToOthers, setAgreesToOthers] = useState(hasRead);
  const viewer = useRef<{ scrollEnd: () => void }>(null);
  const { main, others } = terms;

  const load = useEffectEvent(async () => {
    setLoading(true);
    try {
      const codes = (await NewEkycService.getCategory('TNC_CODES'))?.data?.value?.map((one) => one.optionValue) ?? [];
      const contents = (await NewEkycService.getTncByTermCodes(codes))?.data?.termContents ?? [];
      const isMain = ({ code }: TermsDocument) => code === codes[0];
      setTerms({ main: contents.find(isMain), others: contents.filter((one) => !isMain(one)) });
    } catch (error) {
      onFailed({ ...(error as object), isEndFlow: true });
    } finally {
      setLoading(false);
    }
    locationPermissionOnce().catch(() => {});
  });
  useEffect(() => {
    EventTracker.log('onboarding_tnc_screenview', { data: { screen_name: 'NewEkycTnc' } });
    void load();
  }, []);

  const goOn = () => {
    EventTracker.log('onboarding_tnc_tap_button_continue', { data: { screen_name: 'NewEkycTnc' } });
    onCompleted({ tncCodes: [main, ...others].flatMap((one) => one?.code ?? []) });
  };
  const toOthers = () => push('RuleTnc', { data: { termList: others } });
  const [before, link, after] = [t('newEkyc.tnc.confirm1'), t('newEkyc.tnc.confirm2'), t('newEkyc.tnc.confirm3')];
  const marked = `${before} <b>${link}</b> ${after}`;

  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {main?.title}
      </Text>
      <View style={styles.terms}>
        <TermsContentViewer ref={viewer} data={main} scrollEndEvent={(isEnd) => isEnd && setRead(true)} />
        {!!main && !hasRead && (
          <Touchable onPress={() => viewer.current?.scrollEnd()} style={styles.toEnd}>
            <Text style={styles.toEndText}>{t('newEkyc.tnc.scrollEnd')}</Text>
            <Icon name="chevron-down" size={16} color={Colors.white} />
          </Touchable>
        )}
      </View>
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
            {marked}
          </MarkedText>
        </View>
        <ConfirmButton text={t('newEkyc.tnc.submit')} disabled={!(main && agrees && agreesToOthers)} onPress={goOn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: scaled(20), paddingBottom: scaled(12), fontSize: 16, fontWeight: 'bold', lineHeight: 26 },
  terms: { flex: 1 },
  toEnd: {
    position: 'absolute',
    bottom: scaled(12),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    minHeight: 44,
    paddingHorizontal: scaled(20),
    borderRadius: 22,
    backgroundColor: Colors.primary2,
  },
  toEndText: { color: Colors.white, fontWeight: '600' },
  foot: { paddingTop: scaled(14), borderTopWidth: 1, borderTopColor: Colors.line, gap: scaled(12) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: scaled(12), paddingHorizontal: scaled(20) },
  sentence: { flex: 1, lineHeight: 21 },
  link: { color: Colors.primary2, textDecorationLine: 'underline' },
});
