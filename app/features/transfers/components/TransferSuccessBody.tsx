import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import type { ResultAction, ShareableResult } from '#/components/results/ResultFrame';
import { Success, type SuccessProps } from '#/components/results/Success';
import { shareAction } from '#/components/results/shareAction';
import { pop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { MessengerParams } from '../params';
import { useMessengerNotice } from './useMessengerNotice';

/** The sentence with the name of the list of scheduled transfers standing out. */
function ScheduleSentence({ processDay }: { processDay: string }) {
  const list = t('transfer.tranfer_manager2');
  const sentence = t('transfer.tranfer_schedule_success_detail', { key: processDay });
  const at = sentence.toLowerCase().indexOf(list.toLowerCase());
  const [before, name, after] =
    at < 0
      ? [sentence]
      : [sentence.slice(0, at), sentence.slice(at, at + list.length), sentence.slice(at + list.length)];
  return (
    <Text style={styles.sentence}>
      {before}
      <Text style={{ fontWeight: 'bold', color: Colors.primary }}>{name}</Text>
      {after}
    </Text>
  );
}

type Props = SuccessProps & {
  processDay?: string;
  /** Of a transfer that a link from the messenger has started. */
  zaloParams?: MessengerParams;
  data?: { coreSn?: string; transferTime?: string };
};

/** The result of one transfer: what happened, and what can be done with it. */
export function TransferSuccessBody({ processDay, zaloParams, data = {}, onSave, onEmail, ...props }: Props) {
  const { isNow = true } = (props.route.params ?? {}) as { isNow?: boolean };
  const shared = useRef<ShareableResult>(null);
  const { start, notice } = useMessengerNotice(zaloParams, data, shared);
  const isPlanned = !isNow && Boolean(processDay);
  const toManager = () => {
    pop();
    push('ManagerTransfer');
  };
  const actions: (ResultAction | false)[] = [
    !isNow && { icon: 'card', text: t('transfer.tranfer_manager2'), onPress: toManager },
    !props.hideSaveInfo && !isPlanned && { icon: 'icon-save', text: t('application.save_info'), onPress: onSave },
    !props.hideEmail && { icon: 'icon-email', text: t('application.send_email'), onPress: onEmail },
    shareAction(shared),
  ];
  return (
    <>
      <Success
        {...props}
        picture={props.picture ?? (isNow ? undefined : 'timer')}
        disableLeftIcon
        isUseScreenCapture
        refScreen={shared}
        onOpen={() => {
          props.onOpen?.();
          void start();
        }}
        actions={actions.filter((action) => !!action)}
      >
        {isPlanned && <ScheduleSentence processDay={processDay!} />}
        {props.children}
      </Success>
      {notice}
    </>
  );
}

const styles = StyleSheet.create({
  sentence: {
    marginHorizontal: scaled(24),
    marginBottom: scaled(12),
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.quiet,
  },
});
