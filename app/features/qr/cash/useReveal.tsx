import { useState } from 'react';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { push } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { type CashCodeRecord, cashByCodeOperations } from './state';
import { useChallenge } from './useChallenge';

/** Shows and hides codes. The first time the customer has to prove who they are. The screen draws `prompts` somewhere. */
export function useReveal() {
  const [asked, setAsked] = useState<CashCodeRecord>();
  const [warned, setWarned] = useState(false);
  const { challenge, busy, prompts } = useChallenge();
  const close = () => setWarned(false);

  const toggle = (code: CashCodeRecord) => {
    if (code.isShowEyes) return void dispatch(cashByCodeOperations.changeEyes({ rrn: code.rrn, isShowEyes: false }));
    setAsked(code);
    setWarned(true);
  };
  const show = async () => {
    close();
    if (!asked) return;
    if (asked.cashCodeDecryption)
      return void dispatch(cashByCodeOperations.changeEyes({ rrn: asked.rrn, isShowEyes: true }));
    const tokenResponse = await challenge(cashByCodeOperations.generateTokenShowCode(asked.rrn));
    if (tokenResponse) push('CBCShowCodeSoft', { tokenResponse, item: asked });
  };
  return {
    toggle,
    busy,
    prompts: (
      <>
        {prompts}
        <MessageBox
          visible={warned}
          title={t('cash_by_code.show_code')}
          buttons={[
            { text: t('cash_by_code.show'), onPress: show },
            { text: t('action.action_close'), onPress: close, look: 'plain' },
          ]}
          onDismiss={close}
        >
          <Text style={{ lineHeight: 22, textAlign: 'center' }}>{t('cash_by_code.warning_show_code')}</Text>
        </MessageBox>
      </>
    ),
  };
}
