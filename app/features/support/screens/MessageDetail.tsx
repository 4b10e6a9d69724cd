import { ScrollView, StyleSheet, View } from 'react-native';
import { FoldedSection } from '#/components/basics/FoldedSection';
import { Text } from '#/components/basics/Text';
import { HtmlView } from '#/components/documents/HtmlView';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLookup } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { font, scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { CATEGORY } from '../codes';
import { Fact } from '../components/Fact';
import { StatusText } from '../components/StatusText';
import { amountOf, isDispute, topicOf, withoutSeconds } from '../requestText';
import type { SupportRoutes } from '../routes';
import { messageOperations } from '../state/message';
import type { Feedback, RequestDetail, SupportMessage } from '../state/records';

/** The text as the customer wrote it, whatever page it came from. */
const LOOK = `<style>body { margin: 0; font-size: ${font(14)}px; } * { text-align: start !important; }</style>`;

const momentOf = (time?: string) => withoutSeconds(Utils.toStringServerTime(time));

function Answers({ answers }: { answers: Feedback[] }) {
  return (
    <FoldedSection title={t('optrans.QZB_answer')}>
      {answers.map(({ createTime, title }, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.line]}>
          <Text style={styles.time}>{momentOf(createTime)}</Text>
          <Text>{title}</Text>
        </View>
      ))}
    </FoldedSection>
  );
}

function Transaction({ request }: { request: RequestDetail }) {
  const byCreditCard = request.category?.toLowerCase() === CATEGORY.CREDIT;
  const facts = [
    [t('optrans.from_account'), byCreditCard ? request.cardNumber : accountText(request.debitAccount)],
    [t('optrans.transaction_amount'), amountOf(request)],
    [t('optrans.beneficiary_account'), request.cardNumber ? undefined : request.creditAccount],
    [t('optrans.time'), Utils.toStringServerDate(request.transactionDate)],
  ].filter((fact): fact is [string, string] => !!fact[1]);
  return (
    <FoldedSection title={t('optrans.transaction_details')}>
      {facts.map(([label, value], index) => (
        <View key={label} style={[styles.row, index > 0 && styles.line]}>
          <Fact label={label} value={value} />
        </View>
      ))}
    </FoldedSection>
  );
}

/** What the customer wrote, with the reply that came with it. */
const Words = ({ message, isAnswered }: { message: SupportMessage; isAnswered?: boolean }) => (
  <>
    <Fact label={t('optrans.content')} value={message.content} />
    {!isAnswered && <Fact label={t('optrans.QZB_answer')} value={message.acceptContent} />}
  </>
);

/** One request with what the bank has answered. */
export default function MessageDetail({ route }: ScreenProps<SupportRoutes['MessageDetail']>) {
  const { notification } = route.params ?? {};
  const workOrderCode = notification?.workOrderCode;
  const message = notification && 'content' in notification ? notification : undefined;
  const asked = useLookup(workOrderCode, messageOperations.viewRequest);
  const record = asked.data?.data;
  const request = record?.requestDetail ?? {};
  const answers = [record?.feedbackHistoryDtoList?.feedbackHistoryDtoList ?? []].flat();
  const dispute = isDispute(request);
  const topic = dispute ? topicOf(request.subcategory, request.item) : request.category;
  return (
    <Page ground title={t('investigate.title')}>
      {!record && !message && (
        <View style={styles.middle}>
          {workOrderCode ? (
            <Loaded from={{ ...asked, data: record }} failed={t('optrans.not_loaded')} />
          ) : (
            <Text>{t('optrans.no_request')}</Text>
          )}
        </View>
      )}
      {!record && message && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <Fact
              label={t('optrans.submit_time')}
              value={[message.strDate, message.strTime].filter(Boolean).join(' ')}
            />
            <Words message={message} />
          </View>
          {!!workOrderCode && <Loaded from={{ ...asked, data: record }} failed={t('optrans.not_loaded')} />}
        </ScrollView>
      )}
      {record && (
        <ScrollView contentContainerStyle={styles.content}>
          {!!answers.length && <Answers answers={answers} />}
          <View style={styles.card}>
            <View style={styles.head}>
              <Text style={styles.code}>
                {t('optrans.id')}: {request.workOrderCode}
              </Text>
              {!!request.status && <StatusText status={request.status} />}
            </View>
            <Fact label={t('optrans.reception_time')} value={momentOf(request.receptionDate)} />
            <Fact label={t('optrans.request_type')} value={topic} />
            {message && <Words message={message} isAnswered={!!answers.length} />}
            {!message && !!request.description && (
              <View>
                <Text style={styles.label}>{t('optrans.content')}</Text>
                <HtmlView fits html={LOOK + request.description} />
              </View>
            )}
          </View>
          {dispute && <Transaction request={request} />}
        </ScrollView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { gap: scaled(12), padding: scaled(16) },
  card: { gap: scaled(12), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  head: { flexDirection: 'row', gap: scaled(8) },
  code: { flex: 1, fontWeight: 'bold' },
  label: { fontSize: 12, color: Colors.neutral.color500 },
  row: { gap: scaled(4), paddingVertical: scaled(12) },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  time: { fontSize: 12, color: Colors.neutral.color500, textAlign: 'right' },
});
