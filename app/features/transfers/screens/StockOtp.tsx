import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { ProofPage } from '#/flows/verification/ProofPage';
import { codeText } from '../ending/orderFacts';
import { stockData, useStockEnding } from '../ending/useStockEnding';
import type { Challenge } from '../records';
import type { ScheduleRoutes } from '../scheduleRoutes';
import { transferStockOperations } from '../state/stockTransfer';

/** Where the customer proves a transfer to a securities account. */
export default function StockOtp({ route }: ScreenProps<ScheduleRoutes['StockOtp']>) {
  const { prepared, stockCode, challenge } = route.params;
  const { confirmOtp, busy } = useStockEnding(prepared);
  return (
    <ProofPage<Challenge>
      prepared={prepared}
      challenge={challenge}
      challengeOf={({ tokenTransaction }) => transferStockOperations.sendOtpOnly({ tokenTransaction })}
      busy={busy}
      desOtp={codeText(prepared)}
      onProof={(asked, proof = '') => confirmOtp(stockData(asked, stockCode), proof)}
      onCode={(asked) =>
        push('VerifyStockSoftOTP', { prepared, dataTransfer: stockData(asked, stockCode), qrString: asked.qrString })
      }
    />
  );
}
