/*
 * Looks up the points of a contract, shows them, and opens the gift page in a web view. The lookup
 * supplies clientId, the points and the name from which the request for the page's address is
 * made, so the button exists only once Loaded has data to give.
 */
import { StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InfoRows } from '#/components/lists/InfoRows';
import { Loaded } from '#/components/messages/Loaded';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { CreditItem } from '../card';
import { counted } from '../points';

/** A card's points, and what they can be exchanged for. */
export function CardSummaryRows({ contractNumber }: Pick<CreditItem, 'contractNumber'>) {
  // The lookup goes by contractNumber, the only field of the card that this component needs.
  const points = useLookup(contractNumber, accountOperations.getAmountStatus);
  const [ask, busy] = useAsk();
  return (
    <View style={styles.block}>
      <Loaded from={points} failed={t('cards.gift_points_not_loaded')}>
        {({ clientId = '', availablePoint = 0, contractName = '' }) => {
          // The address is asked for at the press and not beforehand, with the values of the
          // lookup that is on the screen.
          const openGifts = async () => {
            const request = accountOperations.redeemGetUrl(clientId, availablePoint, contractName);
            const answer = await ask(request, { repeatable: true, leadsOn: true });
            // This is falsy both when the request fails and when the answer has no url, and in
            // either case no screen is pushed.
            const urlRequest = answer.ok && answer.data?.url;
            if (urlRequest) push('ekycWebview', { urlRequest, title: t('account.card_payment.change_gift') });
          };
          return (
            <>
              <InfoRows infos={[{ label: t('cards.gift_points'), content: counted(availablePoint) }]} />
              <ConfirmButton
                text={t('cards.see_gifts')}
                disabled={!clientId || !availablePoint}
                loading={busy}
                onPress={openGifts}
              />
            </>
          );
        }}
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({ block: { paddingBottom: scaled(16), backgroundColor: Colors.white } });
