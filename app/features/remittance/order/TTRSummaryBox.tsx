import { Text } from '#/components/basics/Text';
import { ConfirmItemFX } from '#/components/lists/ConfirmItem';
import { scaled } from '#/themes/scale';

export type SummaryRow = { title: string; amount?: number | string; currency?: string; isTotal?: boolean };

/** Amounts of an order one below the other; totals stand out and carry a tick. */
export const TTRSummaryBox = ({ title, data }: { title: string; data: readonly SummaryRow[] }) => (
  <>
    <Text
      accessibilityRole="header"
      style={{ marginTop: scaled(20), paddingHorizontal: scaled(16), fontSize: 17, fontWeight: 'bold' }}
    >
      {title}
    </Text>
    {data.map(({ title: label, amount, currency, isTotal = false }) => (
      <ConfirmItemFX
        key={label}
        title={label}
        amount={amount ?? 0}
        currencyCode={currency}
        icon={isTotal}
        style={{ paddingHorizontal: scaled(16) }}
        titleStyle={{ fontSize: 14 }}
        contentStyle={isTotal ? { fontSize: 18 } : { fontWeight: '400' }}
      />
    ))}
  </>
);
