import { useCommand } from '#/core/hold';
import { t } from '#/core/translator';
import { applePayActions } from './state';

/** Has the bank call about a card. Only what the bank has taken counts as asked for. */
export function useNewCardRequest(source: 'apple_pay' | 'google_pay', taken: () => void) {
  const [ask, asking] = useCommand();
  const request = async () => {
    if (asking) return;
    const away = { done: t('request_new_card_success.main_description') };
    if ((await ask(applePayActions.requestNewCard({ source }), { repeatable: true, away })).ok) taken();
  };
  return [request, asking] as const;
}
