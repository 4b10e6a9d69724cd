import { EmptyState } from '#/components/messages/EmptyState';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';

/** No number is free for these digits. */
export const FengShuiEmptyList = ({ isHoros }: { isHoros: boolean }) => (
  <EmptyState text={t('fengshui.empty_data')} picture={isHoros ? Images.zodiac_empty2 : Images.zodiac_empty1} />
);
