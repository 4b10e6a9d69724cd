import { useState } from 'react';
import { isWeakPin } from '#/components/codes/PinCode';
import { ChangeSecretPage, NO_SECRETS, pinField, type Secrets } from '#/components/pages/ChangeSecretPage';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { usePinChange } from '#/features/auth/usePinChange';
import { settingOperations, settingSelectors } from '../state';

const faultOf = ({ current, wanted, again }: Secrets): TextKey | undefined => {
  if ([current, wanted, again].some((pin) => pin.length < pinField.maxLength)) return 'application.input_empty';
  if (isWeakPin(wanted)) return 'application.pinCommon';
  if (wanted !== again) return 'softtoken.pin_not_match';
  return wanted === current ? 'softtoken.pin_not_same' : undefined;
};

export default function ChangePinScreen() {
  const [entry, setEntry] = useState(NO_SECRETS);
  const { change, busy } = usePinChange();
  const activeCode = useSelector(({ user }) => user.activeCode ?? '');

  const submit = async () => {
    const fault = faultOf(entry);
    if (fault) return Utils.toast(t(fault));
    const oldPinCode = settingSelectors.md5(entry.current + activeCode);
    const body = { activeCode, pinCode: entry.wanted, oldPinCode };
    return change(() => settingOperations.setupPinCode(body));
  };

  return (
    <ChangeSecretPage
      title={t('setting.change_pin_title')}
      labels={{ current: t('setting.curr_pin'), wanted: t('setting.new_pin'), again: t('setting.confirm_pin') }}
      secrets={entry}
      onChange={setEntry}
      field={() => pinField}
      note={t('softtoken.desc_change_pin')}
      button={{ loading: busy, onPress: submit }}
    />
  );
}
