/*
 * Shows one remittance file and offers what can be done with it. The route's row gives the request
 * code, under which the details are loaded; until they arrive, both actions are disabled. An order
 * passes the row and the details on to the transfer screen. Sending the file again first asks for
 * confirmation, then builds a new request from the loaded details and reuses the existing request
 * code.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { Page } from '#/components/pages/Page';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Helpers } from '#/themes/helpers';
import { BUSINESS, STATUS_MANAGE } from '../codes';
import { FileFields } from '../form/FileFields';
import { SentNotice } from '../form/SentNotice';
import { useSending } from '../form/useSending';
import { valuesOf } from '../form/values';
import { areOrdersTaken } from '../order/hours';
import { DocumentFileView } from '../papers/DocumentFileView';
import type { FileDetail } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

type Params = RemittanceRoutes['DocumentDetailScreen'];

/**
 * The invalid flag changes the title of an approved file alone; for the other statuses it has no
 * effect here. Without a status the general title is used.
 */
function titleOf({ docStatus, isInvalidDoc }: Params): TextKey {
  if (!docStatus) return 'ttr.document_detail';
  const titles = {
    [STATUS_MANAGE.PROCESSING]: 'ttr.document_detail_processing',
    [STATUS_MANAGE.APPROVED]: isInvalidDoc ? 'ttr.document_detail_invalid' : 'ttr.document_detail_valid',
    [STATUS_MANAGE.EXPIRED]: 'ttr.document_detail_expired',
    [STATUS_MANAGE.NEED_SUPPLEMENT]: 'ttr.document_detail_missing',
  } as const;
  return titles[docStatus];
}

/** A file as the bank holds it, to be approved once more. */
const sameAgain = ({ customer, ...detail }: FileDetail) => ({
  type: BUSINESS.CREATE_DOC,
  data: {
    currency: detail.currency,
    purposeCode: detail.purposeCode,
    amount: detail.amount,
    presenterIdentity: detail.presenterIdentity,
    presenterType: detail.presenterType,
    beneficiaryAccountNumber: detail.beneficiaryAccountNumber,
    beneficiaryBankCode: detail.beneficiaryBankCode,
    beneficiaryName: detail.beneficiaryName,
    beneficiaryAddress: detail.beneficiaryAddress,
    intermediaryBankCode: detail.intermediaryBankCode,
    paymentAccNo: detail.paymentAccNo,
    transitCode: detail.transitCode,
    remark: detail.remark,
    customerName: customer?.name,
    customerAddress: customer?.address,
    customerEmail: customer?.emails?.[0],
  },
});

/** One remittance file to read. Money is sent under it, or it goes to the bank once more. */
export default function DocumentDetailScreen({ route }: ScreenProps<Params>) {
  const { data: row, isProcessing, isInvalidDoc } = route.params;
  const { requestCode, purposeCode, type, subType } = row;
  // The details belong to this request code, while the subtitle and the purpose of the fields come
  // from the row, so the title area does not have to wait for the lookup.
  const file = useLookup(requestCode, ttrOperations.getDocumentDetail);
  const detail = file.data;
  const { send, busy, notice } = useSending();
  // The popup is opened through this handle and keeps its own visibility, so this screen holds no
  // state for it.
  const question = useRef<NoticeHandle>(null);
  useVisit(route.key, undefined, () => dispatch(ttrOperations.reset()));

  // Whether orders are taken is checked before the remaining amount, so a file that is both
  // refused there and used up does not show the second alert.
  const order = () => {
    if (!detail || !areOrdersTaken(detail)) return;
    // Just an exact 0 stops the order. A remaining amount that is missing lets it go on to the
    // transfer screen.
    if (detail.remainingAmount === 0) return Utils.alert('', t('ttr.all_sent'));
    // The file's remark becomes the first transfer content, or an empty text where the file has
    // none.
    push('TTRTransferScreen', { summary: row, documentDetail: detail, transferContent: detail.remark ?? '' });
  };
  // The two buttons depend on separate flags, so a file that is invalid but not in processing
  // shows both. The second one merely opens the question; sending starts from the popup's right
  // button, which does nothing while the details are missing. The request is built from the
  // details at that moment, with the first of the customer's emails and without the checklist, and
  // the code function returns the known request code instead of obtaining another.
  return (
    <Page title={t(titleOf(route.params))} subTitle={Utils.getTTRPurpose(type, subType, purposeCode)}>
      <ScrollView style={Helpers.fill}>
        <Loaded from={file} failed={t('ttr.file_not_loaded')}>
          {(held) => (
            <>
              <FileFields values={valuesOf(held)} hasAmount={!!held.amount} purposeCode={purposeCode} />
              <DocumentFileView
                title={t('ttr.list_doc_uploaded')}
                checkList={held.checklist}
                requestCode={requestCode}
              />
            </>
          )}
        </Loaded>
      </ScrollView>
      {!isProcessing && <ConfirmButton text={t('ttr.create_transfer_order')} disabled={!detail} onPress={order} />}
      {isInvalidDoc && (
        <ConfirmButton
          text={t('ttr.submit_qzb')}
          disabled={!detail}
          loading={busy}
          onPress={() => question.current?.setVisible(true)}
        />
      )}
      <PopupConfirm
        ref={question}
        msg={t('ttr.confirm_qzb_approve')}
        leftBtn={t('ttr.review')}
        rightBtn={t('ttr.send')}
        onRightBtnPress={() =>
          detail &&
          void send(
            () => sameAgain(detail),
            async () => requestCode,
          )
        }
      />
      <SentNotice ref={notice} />
    </Page>
  );
}
