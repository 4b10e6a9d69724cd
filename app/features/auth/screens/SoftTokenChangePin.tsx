/*
 * Changes the soft token's PIN from the current one to a new one typed twice. The entries are
 * checked here, and usePinChange carries out the request and reports when it is busy.
 */
import { useState } from 'react';
import { ChangeSecretPage, NO_SECRETS, pinField } from '#/components/pages/ChangeSecretPage';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenOperations } from '#/flows/softToken/state';
import { uniqueId, vendorId } from '#/platform/device';
import type { AuthRoutes } from '../routes';
import { usePinChange } from '../usePinChange';

export default function SoftTokenChangePin({ route }: ScreenProps<AuthRoutes['SoftTokenChangePin']>) {
  // SoftTokenOTP passes this after a first activation; it only adds the intro text, and the
  // current PIN is still asked for.
  const isFirst = route.params?.peekData === 'none';
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [entry, setEntry] = useState(NO_SECRETS);
  const { change, busy } = usePinChange();

  const submit = async () => {
    const { current: oldPIN, wanted: newPIN, again } = entry;
    // The new PIN's length needs no test of its own: the repeated one must be full length and, by
    // the next check, equal to it.
    if (oldPIN.length < pinField.maxLength || again.length < pinField.maxLength)
      return Utils.toast(t('application.input_empty'));
    if (newPIN !== again) return Utils.toast(t('softtoken.pin_not_match'));
    const body = { UDID: uniqueId(), activeCode, newPIN, oldPIN, vendorId: await vendorId() };
    // Handed over as a function, so the request is not created until change calls it.
    return change(() => softTokenOperations.changePin(body));
  };

  return (
    <ChangeSecretPage
      title="SoftToken"
      intro={isFirst ? t('softtoken.desc_active_first') : undefined}
      labels={{ current: t('setting.curr_pin'), wanted: t('setting.new_pin'), again: t('setting.confirm_pin') }}
      secrets={entry}
      onChange={setEntry}
      field={() => pinField}
      note={t('softtoken.desc_change_pin')}
      button={{ loading: busy, onPress: submit }}
    />
  );
}
