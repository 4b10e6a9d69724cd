/*
 * Shows the end of a payment, or of an automatic one that was deleted, and can send the receipt by
 * mail. typeModule steers most of it: whether there is a button, which mail request is used and
 * whether a survey is offered on leaving. Without it the screen is a bare message with its rows.
 */
import { useState } from 'react';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { SendEmailModal } from '#/components/results/SendEmailModal';
import { Success } from '#/components/results/Success';
import { useAsk } from '#/core/ask';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { services } from '#/core/utils/services';
import { billSurvey } from '../payment/tracking';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';

/** A plain result: how much, for whom and what for. */
export default function SuccessScreen({ route }: ScreenProps<BillsRoutes['SuccessScreen']>) {
  const { amount, customerInfo, titleServices, content, messReward, ...paid } = route.params;
  // The label for the customer is worked out from typeService just when the caller gave no
  // codeName.
  const { typeModule, tokenTransaction, codeName = services.getTypeService(paid.typeService ?? '') } = paid;
  const [mailing, setMailing] = useState(false);
  const [ask] = useAsk();
  const { paymentSendEmail, rechargeSendEmail } = productOperations;
  // 'RG' has a mail request of its own; any other value, or none, uses the one for payments.
  const send = typeModule === 'RG' ? rechargeSendEmail : paymentSendEmail;
  const leave = () => typeModule && billSurvey.offer();
  // The survey is prepared on opening for 'BP' alone, but leave offers it for any typeModule. The
  // mail window opens by setting mailing and gets the setter, so it can close itself.
  return (
    <>
      <Success
        route={route}
        message={content}
        messReward={messReward}
        showButton={!!typeModule}
        hideSaveInfo
        textButton={paid.textButton}
        disableLeftIcon={paid.disableLeftIcon}
        onEmail={() => setMailing(true)}
        onOpen={() => typeModule === 'BP' && billSurvey.prepare(titleServices)}
        onCustomRedoTransaction={leave}
        onRightPress={() => {
          // The right icon does what the redo button does about the survey, and after that goes
          // back by popToPop.
          leave();
          popToPop();
        }}
      >
        <ResultAmount label={t('transfer.amount')} value={amount} />
        <ResultRow label={codeName} value={customerInfo} />
        <ResultRow label={t('product.type_service')} value={titleServices} />
      </Success>
      <SendEmailModal
        visible={mailing}
        handleModal={setMailing}
        onSendEmail={(email) => ask(send(tokenTransaction, email), { repeatable: true })}
      />
    </>
  );
}
