import { InformationRow } from '#/components/lists/InformationRow';

export type ExchangeField = { label: string; value?: string; note?: string };

type Props = ExchangeField & { index: number; fields: readonly ExchangeField[] };

/** One fact of a transaction. */
export const ExchangeFieldRow = ({ label, value, note, index, fields }: Props) => (
  <InformationRow title={label} content={value} subContent={note} bottomline={index < fields.length - 1} />
);
