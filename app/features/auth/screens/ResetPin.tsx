/*
 * Shows the question in a modal that is open from the start, with resetSoftTokenPin as its action.
 */
import { useState } from 'react';
import { popToPop } from '#/core/navigation';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/flows/softToken/resetPin';
import { ModalResetSoftToken } from '#/flows/verification/ModalResetSoftToken';

/** Asks over the settings whether the soft token's PIN shall be reset. */
export default function ResetPin() {
  const [visible, setVisible] = useState(true);
  // Ignores whatever value the modal passes: closing it also leaves this screen, which has nothing
  // else to show.
  const close = () => {
    setVisible(false);
    popToPop();
  };
  return (
    <ModalResetSoftToken
      visibleModal={visible}
      setVisibleModal={close}
      resetPin={resetSoftTokenPin}
      message={t('softtoken.comfirm_reset')}
    />
  );
}
