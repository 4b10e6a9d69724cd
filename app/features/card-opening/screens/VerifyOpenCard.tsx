import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Verify } from '#/features/auth/verification/Verify';
import { reloadCards } from '#/features/cards/card';
import { Colors } from '#/themes/colors';
import type { CardOpeningRoutes } from '../routes';
import { openCardOperations } from '../state/opencard';

type Made = { cardId?: string; isActivated?: boolean } | null;

/** Where the customer proves that the new card is to be made. */
export default function VerifyOpenCard({ route }: ScreenProps<CardOpeningRoutes['VerifyOpenCard']>) {
  const { prepared, ...order } = route.params;
  const { sessionId, tokenTransaction } = prepared;
  const { complete, busy } = useEnding();
  const make = (otpInput?: string) =>
    complete<Made>(
      {
        request: () => openCardOperations.completeReissueCardCredit({ otpInput, sessionId, tokenTransaction }) as never,
      },
      {
        result: (completeCard) => push('SuccessCardCreditReissue', { order, completeCard }),
        changed: () => void reloadCards(),
        open: { lookAt: { text: t('cards.see_cards'), open: () => navigate('CreditScreen') } },
        failed: () => ({ redoTransaction: 'CreditScreen' }),
      },
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <Verify data={prepared} loading={busy} onComplete={make} resetPin={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
