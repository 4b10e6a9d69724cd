import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { accountName } from '#/components/accounts/SelectAccount';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { openLink } from '#/platform/links';
import { scaled } from '#/themes/scale';
import { contentFields, lines, sharedText } from '../content';
import type { SharingRoutes } from '../routes';
import { shareNotiOperation } from '../state';

const TERMS = `${Config.API_URL}static/v2/balance-sharing.pdf`;

export default function CreateShareNotiConfirm({ route }: ScreenProps<SharingRoutes['CreateShareNotiConfirm']>) {
  const { selectedAcc, sharingList, ...content } = route.params;
  const [hasAgreed, setHasAgreed] = useState(true);
  const [ask, busy] = useAsk();

  const confirm = async () => {
    const order = {
      accountNo: selectedAcc.acctNo,
      accountType: 'NORMAL',
      subAcctNo: sharingList.map(({ subAcctNo }) => subAcctNo).join(),
      ...contentFields(content),
    };
    const again = () => shareNotiOperation.initNotificationSharing(order);
    const answer = await ask(again(), { repeatable: true });
    if (answer.ok) replace('CreateShareNotiVerify', { order: route.params, transData: answer.data, again });
  };
  return (
    <Page title={t('share_noti.title')} subTitle={t('share_noti.confirm_info')}>
      <ScrollView contentContainerStyle={styles.rows}>
        <ConfirmItem
          title={t('share_noti.main_account')}
          content={accountName(selectedAcc)}
          subAmount={selectedAcc.availableBalance}
        />
        <ConfirmItem
          title={t('share_noti.share_receivers')}
          content={lines(
            ...sharingList.map(({ subAcctNo, subAcctName }) => `${accountText(subAcctNo)} - ${subAcctName}`),
          )}
        />
        <ConfirmItem title={t('share_noti.choose_share_info')} content={sharedText(content, { history: false })} />
        <ConfirmItem
          title={t('share_noti.share_history')}
          content={t(content.tranHistoryShare ? 'share_noti.yes' : 'share_noti.no')}
        />
      </ScrollView>
      <View style={styles.terms}>
        <TermsConditionRow
          isChecked
          isMoveScreen
          isUnderLineText
          text={t('share_noti.term')}
          onTermPress={() => void openLink(TERMS)}
          onChecked={setHasAgreed}
        />
      </View>
      <ConfirmButton text={t('share_noti.confirm_button')} disabled={!hasAgreed} loading={busy} onPress={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  terms: { paddingHorizontal: scaled(20) },
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(16), gap: scaled(4) },
});
