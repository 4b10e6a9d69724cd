/*
 * Supplies the rows, the message thread and the popup that tracing screens are put together from.
 * The components keep no state of their own: values come in as props and edits go back through
 * callbacks. TracedOrder turns a request and its detail into route parameters for OrderCodeBox,
 * which shows the code through ReasonBox. CheckingFee and WritingBox mark their FormRow as missing
 * while something is still needed. ResponseThread turns its length test into a boolean, because a
 * bare 0 would be drawn as text outside a Text, which React Native refuses.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FormRow } from '#/components/fields/FormRow';
import { type NoticeHandle, PopupNotify } from '#/components/messages/NoticePopup';
import { reasonIn } from '#/core/answers';
import type { Load } from '#/core/load';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { TRANSFER_STATUS } from '../codes';
import { Section } from '../components/Section';
import type { FeeAndRate, TracingRequestDetail, TracingRequestItem, TracingResponseEntry } from '../records';
import type { RemittanceRoutes } from '../routes';
import { type CheckingOption, feeText, hasFee } from './tracing';

/** The order that a request is about, and the way to it. */
export const OrderCodeBox = ({
  orderCode,
  original,
}: {
  /**
   * Without a code the row still stands, with its title and an empty value.
   */
  orderCode?: string;
  /**
   * These are the route's own parameters, passed to push unchanged. Without them the link row is
   * left out and the code stands alone.
   */
  original?: RemittanceRoutes['OrderTransferDetailScreen'];
}) => (
  <>
    <ReasonBox title={t('ttr.order_code')} reason={orderCode} />
    {original && (
      <FormRow
        bottomline
        onPress={() => push('OrderTransferDetailScreen', original)}
        right={<Icon name="icon-detail" size={22} color={Colors.brand} />}
      >
        <Text style={styles.link}>{t('ttr.view_origin_order')}</Text>
      </FormRow>
    )}
  </>
);

/** The same for a request that the bank has, which knows its order by code. */
export const TracedOrder = ({ item, detail }: { item: TracingRequestItem; detail: TracingRequestDetail }) => (
  <OrderCodeBox
    orderCode={item.transactionRemitNo}
    original={{
      data: {
        transactionStatus: TRANSFER_STATUS.SUCCESS,
        requestCode: detail.refRequestCode,
        transactionRemitNo: item.transactionRemitNo,
      },
      isPreview: true,
    }}
  />
);

/** What the customer has said already. */
export const ReasonBox = ({ title, reason }: { title: string; reason?: string }) => (
  <FormRow title={title} bottomline>
    <Text style={styles.strong}>{reason}</Text>
  </FormRow>
);

/** Nobody agrees to a fee that they have not seen: the form waits until it is known. */
export function CheckingFee({ reason, from }: { reason: CheckingOption; from: Load<FeeAndRate | null> }) {
  // There is no fee both before an answer and when the answer is null, so the two cases are told
  // apart below by from.loading.
  const fee = from.data?.fee;
  // Undefined alone keeps the row open: a sum of 0 counts as known and is shown as a fee. For a
  // reason without a fee this is false from the start, whatever the lookup is doing, and the row
  // says that checking is free.
  const isOpen = hasFee(reason) && fee?.sumDisplay === undefined;
  // Open and no longer loading means that the lookup ended without a sum, be it by a failure or by
  // an answer that lacks one. Both show the error and the link to try again.
  const isFailed = isOpen && !from.loading;
  // An answer without a sum may bring no failure to explain it, so a general text steps in. The
  // same text serves as the missing mark while loading and as the error afterwards.
  const fault = reasonIn(from.failure) ?? t('ttr.fee_not_known');
  return (
    <FormRow
      title={t('ttr.fee_for_checking')}
      bottomline
      missing={isOpen && fault}
      error={isFailed && fault}
      right={isFailed && <TextLink text={t('application.try_again')} onPress={from.retry} />}
    >
      {isOpen ? (
        from.loading && <LoadingMark />
      ) : (
        <Text style={styles.strong}>{hasFee(reason) && fee ? feeText(fee) : t('ttr.free')}</Text>
      )}
    </FormRow>
  );
}

/**
 * The text goes to onChange as typed, up to 500 characters. Trimming serves the missing mark
 * alone, so three spaces still count as nothing written.
 */
type WritingProps = { title: string; placeholder: string; value: string; onChange: (text: string) => void };

/** What the customer has to say, in as many lines as it takes. */
export const WritingBox = ({ title, placeholder, value, onChange }: WritingProps) => (
  <FormRow title={`${title} *`} bottomline missing={!value.trim()}>
    <ExpandingTextInput
      accessibilityLabel={title}
      placeholder={placeholder}
      maxLength={500}
      value={value}
      onChangeText={onChange}
      inRow
    />
  </FormRow>
);

/** What the bank and the customer have written to each other. */
export const ResponseThread = ({ content }: { content?: readonly TracingResponseEntry[] }) =>
  !!content?.length && (
    <Section title={t('ttr.response_info')}>
      <View style={styles.thread}>
        {content.map(({ radEvoderod: isBank, comment }, index) => (
          <View key={index} accessible style={[styles.bubble, !isBank && styles.own]}>
            <Text style={styles.strong}>{t(isBank ? 'ttr.bank_says' : 'ttr.customer_response')}</Text>
            <Text style={styles.comment}>{comment}</Text>
          </View>
        ))}
      </View>
    </Section>
  );

/**
 * The ref is a plain prop here, so the spread hands it to PopupNotify along with the title and
 * message. Whoever holds it opens the popup with setVisible.
 */
type NoticeProps = { ref: Ref<NoticeHandle>; title: string; msg: string };

/** The bank has it; what comes of it shows among the requests. */
export const TracingNotice = (props: NoticeProps) => (
  <PopupNotify
    {...props}
    titleBtn={t('ttr.tracing_management')}
    onBtnPress={() => {
      // The pop has to come first: after the push it would act on a stack that already has the
      // list of requests on top.
      popToPop();
      push('TTRManageCheckScreen');
    }}
  />
);

/**
 * In the thread, own must follow bubble in the style array, since it overrides the side and the
 * background. The width limit of 88% leaves a gap at the far edge, which shows whose message it is
 * even when the text is long.
 */
const styles = StyleSheet.create({
  strong: { fontWeight: '600' },
  link: { fontWeight: '600', color: Colors.brand },
  thread: { gap: scaled(8), padding: scaled(16) },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '88%',
    gap: scaled(4),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  own: { alignSelf: 'flex-end', backgroundColor: Colors.brandTint },
  comment: { lineHeight: scaled(22) },
});
