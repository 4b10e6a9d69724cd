import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '#/components/buttons/Button';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { showErrorMessagesByRes, useAnswers } from '../answers';
import { AmountType } from '../codes';
import { certificatesOfDepositOperations } from '../operations';
import type { CDDealDetail } from '../records';
import { earlySellNotes, extendNotes, NotesSheet } from './notes';

/** What the bank lets the customer do with a certificate now. */
export function CDDealActions({ deal }: { deal: CDDealDetail }) {
  const [reading, setReading] = useState<'resale' | 'extension'>();
  const [answerTo, loading] = useAnswers();
  const isResold = deal.enablePrepay === 'Y';
  const goesOn = Number(deal.butiOnNextEnd) === 1;
  if (!isResold && !goesOn) return null;

  const close = () => setReading(undefined);
  const resell = () => {
    close();
    push('CDEarlyTransfer', { data: deal });
  };
  const extend = async () => {
    close();
    const terms = await answerTo(certificatesOfDepositOperations.availableTerms(AmountType.extend, deal.seacctId));
    if (!terms) return;
    if (Array.isArray(terms) && terms.length) push('CDExtend', { data: deal, extendList: terms });
    else showErrorMessagesByRes();
  };
  return (
    <View style={styles.row}>
      {isResold && (
        <PillButton
          text={t('certificatesOfDeposit.early_resale')}
          onPress={() => setReading('resale')}
          style={[styles.button, goesOn && styles.second]}
          textColor={goesOn ? Colors.primary3 : undefined}
        />
      )}
      {goesOn && (
        <PillButton
          text={t('certificatesOfDeposit.deal.extern')}
          loading={loading}
          onPress={() => setReading('extension')}
          style={styles.button}
        />
      )}
      <NotesSheet
        visible={reading === 'resale'}
        notes={earlySellNotes(deal)}
        button={t('certificatesOfDeposit.understand')}
        onClose={close}
        onGoOn={resell}
      />
      <NotesSheet
        visible={reading === 'extension'}
        notes={extendNotes()}
        button={t('certificatesOfDeposit.continue')}
        onClose={close}
        onGoOn={extend}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaled(16), paddingHorizontal: scaled(20), paddingVertical: scaled(12) },
  button: { flex: 1, paddingHorizontal: scaled(8) },
  second: { borderWidth: 1, borderColor: Colors.primary3, backgroundColor: Colors.white },
});
