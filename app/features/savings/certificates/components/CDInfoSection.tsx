import { StyleSheet } from 'react-native';
import { FoldedSection } from '#/components/basics/FoldedSection';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { Paper } from '../records';
import { day, money } from '../words';
import { CDInfoRow, PaperRows } from './facts';

export const CDInfoSection = ({ data }: { data: Paper }) => (
  <FoldedSection title={t('certificatesOfDeposit.viewItem.cDInfo')}>
    <PaperRows data={data} />
  </FoldedSection>
);

type SaleProps = { buyer?: string; date?: string; value?: number };

/** How the certificate is sold when it is due. */
export const SaleSection = ({ buyer, date, value }: SaleProps) => (
  <FoldedSection title={t('certificatesOfDeposit.viewItem.titleCollapse2')}>
    <Text style={styles.note}>{t('certificatesOfDeposit.viewItem.notePay')}</Text>
    <CDInfoRow title={t('certificatesOfDeposit.viewItem.fullNameBuy')} content={buyer} />
    <CDInfoRow title={t('certificatesOfDeposit.viewItem.transDate')} content={day(date)} />
    <CDInfoRow title={t('certificatesOfDeposit.viewItem.realValue')} content={money(value)} tip="realValue" />
  </FoldedSection>
);

const styles = StyleSheet.create({ note: { fontSize: 14, lineHeight: 20, color: Colors.quiet } });
