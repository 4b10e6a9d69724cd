/*
 * Shows a finished payment by code: the amount, the service, the merchant and, if there is one,
 * the delivery address. All of it comes from the route's params, so nothing has to be loaded
 * first. Opening the page reports the payment to tracking, and a dialog beside the result sends an
 * e-mail about it on request.
 */
import { useState } from 'react';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { SendEmailModal } from '#/components/results/SendEmailModal';
import { Success } from '#/components/results/Success';
import { useAsk } from '#/core/ask';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { productOperations } from '#/features/bills/state/product';
import { addressText } from '../payment/addresses';
import { paidFor } from '../payment/order';
import { offerSurvey, trackPaid } from '../payment/tracking';
import type { QrRoutes } from '../routes';

/** Where a payment by code ends. */
export default function QrcodeSuccess({ route }: ScreenProps<QrRoutes['QrcodeSuccess']>) {
  const result = route.params;
  // An order without delivery has no addInfo, and its row is left out. The token in prepared tells
  // the bank which payment the e-mail is about.
  const { seller, prepared, addInfo } = result;
  // Success opens the dialog through onEmail; the dialog gets the setter itself and so can close
  // itself.
  const [mailing, setMailing] = useState(false);
  const [ask] = useAsk();
  return (
    <>
      <Success
        route={route}
        hideSaveInfo
        onEmail={() => setMailing(true)}
        onOpen={() => trackPaid(result)}
        onCustomRedoTransaction={offerSurvey}
      >
        <ResultAmount label={t('qrcode.payment')} value={paidFor(result)} />
        <ResultRow label={t('qrcode.service')} value={seller.purpose} />
        <ResultRow label={t('qrcode.merchant')} value={seller.merchantName} />
        {addInfo && <ResultRow label={t('qrcode.address_title')} value={addressText(addInfo)} />}
      </Success>
      <SendEmailModal
        visible={mailing}
        handleModal={setMailing}
        onSendEmail={(email) =>
          ask(productOperations.paymentSendEmail(prepared.tokenTransaction, email), { repeatable: true })
        }
      />
    </>
  );
}
