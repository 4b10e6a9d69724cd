import { useState } from 'react';
import { SendEmailModal } from '#/components/results/SendEmailModal';
import { Success } from '#/components/results/Success';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { TransferFacts } from '../components/TransferFacts';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { reportResult } from '../tracking';

/** Where a transfer to a securities account ends, and one that staff make for themselves. */
export default function TransferSuccessEmployee({ route }: ScreenProps<ScheduleRoutes['TransferSuccessEmployee']>) {
  const { luckyData, ...result } = route.params;
  const [mailing, setMailing] = useState(false);
  return (
    <>
      <Success
        route={route}
        message={result.message?.replace('<br>', '')}
        showButton={result.showButton}
        // A transfer without an answer is no success to report.
        onOpen={() => reportResult(result)}
        onSave={() => push('SaveBenefit', result)}
        onEmail={() => setMailing(true)}
      >
        <TransferFacts result={result} isLucky={Boolean(luckyData && Object.keys(luckyData).length)} />
      </Success>
      <SendEmailModal visible={mailing} handleModal={setMailing} tokenTransaction={result.data?.tokenTransaction} />
    </>
  );
}
