import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BenefitHiddenItem, BenefitItem } from '#/components/accounts/BenefitItem';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { SearchInput } from '#/components/fields/SearchInput';
import { useSettled } from '#/components/hooks/useSettled';
import { Rows } from '#/components/lists/Rows';
import { SWIPE_ACTION, SwipeRow } from '#/components/lists/SwipeRow';
import { DeleteRowConfirmDialog } from '#/components/messages/DeleteRowConfirmDialog';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { useCommand } from '#/core/hold';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { scaled } from '#/themes/scale';
import type { InterbankRoutes } from '../interbankRoutes';
import type { Beneficiary, TransferType } from '../records';
import { savedFor } from '../savedBeneficiaries';
import { historyTransferSelectors, historyTransferOperations as operations } from '../state/managertransfer';
import { transferOperations } from '../state/transfer';

const ACTIONS = 2 * SWIPE_ACTION;

type SavedProps = {
  one: Beneficiary;
  kind: TransferType;
  open: boolean;
  preview: boolean;
  onOpen: (benefId?: string) => void;
  onPreviewed: (isDone: boolean) => void;
  onPay: (one: Beneficiary) => void;
  onLeave: (shown: Beneficiary) => void;
};

/** While one row opens, the others are not drawn anew. */
const Saved = memo(({ one, kind, open, preview, onOpen, onPreviewed, onPay, onLeave }: SavedProps) => {
  const shown = kind === 'N' ? { ...one, beneficiaryAccountNo: accountText(one.beneficiaryAccountNo) } : one;
  const uncover = (isShown: boolean) => onOpen(isShown ? one.benefId : undefined);
  return (
    <SwipeRow
      name={one.beneficiaryAlias || one.beneficiaryName || ''}
      width={ACTIONS}
      open={open}
      onOpen={uncover}
      preview={preview}
      onPreviewed={() => onPreviewed(true)}
      behind={<BenefitHiddenItem onTransfer={() => onPay(one)} onDelete={() => onLeave(shown)} />}
    >
      <BenefitItem item={shown} data={one} onPressItem={onPay} onOpen={() => uncover(!open)} />
    </SwipeRow>
  );
});

/** Whom the customer has saved, by kind of transfer. */
export default function ManagerBenefit({ route }: ScreenProps<InterbankRoutes['ManagerBenefit']>) {
  const saved = useSelector(({ managertransfer }) => managertransfer);
  const [kind, setKind] = useState<TransferType>(route.params?.transType ?? 'N');
  const [query, setQuery] = useState('');
  const [open, setOpen] = useState<string>();
  const [leaving, setLeaving] = useState<Beneficiary>();
  const [asking, setAsking] = useState(false);
  const [previewed, setPreviewed] = useState(false);
  const lists = {
    N: useLoad(() => operations.getBeneficiary('N')),
    Y: useLoad(() => operations.getBeneficiary('Y')),
    S: useLoad(() => operations.getBeneficiary('S')),
  };
  const [command] = useCommand();
  const [gone, setGone] = useState<string>();
  const settled = useSettled(query);

  // For the form that adds one, which asks again where this fails.
  useLoad(() => transferOperations.getListBank('Y'));
  useLoad(() => transferOperations.getListBank('N'));

  const all = Object.values(lists);
  const load = () => {
    for (const one of all) void one.retry();
  };
  useEffect(() => () => void dispatch(operations.reset()), []);

  const pickTab = (next: TransferType) => {
    setKind(next);
    setOpen(undefined);
    setQuery('');
  };
  const pay = (one: Beneficiary) => {
    setOpen(undefined);
    dispatch(transferOperations.selectBenefitAcc(one));
    if (kind === 'N' || one.isInterBank === 'N') push('InternalTransfer');
    else push('InterbankTransfer', { transType: kind });
  };
  const leave = (one: Beneficiary) => {
    setOpen(undefined);
    setLeaving(one);
    setAsking(true);
  };
  const remove = async ({ benefId }: Beneficiary) => {
    setGone(benefId);
    await command(operations.deleteBenefit({ benefId }));
    // Whatever the bank has said: the lists show who is left.
    await Promise.all(all.map(({ retry }) => retry()));
    setGone(undefined);
  };

  const list = savedFor(kind, saved).filter((one) => !gone || one.benefId !== gone);
  const found = query ? historyTransferSelectors.filterBenefits(settled, list) : list;
  const missing = all.find(({ data }) => data === undefined) ?? lists.N;
  const none = <EmptyState text={t(list.length ? 'application.message_empty_result' : 'transfer.no_benefit')} />;
  const empty = (
    <Loaded<unknown> from={{ ...missing, retry: load }} empty={none}>
      {() => none}
    </Loaded>
  );
  return (
    <Page title={t('transfer.title')} subTitle={t('transfer.manager_benefit')}>
      <KindTabs
        value={kind}
        onChange={pickTab}
        tabs={[
          ['N', 'QZB'],
          ['A', t('transfer.interbank_247')],
          ['Y', t('transfer.interbank_normal')],
          ['C', t('transfer.interbank_card')],
        ]}
      />
      <SearchInput value={query} onChangeText={setQuery} autoCapitalize="none" />
      <Rows
        style={styles.list}
        data={found}
        keyExtractor={({ benefId }) => String(benefId)}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
        renderItem={({ item, index }) => (
          <Saved
            one={item}
            kind={kind}
            open={open === item.benefId}
            preview={index === 0 && !previewed}
            onOpen={setOpen}
            onPreviewed={setPreviewed}
            onPay={pay}
            onLeave={leave}
          />
        )}
      />
      <ConfirmButton text={t('transfer.add_benefit')} onPress={() => push('AddBenefitScreen', { type: kind })} />
      <DeleteRowConfirmDialog visible={asking} data={leaving} handleModal={setAsking} onConfirm={remove} />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { alignItems: 'center', gap: scaled(20), padding: scaled(40) },
});
