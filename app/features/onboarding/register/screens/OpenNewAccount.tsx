import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { appOperations } from '#/core/application/state';
import { resetTo } from '#/core/navigation';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { IdentityPage } from '../../identity/components/IdentityPage';

/** The last word of an opening: on to the app, with its guide or without. */
export default function OpenNewAccount() {
  useNoWayBack();
  const skip = () => {
    dispatch(appOperations.tooltipComplete());
    resetTo('MainScreen');
  };
  return (
    <IdentityPage
      picture="ekyc_open_new_acc"
      title={t('ekyc.open_acc.note')}
      ways={[
        { text: t('ekyc.open_acc.open_now'), onPress: () => resetTo('MainScreen') },
        { text: t('ekyc.open_acc.skip'), onPress: skip, quiet: true },
      ]}
    />
  );
}
