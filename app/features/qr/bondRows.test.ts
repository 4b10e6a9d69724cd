import { bondRows } from './bondRows';
import type { BondDocument } from './records';

const said = (document: BondDocument) => bondRows(document).map(({ value }) => value);

test.each<[string, BondDocument, string[]]>([
  ['nothing', {}, []],
  [
    'a holding',
    { docInfo: { docName: 'D' }, customerInfo: { fullName: 'N' }, cnsh: { tongMenhGia: 2e8, qtty: 20, lSuat: 7.2 } },
    ['D', 'N', '20', '7.2%', '200,000,000\u00a0VND'],
  ],
  ['a later paper wins, also with nothing', { ghsp: { qtty: 5, ngayMua: '1/1' }, iod: { kyHan: 6 } }, ['6', '1/1']],
  ['a term with its unit', { iod: { kyHan: 6, loaiKyHan: 'M' } }, ['6M']],
  ['a transfer for nothing', { blsp: { gtcnTruocThue: 0, lSuat: 0, qtty: 0 } }, ['0\u00a0VND']],
])('%s', (_, document, values) => expect(said(document)).toEqual(values));
