import type { Ref } from 'react';
import { type NoticeHandle, PopupNotify } from '#/components/messages/NoticePopup';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { STATUS_MANAGE } from '../codes';

/** The bank has a file, and it can be followed among those under way. */
export const SentNotice = ({ ref }: { ref: Ref<NoticeHandle> }) => (
  <PopupNotify
    ref={ref}
    title={t('ttr.doc_received')}
    msg={Utils.ttrSubmitNotice()}
    titleBtn={t('ttr.manage_doc')}
    onBtnPress={() => {
      popToPop();
      push('TTRManageScreen', { status: STATUS_MANAGE.PROCESSING });
    }}
  />
);

/** No bank has the code that was typed. */
export const SwiftNotice = ({ ref }: { ref: Ref<NoticeHandle> }) => (
  <PopupNotify
    ref={ref}
    title={t('ttr.swift_not_found')}
    msg={t('ttr.swift_not_found_content')}
    titleBtn={t('ttr.retry_swift')}
  />
);
