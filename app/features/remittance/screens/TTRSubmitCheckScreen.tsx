import { useRef, useState } from 'react';
import { SourceAccountSheet } from '#/components/accounts/SourceAccountSheet';
import { Loaded } from '#/components/messages/Loaded';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import { useLoad } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useShownAccount } from '#/flows/useShownAccount';
import { BUSINESS, CHECKING_CODE } from '../codes';
import { Section } from '../components/Section';
import { useApplication } from '../form/useApplication';
import { useSending } from '../form/useSending';
import { TTRAccountBox } from '../order/TTRAccountBox';
import { useDongAccounts } from '../order/useDongAccounts';
import { DocumentUpload } from '../papers/DocumentUpload';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';
import { CheckingFee, OrderCodeBox, TracingNotice, WritingBox } from '../tracing/parts';
import { hasFee, REASONS } from '../tracing/tracing';
import { useCheckingFee } from '../tracing/useCheckingFee';
import { useQuestion } from '../tracing/useQuestion';

const CODE = CHECKING_CODE.CHECKING_STATUS;
const papersOfTracing = () =>
  ttrOperations.getChecklistDoc(`${BUSINESS.BUSINESS_TYPE}_${CODE}`, { code: CODE, isChecking: true });

/** What the customer wants to know of an order or changed in it, with papers if there are any. */
export default function TTRSubmitCheckScreen({ route }: ScreenProps<RemittanceRoutes['TTRSubmitCheckScreen']>) {
  const { data: order, itemData, reason: first } = route.params;
  const [reason, setReason] = useState(first);
  const form = useQuestion(order.transactionRemitNo);
  const { state, change, now } = form;
  const { accounts, load } = useDongAccounts();
  const payer = useShownAccount(accounts, state.feeAccNo);
  const fee = useCheckingFee(order, payer);
  const checklist = useLoad(papersOfTracing);
  const papersWith = ({ images }: typeof state) =>
    (checklist.data ?? []).slice(0, 1).map((slot) => ({ ...slot, required: false, images }));
  const papers = papersWith(state);

  const sources = useRef<{ show: () => void }>(null);
  const question = useRef<NoticeHandle>(null);
  const { send, busy, notice } = useSending(
    { done: t('ttr.request_check_sent'), unknown: t('ttr.tracing_unknown') },
    form.sent,
  );
  const [isKnown, setIsKnown] = useState(false);

  const body = () => ({
    type: BUSINESS.CHECKING_TYPE,
    data: {
      refRemitNo: order.transactionRemitNo,
      purposeCode: reason.code,
      feeAccNo: payer?.acctNo,
      remark: now().remark.toUpperCase(),
      fee: fee.data?.fee,
    },
  });
  const application = useApplication(form, body);
  const submit = async () => {
    const sent = await send(body, application);
    if (sent) setIsKnown(!!sent.isProcessing);
  };
  const costs = hasFee(reason);
  return (
    <FormPage
      title={t('ttr.create_check')}
      busy={busy}
      loads={costs ? [load] : []}
      button={t('ttr.submit_check')}
      onContinue={() => question.current?.setVisible(true)}
      over={
        <>
          <SourceAccountSheet
            ref={sources}
            data={accounts}
            defaultValue={payer?.acctNo}
            onSelect={({ acctNo }) => change({ feeAccNo: acctNo })}
          />
          <PopupConfirm
            ref={question}
            key={reason.key}
            msg={[t('ttr.submit_check_confirm'), costs && t('ttr.confirm_fee_check')].filter(Boolean).join('\n')}
            leftBtn={t('ttr.cancel')}
            rightBtn={t('ttr.send')}
            onRightBtnPress={submit}
          />
          <TracingNotice
            ref={notice}
            key={String(isKnown)}
            title={t(isKnown ? 'ttr.checking_processing' : 'ttr.request_check_sent')}
            msg={t(isKnown ? 'ttr.checking_processing_note' : 'ttr.submit_check_success')}
          />
        </>
      }
    >
      <OrderCodeBox
        orderCode={order.transactionRemitNo}
        original={{ data: itemData, record: order, isPreview: true }}
      />
      <PickField
        title={`${t('ttr.reason')} *`}
        titleModal={t('ttr.reason_check')}
        chosen={t(reason.title)}
        data={REASONS}
        labelOf={({ title }) => t(title)}
        isChosen={({ key }) => key === reason.key}
        onPick={setReason}
      />
      <CheckingFee reason={reason} from={fee} />
      {costs && (
        <TTRAccountBox
          title={t('ttr.account_pay_fee')}
          selectedAcc={payer}
          fromAccName={payer?.alias}
          fromAccAmount={payer?.availableBalance}
          currency={payer?.currencyCode}
          error={!load.loading && !payer && t('ttr.select_acc_pay_fee')}
          onChangeAccount={() => sources.current?.show()}
        />
      )}
      <WritingBox
        title={t('ttr.check_content')}
        placeholder={t('ttr.enter_check_content')}
        value={state.remark}
        onChange={(text) => change({ remark: text })}
      />
      {checklist.data ? (
        papers.length > 0 && (
          <DocumentUpload
            isSingle
            title={t('ttr.tracing_papers')}
            subTitle={t('ttr.upload_tut')}
            listDoc={papers}
            current={() => papersWith(now())}
            onDocChange={([slot]) => change({ images: slot?.images ?? [] })}
            requestCode={state.requestCode}
            onCreateRequestCode={application}
          />
        )
      ) : (
        <Section title={t('ttr.tracing_papers')}>
          <Loaded from={checklist} failed={t('ttr.papers_not_loaded')} />
        </Section>
      )}
    </FormPage>
  );
}
