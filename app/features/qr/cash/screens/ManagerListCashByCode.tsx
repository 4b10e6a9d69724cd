import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { PillButton } from '#/components/buttons/Button';
import { useVisit } from '#/components/hooks/useVisit';
import { Loaded } from '#/components/messages/Loaded';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { isWaiting } from '../codes';
import { CashCodeList } from '../components/CashCodeList';
import { cashByCodeOperations } from '../state';
import { useReveal } from '../useReveal';

/** The customer's cash codes: to use, to look at, and to make new ones. */
export default function ManagerListCashByCode({ route }: ScreenProps<undefined>) {
  const codes = useSelector(({ cashByCode }) => cashByCode.lstCashByCode);
  const [tab, setTab] = useState<'A' | 'C'>('A');
  const [ask, busy] = useAsk();
  const reveal = useReveal();
  useVisit(route.key, undefined, () => dispatch(cashByCodeOperations.clearData()));

  const listed = useLoad(cashByCodeOperations.getListCode);
  const create = async () => {
    const { ok } = await ask(cashByCodeOperations.getAmountLimit(), { repeatable: true });
    if (ok) push('CreateCashByCode');
  };
  const isOpen = tab === 'A';
  const empty = codes ? t('cash_by_code.empty_transaction') : <Loaded<unknown> from={{ ...listed, data: codes }} />;

  return (
    <Page
      ground
      title={t('cash_by_code.cash_by_code')}
      subTitle={t('cash_by_code.manager')}
      rightIcon="icon-search"
      // It looks through what is here.
      onRightPress={() => (codes ? push('FilterCashByCode') : void listed.retry())}
    >
      <KindTabs
        value={tab}
        onChange={setTab}
        tabs={[
          ['A', t('cash_by_code.availability')],
          ['C', t('cash_by_code.expire')],
        ]}
      />
      <View style={styles.list}>
        <CashCodeList
          codes={codes?.filter((code) => isWaiting(code) === isOpen) ?? []}
          empty={empty}
          onPressShowEyes={isOpen ? reveal.toggle : undefined}
        />
      </View>
      <View style={styles.buttons}>
        <PillButton
          text={t('cash_by_code.tutorial')}
          textColor={Colors.brand}
          onPress={() => push('TutorialCashByCode')}
          style={[styles.button, styles.quiet]}
        />
        <PillButton text={t('cash_by_code.create_new')} onPress={create} style={styles.button} />
      </View>
      {reveal.prompts}
      {(busy || reveal.busy) && <AnimatedLoadingOverlay />}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  buttons: { flexDirection: 'row', gap: scaled(12), padding: scaled(16), backgroundColor: Colors.white },
  button: { flex: 1, paddingHorizontal: scaled(8) },
  quiet: { borderWidth: 1, borderColor: Colors.brand, backgroundColor: Colors.white },
});
