import { type ComponentProps, type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { isPending } from '#/analytics/businessEvents';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { ResultActions, type ShareableResult } from '#/components/results/ResultFrame';
import type { SuccessParams } from '#/components/results/Success';
import { shareAction } from '#/components/results/shareAction';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CustomSuccess } from './CustomSuccess';

type Shown = ComponentProps<typeof CustomSuccess>;
type Props = Pick<
  Shown,
  'route' | 'message' | 'buttonComfirm' | 'onOpen' | 'zaloParams' | 'transferTime' | 'coreSn'
> & {
  total?: number | string;
  /** The first day of what was only scheduled. */
  plannedDay?: string;
  /** The facts that belong to the result. */
  children: ReactNode;
};

export const ResultNote = ({ children }: { children: string }) => <Text style={styles.note}>{children}</Text>;

/** The result of several transfers that were confirmed together. It can only be shared. */
export function TotalResult({ message, total, plannedDay, children, ...props }: Props) {
  const shared = useRef<ShareableResult>(null);
  const { isNow = true }: SuccessParams = props.route.params ?? {};
  const isDone = isNow && !isPending(message);
  return (
    <CustomSuccess
      {...props}
      disableLeftIcon
      picture={isDone ? undefined : 'timer'}
      refScreen={shared}
      actionButton={<ResultActions actions={[shareAction(shared)]} />}
      message={message?.replace('<br>', '') || t('transfer.transfer_success_title')}
    >
      <AmountLabel value={total} currency="VND" style={styles.total} />
      {isDone && <ResultNote>{t('transfer.transfer_success_des')}</ResultNote>}
      {!isNow && !!plannedDay && (
        <ResultNote>{t('transfer.tranfer_schedule_success_detail', { key: plannedDay })}</ResultNote>
      )}
      {children}
    </CustomSuccess>
  );
}

const styles = StyleSheet.create({
  total: { fontSize: 28, fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
  note: { marginVertical: scaled(8), marginHorizontal: scaled(24), textAlign: 'center', color: Colors.quiet },
});
