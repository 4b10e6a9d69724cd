import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Tick } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { type ChangeKind, type DealState, IDSellType } from '../codes';
import { type Step, stepsOf } from '../deal';
import type { CDDealDetail } from '../records';
import { DealTag } from './DealTag';

type Props = {
  dealStatus?: DealState;
  detail: CDDealDetail;
  /** The kind of a change that waits for the customer. */
  idType?: ChangeKind;
  onConfirm?: (kind: ChangeKind) => void;
  onShowInfo?: (kind: ChangeKind) => void;
};

/** Where a certificate stands, step by step. */
export function CDDealProgress({ dealStatus, detail, ...change }: Props) {
  const steps = stepsOf(dealStatus, detail);
  return steps.map((step, index) => (
    <CdCircleItem key={step.title} {...change} item={step} index={index} isLast={index === steps.length - 1} />
  ));
}

type ItemProps = Omit<Props, 'dealStatus' | 'detail'> & { item: Step; index: number; isLast: boolean };

function CdCircleItem({ item, index, isLast, idType, onConfirm, onShowInfo }: ItemProps) {
  const { title, status, content, strong, moreInfo, showBtnConfirm } = item;
  const isNow = status === 'processing';
  return (
    <View style={styles.step}>
      <View style={styles.side}>
        <View style={[styles.marker, isNow && styles.now, status === 'passed' && styles.passed]}>
          {status === 'passed' ? (
            <Tick size={12} color={Colors.white} />
          ) : (
            <Text style={[styles.number, isNow && styles.nowText]}>{index + 1}</Text>
          )}
        </View>
        {!isLast && <View style={[styles.line, status === 'passed' && styles.linePassed]} />}
      </View>
      <View style={[styles.body, !isLast && styles.gap]}>
        <Text style={[styles.title, isNow && styles.nowTitle]}>{title}</Text>
        {idType && index === 0 && (
          <View style={styles.tag}>
            <DealTag idType={idType} />
            {idType === IDSellType.CHANGE_DATE && (
              <Touchable
                hitSlop={12}
                onPress={() => onShowInfo?.(idType)}
                accessibilityLabel={t('spoken.icon-interne')}
              >
                <Icon name="icon-interne" size={18} color={Colors.faint} />
              </Touchable>
            )}
          </View>
        )}
        {moreInfo?.map((line) => (
          <Text key={line} style={styles.fact}>
            {line}
          </Text>
        ))}
        {!!content && (
          <Text style={styles.fact}>
            {content}
            {!!strong && <Text style={styles.strong}>{strong}</Text>}
          </Text>
        )}
        {showBtnConfirm && idType && (
          <Touchable onPress={() => onConfirm?.(idType)} hitSlop={4} style={styles.confirm}>
            <Text style={styles.confirmText}>{t('certificatesOfDeposit.deal.confirmNow')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: scaled(10) },
  side: { alignItems: 'center' },
  marker: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    borderWidth: 1.5,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  now: { borderColor: Colors.primary3, backgroundColor: Colors.lightOrange2 },
  passed: { borderColor: Colors.color_check, backgroundColor: Colors.color_check },
  number: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: Colors.quiet },
  nowText: { color: Colors.primary3 },
  line: { flex: 1, width: 2, marginVertical: 2, backgroundColor: Colors.line },
  linePassed: { backgroundColor: Colors.color_check },
  body: { flex: 1, gap: scaled(4), paddingTop: 2 },
  gap: { paddingBottom: scaled(16) },
  title: { fontSize: 14, color: Colors.text },
  nowTitle: { fontWeight: '600', color: Colors.primary3 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: scaled(10) },
  fact: { fontSize: 14, lineHeight: 20, color: Colors.quiet },
  strong: { fontWeight: 'bold', color: Colors.text },
  confirm: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 40,
    marginTop: scaled(6),
    paddingHorizontal: scaled(20),
    borderRadius: Corners.round,
    backgroundColor: Colors.primary3,
  },
  confirmText: { fontWeight: 'bold', color: Colors.white },
});
