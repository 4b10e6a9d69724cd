import { Config } from '#/core/config';
import { navigate, push } from '#/core/navigation';
import { AuthType } from '#/flows/verification/codes';
import { useEnding } from '#/flows/verification/useEnding';
import type { TransferConfirm } from '../records';
import type { StockData } from '../scheduleRoutes';
import { transferStockOperations } from '../state/stockTransfer';
import { orderFacts } from './orderFacts';

const redoTransaction = 'StockTransfer';

/** How a transfer to a securities account ends, whichever proof the customer gave. */
export function useStockEnding(prepared: TransferConfirm | null) {
  const { complete, busy } = useEnding();

  /** Without a proof for a transfer that the bank trusts. */
  const confirmOtp = (dataTransfer: StockData, authStr?: string) => {
    const proofFor = (type: string) => {
      if (authStr !== undefined) return { authStr, type };
      return type === AuthType.COMPLETE ? { authStr: Config.verifiedCode, type } : { authStr: null, type: null };
    };
    return complete(
      {
        authVerificationId: prepared?.authVerificationId,
        request: (type) => transferStockOperations.transfer({ ...dataTransfer, ...proofFor(type) }),
      },
      {
        proof: ({ data }) => data,
        result: (answer) => push('TransferSuccessEmployee', { ...prepared, ...answer, redoTransaction }),
        open: { at: 'accounts', facts: orderFacts(prepared) },
        failed: () => ({ redoTransaction }),
        left: () => navigate('HomeScreen'),
      },
    );
  };
  return { confirmOtp, busy };
}

export const stockData = (
  { tokenTransaction, sessionId }: { tokenTransaction?: string; sessionId?: string },
  stockCode: string,
): StockData => ({ tokenTransaction, sessionId: sessionId || '0', stockCode });
