import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { ResultRow } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { bondRows } from '../bondRows';
import type { BondDocument } from '../records';
import { qrcodeOperations } from '../state/qrcode';

/** What the bank says of a paper about bonds whose code was scanned. */
export default function QrBondInfomation({ route }: ScreenProps<undefined>) {
  const [document] = useState(() => getState().qrcode.oldInforPayment as BondDocument | null);
  useVisit(route.key, undefined, () => dispatch(qrcodeOperations.setOldInfoPayment(null)));
  return (
    <Page title={t('qrcode.title')} subTitle={t('bond_paper.title')}>
      <ScrollView>
        {bondRows(document ?? {}).map((row) => (
          <ResultRow key={row.label} {...row} />
        ))}
      </ScrollView>
    </Page>
  );
}
