import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useVisit } from '#/components/hooks/useVisit';
import { Topbar } from '#/components/pages/Topbar';
import { ResultRow } from '#/components/results/ResultFrame';
import type { ScreenProps } from '#/core/routes';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { bondRows } from '../bondRows';
import type { BondDocument } from '../records';
import { qrcodeOperations } from '../state/qrcode';

/** What the bank says of a paper about bonds whose code was scanned. */
export default function QrBondInfomation({ route }: ScreenProps<undefined>) {
  const [document] = useState(() => getState().qrcode.oldInforPayment as BondDocument | null);
  useVisit(route.key, undefined, () => dispatch(qrcodeOperations.setOldInfoPayment(null)));
  return (
    <View style={{ flex: 1, backgroundColor: Colors.white }}>
      <Topbar title={t('qrcode.title')} subTitle={t('bond_paper.title')} />
      <ScrollView>
        {bondRows(document ?? {}).map((row) => (
          <ResultRow key={row.label} {...row} />
        ))}
      </ScrollView>
    </View>
  );
}
