import { useState } from 'react';
import { ChangeSecretPage, NO_SECRETS } from '#/components/pages/ChangeSecretPage';
import { useAsk } from '#/core/ask';
import { replace } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { faultOf, refusalOf } from '../passwordChange';
import { settingOperations } from '../state';

export default function ChangePassScreen() {
  const [entry, setEntry] = useState(NO_SECRETS);
  const [ask, busy] = useAsk();
  const fault = faultOf(entry);
  const valid = fault === undefined;

  const submit = async () => {
    const refusal = refusalOf(entry);
    if (refusal) return Utils.toast(t(refusal));
    const prepared = await ask(settingOperations.makeTransaction(), { repeatable: true });
    if (!prepared.ok) return;
    const transaction = prepared.data?.message;
    const asked = await ask(settingOperations.sendOtpChangePass({ transaction }), { repeatable: true });
    if (!asked.ok) return;
    const { current: oldPassword, again: newPassword } = entry;
    replace('ChangePassOTP', { oldPassword, newPassword, transaction, proof: asked.data });
  };

  return (
    <ChangeSecretPage
      title={t('setting.change_pass')}
      labels={{ current: t('setting.curr_pass'), wanted: t('setting.new_pass'), again: t('setting.confirm_pass') }}
      secrets={entry}
      onChange={setEntry}
      field={(name) => ({
        autoComplete: name === 'current' ? 'current-password' : 'new-password',
        error: name === 'again' && !!fault && t(fault),
      })}
      note={t('setting.desc_change_pass')}
      button={{
        text: t('action.action_update'),
        disabled: !valid,
        loading: busy,
        onPress: submit,
        styleButton: !valid && { backgroundColor: Colors.gray4 },
      }}
    />
  );
}
