import type { ReactElement } from 'react';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { scaled } from '#/themes/scale';
import type { CashCodeRecord } from '../state';
import { CashCodeItem } from './CashCodeItem';

type Props = {
  codes: readonly CashCodeRecord[];
  /** A text, or whatever else stands where there is no code. */
  empty: string | ReactElement;
  onPressShowEyes?: (code: CashCodeRecord) => void;
};

export const CashCodeList = ({ codes, empty, onPressShowEyes }: Props) => (
  <Rows
    data={codes}
    keyExtractor={({ rrn }) => rrn}
    renderItem={({ item }) => <CashCodeItem {...{ item, onPressShowEyes }} />}
    ListEmptyComponent={typeof empty === 'string' ? <EmptyState text={empty} /> : empty}
    contentContainerStyle={{ paddingBottom: scaled(16) }}
  />
);
