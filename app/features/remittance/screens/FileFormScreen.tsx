/*
 * Builds the starting state of a new remittance file from the route and the signed-in user, then
 * hands it to the form page together with the function that creates the file. Whatever is typed
 * lives in the entered form. Two late readers, the account request below and the creation of the
 * file, fetch it through now() instead of using what a render captured.
 */
import { useEffect } from 'react';
import { useVisit } from '#/components/hooks/useVisit';
import { useAsk } from '#/core/ask';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { useEnteredForm } from '#/flows/keptForms';
import { FileFormPage } from '../form/FileFormPage';
import type { FileForm } from '../form/fileForm';
import { useApplication } from '../form/useApplication';
import { changed, EMPTY, fileBody } from '../form/values';
import { isDong } from '../order/useDongAccounts';
import { purposeAt } from '../purposes';
import type { FormParams } from '../routes';
import { ttrOperations } from '../state';

/** A new remittance file: who sends how much to whom, and the papers that prove why. */
export default function FileFormScreen({ route }: ScreenProps<FormParams>) {
  const { hasAmount, ...purpose } = purposeAt(route.name);
  // An uploadImage list wins over filePrepare even when it is empty, because ?? passes over only
  // null and undefined. Each paper is copied with an empty images list, so the route's own items
  // stay unchanged.
  const form = useEnteredForm<FileForm>(() => ({
    params: route.params,
    values: { ...EMPTY, currency: hasAmount ? 'USD' : '', customerAddress: getState().user.address ?? '' },
    papers: (route.params.uploadImage ?? route.params.filePrepare ?? []).map((item) => ({ ...item, images: [] })),
  }));
  const { now, change } = form;
  const { params } = form.state;
  // An empty purposeCode also falls back to parentCode, since || is used here and not ??.
  const about = {
    purposeCode: params.purposeCode || params.parentCode || '',
    presenterIdentity: params.codeRef,
    presenterType: params.isStaffRef ? 0 : 1,
    customerEmail: params.email,
  };
  const [ask] = useAsk();

  useVisit(route.key, undefined, () => dispatch(ttrOperations.reset()));
  // The remitter is the customer until something else is typed, however late the accounts arrive.
  useEffect(() => {
    void ask(ttrOperations.getAcountList(), { repeatable: true }).then(() => {
      const { values } = now();
      const account = getState().ttr.accountPayment.find(isDong);
      // The account fills in both fields or neither. If a payment account or a name is already
      // there when the answer comes, nothing is overwritten.
      if (!account || values.paymentAccNo || values.customerName) return;
      change({ values: changed(values, { paymentAccNo: account.acctNo, customerName: account.acctName ?? '' }) });
    });
  }, []);

  // The body is put together when the function is called, so it holds the values as they are then.
  const createFile = useApplication(form, () => fileBody(now().values, about, hasAmount));

  return (
    <FileFormPage
      title={t(purpose.title)}
      subTitle={t(purpose.subTitle(params.accountType, params.recipientType))}
      button={t('ttr.submit_file')}
      form={form}
      about={about}
      hasAmount={hasAmount}
      papersTitle={t('ttr.list_doc_upload')}
      isNew
      requestCode={createFile}
      onSent={() => void storeService.setTTRIntroduce()}
    />
  );
}
