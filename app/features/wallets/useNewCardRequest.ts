import { useCommand } from '#/core/hold';
import { applePayActions } from './state';

/** Has the bank call about a card. Only what the bank has taken counts as asked for. */
export function useNewCardRequest(source: 'apple_pay' | 'google_pay', taken: () => void) {
  const [ask, asking] = useCommand();
  const request = async () => {
    if (!asking && (await ask(applePayActions.requestNewCard({ source }), { repeatable: true })).ok) taken();
  };
  return [request, asking] as const;
}
