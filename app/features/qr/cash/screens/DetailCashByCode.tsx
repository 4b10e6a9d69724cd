import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { usePause } from '#/components/hooks/usePause';
import { InformationRow } from '#/components/lists/InformationRow';
import { CancelConfirmPopup } from '#/components/messages/CancelConfirmPopup';
import { MessageBox } from '#/components/messages/MessageBox';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { useCommand } from '#/core/hold';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { customerNumber } from '#/core/user/customerNumber';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { accountText } from '#/core/utils/figures';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';
import { isCancelled, isWaiting, lookOf, useCode } from '../codes';
import { CodeText } from '../components/CodeText';
import { Eye } from '../components/Eye';
import { LinkRow } from '../components/LinkRow';
import type { CashRoutes } from '../routes';
import { cashByCodeOperations } from '../state';
import { useReveal } from '../useReveal';

/** One cash code. While it waits, it can be shown and cancelled here. */
export default function DetailCashByCode({ route }: ScreenProps<CashRoutes['DetailCashByCode']>) {
  const code = useCode(route.params.item);
  const [asking, setAsking] = useState(false);
  const [ended, setEnded] = useState<'success' | 'error'>();
  const [ask, looking] = useAsk();
  const [command, cancelling] = useCommand();
  const busy = looking || cancelling;
  const reveal = useReveal();
  const pause = usePause();
  const { text, color, dateText, date } = lookOf(code);
  const amount = group(code.amount);

  const cancel = async () => {
    const { cashCode, rrn } = code;
    const body = { cif: customerNumber(), cashCode, amount: code.amount, rrn };
    const answer = await command(cashByCodeOperations.deleteCode(body), { tellsTimeout: true });
    if (!answer.ok) {
      // It may have been cancelled although the answer says nothing of it, or withdrawn meanwhile: the list knows.
      const listed = await ask(cashByCodeOperations.getListCode(), { repeatable: true });
      if (!listed.ok) return;
      if (!listed.data?.some((one) => one.rrn === rrn && isCancelled(one))) return setEnded('error');
    }
    setEnded('success');
    await pause(3000);
    setEnded(undefined);
    popToPop();
  };
  const close = () => setEnded(undefined);
  const call = () => {
    close();
    void Utils.phoneCall(Config.phoneNumber);
  };

  return (
    <Page ground title={t('account.title_exchange_detail')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.card, styles.code]}>
          <Text style={styles.title}>{t('cash_by_code.cash_code')}</Text>
          <View style={styles.line}>
            <Text style={styles.digits}>
              <CodeText code={code} />
            </Text>
            {isWaiting(code) && <Eye shown={code.isShowEyes} onPress={() => reveal.toggle(code)} />}
          </View>
          <Text style={styles.hint}>{t('cash_by_code.des_info')}</Text>
        </View>
        <View style={styles.card}>
          <InformationRow
            title={t('cash_by_code.cash_amount')}
            content={`${amount}\u00a0VND`}
            subContent={transferSelectors.amountToWord(amount)}
          />
          <InformationRow title={t('cash_by_code.phone_cash')} content={code.target} />
          <InformationRow title={t('cash_by_code.account')} content={accountText(code.account)} />
          <InformationRow title={t(dateText)} content={date} />
          <InformationRow title={t('cash_by_code.cash_status')} bottomline={false}>
            <Text style={{ fontWeight: 'bold', color }}>{t(text)}</Text>
          </InformationRow>
        </View>
        <LinkRow
          icon="icon-interne"
          text={t('cash_by_code.tutorial_cbc_1')}
          onPress={() => push('TutorialCashByCode')}
        />
        {isWaiting(code) && <LinkRow icon="delete" text={t('cash_by_code.cancel')} onPress={() => setAsking(true)} />}
      </ScrollView>
      {asking && (
        <CancelConfirmPopup
          content={t('cash_by_code.content_cancel_cbc')}
          showAlert={setAsking}
          onClickAccept={cancel}
        />
      )}
      <MessageBox visible={ended === 'success'} title={t('cash_by_code.delete_success')}>
        <Text style={styles.message}>{t('cash_by_code.delete_success_des')}</Text>
      </MessageBox>
      <MessageBox
        visible={ended === 'error'}
        title={t('cash_by_code.delete_error')}
        buttons={[
          { text: t('cash_by_code.call_qzb_center'), onPress: call },
          { text: t('action.action_close'), onPress: close, look: 'plain' },
        ]}
      >
        <Text style={styles.message}>{t('cash_by_code.delete_error_des')}</Text>
      </MessageBox>
      {reveal.prompts}
      {(busy || reveal.busy) && <AnimatedLoadingOverlay />}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: scaled(32) },
  card: {
    marginHorizontal: scaled(16),
    marginTop: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  code: { padding: scaled(16) },
  title: { fontWeight: 'bold', color: Colors.brand },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  digits: { fontSize: OwnType.cashCode, fontWeight: '600' },
  hint: { lineHeight: scaled(20), color: Colors.quiet },
  message: { lineHeight: 22, textAlign: 'center' },
});
