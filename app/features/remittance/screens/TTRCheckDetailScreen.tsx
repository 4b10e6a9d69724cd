/*
 * Looks up one tracing request and shows its facts, with two actions when the bank waits for an
 * answer: reply on the next screen or close the request. The list item from the route supplies the
 * status, which decides the title, the buttons and how the papers are named. The looked-up detail
 * supplies the content. Closing passes through a confirmation first, and its outcome is reported
 * by the tracing hook's notices.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Loaded } from '#/components/messages/Loaded';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { Page } from '#/components/pages/Page';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Helpers } from '#/themes/helpers';
import { CHECKING_CODE, TTR_CHECKING_STATUS } from '../codes';
import { SecondButton } from '../components/SecondButton';
import { DocumentFileView } from '../papers/DocumentFileView';
import type { TracingRequestDetail, TracingRequestItem } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { ReasonBox, ResponseThread, TracedOrder } from '../tracing/parts';
import { feeText, isInProgress, progressOf, reasonAt } from '../tracing/tracing';
import { useTracingCommand } from '../tracing/useTracingCommand';

/** What the papers of a request are called. One that needs an answer before its fee has come shows them under both names. */
function papersOf(item: TracingRequestItem): { title: TextKey; subTitles: TextKey[] } {
  // The two conditions are independent and may both hold. That case gives two subtitles, and each
  // of the others gives one, so there is always a paper section.
  const isOpen = isInProgress(item);
  const isWanted = item.status === TTR_CHECKING_STATUS.NEED_RESPONSE;
  const title = isOpen || isWanted ? 'ttr.list_doc_uploaded_' : 'ttr.customer_response';
  // The customer's own papers are left out in one case only: an answer is wanted and the request
  // is not in progress. If neither condition holds, they appear alone under the title for the
  // customer's response.
  const first = isOpen || !isWanted ? (['ttr.doc_of_customer'] as const) : [];
  return { title, subTitles: isWanted ? [...first, 'ttr.doc_need_checking'] : [...first] };
}

/**
 * Every paper section gets the same checklist and request code; only the headings differ. The
 * subtitles within one request are distinct, so they can serve as keys.
 */
function Facts({ item, detail }: { item: TracingRequestItem; detail: TracingRequestDetail }) {
  const { fee, feeAccNo, remark, conversion, checklist } = detail;
  const reason = reasonAt(detail.purposeCode);
  // A change of order information counts as costing something even when no fee has come, so
  // feeText then has to deal with a missing fee. For any other purpose, a fee of 0 or none is
  // shown as free.
  const costs = fee || detail.purposeCode === CHECKING_CODE.CHANGE_ORDER_INFO;
  const papers = papersOf(item);
  return (
    <>
      <TracedOrder item={item} detail={detail} />
      <ReasonBox title={t('ttr.reason')} reason={reason && t(reason)} />
      {isInProgress(item) && (
        <>
          <ReasonBox title={t('ttr.fee_for_checking')} reason={costs ? feeText(fee) : t('ttr.free')} />
          {!!feeAccNo && <ReasonBox title={t('ttr.account_pay_fee')} reason={accountText(feeAccNo)} />}
        </>
      )}
      <ReasonBox title={t('ttr.check_content')} reason={remark} />
      <ResponseThread content={conversion} />
      {papers.subTitles.map((subTitle) => (
        <DocumentFileView
          key={subTitle}
          isSingle
          title={t(papers.title)}
          subTitle={t(subTitle)}
          checkList={checklist}
          requestCode={item.requestCode}
        />
      ))}
    </>
  );
}

/** One question about an order: what was asked, what the bank has said, and what it wants to know. */
export default function TTRCheckDetailScreen({ route }: ScreenProps<RemittanceRoutes['TTRCheckDetailScreen']>) {
  const { data: item } = route.params;
  const found = useLookup(item.requestCode, ttrOperations.getTracingDetail);
  // Missing until the lookup succeeds. The reply button stays disabled until then, because the
  // next screen needs the detail, while closing needs only the request code.
  const detail = found.data;
  const question = useRef<NoticeHandle>(null);
  const { run, busy, notices } = useTracingCommand(t('ttr.close_require_checking'), t('ttr.close_checking_success'));
  // The title follows the progress of the request, and the general one stands in when no progress
  // is found for it.
  const title = progressOf(item)?.title;
  return (
    <Page title={t(title ?? 'ttr.tracing_management')}>
      <ScrollView style={Helpers.fill}>
        <Loaded from={found} failed={t('ttr.tracing_not_loaded')}>
          {(known) => <Facts item={item} detail={known} />}
        </Loaded>
      </ScrollView>
      {item.status === TTR_CHECKING_STATUS.NEED_RESPONSE && (
        <>
          <ConfirmButton
            text={t('ttr.response')}
            disabled={!detail || busy}
            onPress={() => detail && push('RequireCheckingScreen', { data: item, documentDetail: detail })}
          />
          <SecondButton
            text={t('ttr.close_checking')}
            loading={busy}
            onPress={() => question.current?.setVisible(true)}
          />
        </>
      )}
      <PopupConfirm
        ref={question}
        msg={t('ttr.close_checking_confirm')}
        leftBtn={t('ttr.cancel')}
        rightBtn={t('action.action_close')}
        onRightBtnPress={() => void run(ttrOperations.ttrCloseChecking(item.requestCode))}
      />
      {notices}
    </Page>
  );
}
