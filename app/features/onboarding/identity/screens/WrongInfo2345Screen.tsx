import { Topbar, TopbarSpacer } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { IdentityPage } from '../components/IdentityPage';
import { leaveOpening, leaveText, leaveUpdate } from '../leave';

/** `newEkyc`: somebody who is about to open an account. */
export type WrongInfo2345ScreenParams = { newEkyc?: boolean } | undefined;

/** For customers who find a mistake in what their card says. */
export default function WrongInfo2345Screen({ route }: ScreenProps<WrongInfo2345ScreenParams>) {
  const isNew = Boolean(route.params?.newEkyc);
  const way = isNew
    ? { text: t('newEkyc.nfc.wrongButton'), onPress: leaveOpening }
    : { text: leaveText(), onPress: leaveUpdate };
  return (
    <IdentityPage
      head={<Topbar isLogo disableRightIcon customRightWidget={<TopbarSpacer />} />}
      picture="imageFailed2345"
      title={t('update_info_2345.title_wrong_info')}
      text={t(isNew ? 'newEkyc.nfc.noteWrongInfo' : 'update_info_2345.note_wrong_info')}
      ways={[way]}
    />
  );
}
