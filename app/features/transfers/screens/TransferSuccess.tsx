import { useState } from 'react';
import { SendEmailModal } from '#/components/results/SendEmailModal';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { TransferFacts } from '../components/TransferFacts';
import { TransferSuccessBody } from '../components/TransferSuccessBody';
import type { TransferSuccessParams } from '../params';
import { offerSurvey, trackResult } from '../tracking';

/** Where a single transfer ends: made, planned, or not known yet. */
export default function TransferSuccess({ route }: ScreenProps<TransferSuccessParams>) {
  const result = route.params;
  const { data, message } = result;
  const [mailing, setMailing] = useState(false);

  return (
    <>
      <TransferSuccessBody
        route={route}
        message={message?.replace('<br>', '')}
        messReward={result.messReward}
        processDay={result.processDay}
        redoTransaction={result.redoTransaction}
        data={data}
        zaloParams={result.zaloParams}
        onOpen={() => trackResult(result)}
        onCustomRedoTransaction={() => offerSurvey(result)}
        onRightPress={() => {
          offerSurvey(result);
          popToPop();
        }}
        onSave={() => push('SaveBenefit', result)}
        onEmail={() => setMailing(true)}
      >
        <TransferFacts result={result} isLucky={Boolean(result.luckyData)} />
      </TransferSuccessBody>
      <SendEmailModal visible={mailing} handleModal={setMailing} tokenTransaction={data?.tokenTransaction} />
    </>
  );
}
