import { useEffect, useState } from 'react';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { TTR_CATEGORY_CODE } from '../codes';
import { ttrOperations } from '../state';

/** What a new file is for. */
export default function TTRCreateFileScreen() {
  const hasGuides = useSelector(({ ttr }) => !!ttr.tutUpload?.length);
  const [ask] = useAsk();
  const [open, setOpen] = useState(false);
  useEffect(() => {
    if (!hasGuides) void ask(ttrOperations.getTutorialUpload(), { tellsTimeout: true });
  }, []);
  const { TUITION } = TTR_CATEGORY_CODE;
  return (
    <Page ground title={t('ttr.createFile')}>
      <MenuItem
        icon="icon-ttr-tuition"
        iconSize={32}
        text={t('ttr.tuition')}
        iconDetail={open ? 'icon-ttr-down' : 'icon-ttr-up'}
        onPressDetail={() => setOpen(!open)}
        data={[
          { title: t('ttr.deposit'), screen: 'DepositIntroScreen' as const, params: { code: `${TUITION}.01` } },
          { title: t('ttr.paySchoolFee'), screen: 'PaySchoolFeeScreen' as const, params: { code: `${TUITION}.02` } },
        ]}
        onItemPress={(screen, params) => push(screen, params)}
      />
    </Page>
  );
}
