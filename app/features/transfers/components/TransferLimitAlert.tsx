import { Text } from '#/components/basics/Text';
import { usePause } from '#/components/hooks/usePause';
import { MessageBox } from '#/components/messages/MessageBox';
import { callHotline } from '#/core/hotline';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

type Props = { visible: boolean; limitAmount?: number; onHide: () => void };

/** The amount is above what one transaction may carry, also in parts. */
export function TransferLimitAlert({ visible, limitAmount, onHide }: Props) {
  const pause = usePause();
  const after = (act: () => void) => async () => {
    await pause(500);
    onHide();
    act();
  };
  return (
    <MessageBox
      visible={visible}
      title={t('application.title_alert_notification')}
      onDismiss={onHide}
      buttons={[
        {
          text: t('setting.change_limit'),
          onPress: after(() => push('ChangeLimit', { paramsRoute: 'InterbankTransfer' })),
        },
        {
          text: t('setting.contact_hotline'),
          look: 'underlined',
          onPress: after(() => callHotline(t('setting.contact_hotline'))),
        },
      ]}
    >
      <Text style={{ lineHeight: 22, textAlign: 'center' }}>
        {t('transfer.alert_limit_transfer', { limit: Utils.displayAmount(limitAmount) })}
      </Text>
    </MessageBox>
  );
}
