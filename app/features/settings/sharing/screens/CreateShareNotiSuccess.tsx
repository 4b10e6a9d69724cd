import { useRef } from 'react';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultRow, type ShareableResult } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { shareAction } from '#/components/results/shareAction';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { sharedText } from '../content';
import type { SharingRoutes } from '../routes';
import { startAnother } from '../startAnother';

const manage = () => {
  popToPop();
  push('ShareNotiScreen');
  push('ShareNotiManager');
};

export default function CreateShareNotiSuccess({ route }: ScreenProps<SharingRoutes['CreateShareNotiSuccess']>) {
  const { selectedAcc, sharingList, ...content } = route.params;
  const result = useRef<ShareableResult>(null);
  return (
    <Success
      route={route}
      disableLeftIcon
      isUseScreenCapture
      refScreen={result}
      message={t('share_noti.success_title')}
      actions={[
        { icon: 'icon-save', text: t('share_noti.success_noti_action_1'), onPress: manage },
        { ...shareAction(result), text: t('share_noti.success_noti_action_2') },
      ]}
      buttonComfirm={<ConfirmButton text={t('share_noti.other_transaction')} onPress={startAnother} />}
    >
      <ResultRow
        label={t('share_noti.share_account')}
        value={[selectedAcc.alias?.toUpperCase(), accountText(selectedAcc.acctNo)].filter(Boolean).join('\n')}
      />
      <ResultRow
        label={t('share_noti.to_user')}
        value={sharingList
          .map((user) => `${user.subAcctName.toUpperCase()}\n${accountText(user.subAcctNo)}`)
          .join('\n')}
      />
      <ResultRow label={t('share_noti.share_info')} value={sharedText(content)} />
    </Success>
  );
}
