import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PdfView } from '#/components/documents/PdfView';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { LANGUAGE_CODE } from '#/core/application/state';
import { ActionDecree, DECREE, FlowDecree } from '#/core/constants';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountBTOperations } from '#/features/accounts/state/accountBT';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Decree13TermsContent } from '../components/Decree13TermsContent';
import type { Decree13Params } from '../routes';

/** The customer agrees to the use of personal data; the flow that asked for it goes on by itself. */
export default function Decree13({ route }: ScreenProps<Decree13Params>) {
  const { flowDecree13: flow } = route.params;
  const vietnamese = useSelector(({ application }) => application.language === LANGUAGE_CODE.VI);
  const [agrees, setAgrees] = useState(false);
  const [reading, setReading] = useState(false);
  const isNewcomer = flow === FlowDecree.ekyc;

  useFocusEffect(
    useCallback(() => {
      if (isNewcomer) AppsflyerTracker.logScreenViewEvent('ONBOARDING_SCREENVIEW_ND13', { screen_name: 'nd13' });
    }, [isNewcomer]),
  );

  // Whose sign-in waits for the consent leaves by the button alone.
  const isOwed = flow === FlowDecree.authen;
  useNoWayBack(isOwed);

  const accept = () => {
    const { mobile_no } = trackingDataCache.ON_BOARDING_DATA;
    if (isNewcomer) AppsflyerTracker.logBizEvent('ONBOARDING_ACCEPT_ND13', { customer_info: { mobile_no } });
    const { confirmDecree, confirmDecreeLogin } = accountBTOperations;
    void storeService.setConfirmDecree13(ActionDecree.accept);
    dispatch((flow === FlowDecree.login ? confirmDecreeLogin : confirmDecree)(ActionDecree.accept));
    pop();
  };

  return (
    <Page
      title={t(isNewcomer ? 'decree13.ekyc_title' : 'decree13.title')}
      subTitle={isNewcomer ? t('decree13.ekyc_sub_title') : undefined}
      disableLeftIcon={isOwed}
      disableRightIcon
      customRightWidget={<TopbarSpacer />}
    >
      <PdfView uri={vietnamese || isNewcomer ? DECREE.urlVn : DECREE.urlEn} />
      {isNewcomer ? (
        <View style={styles.foot}>
          <TermsConditionRow
            text={t('decree13.term_condition13')}
            onChecked={setAgrees}
            isMoveScreen
            isUnderLineText
            onTermPress={() => setReading(true)}
          />
          <ConfirmButton text={t('openAccount.finish')} disabled={!agrees} onPress={accept} />
        </View>
      ) : (
        <View style={styles.foot}>
          <View style={styles.note}>
            <Icon name="info" size={20} color={Colors.brand} />
            <Text numberOfLines={6} style={styles.noteText}>
              {t('decree13.agree_policy')}
            </Text>
          </View>
          <ConfirmButton text={t('ekyc.select_acc.agree_privacy')} onPress={accept} />
        </View>
      )}
      <ModalSelect
        visible={reading}
        handleModal={setReading}
        title={t('decree13.title_term')}
        maxHeight={window.height - scaled(120)}
      >
        <Decree13TermsContent />
      </ModalSelect>
    </Page>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: scaled(20), paddingTop: scaled(12), borderTopWidth: 1, borderTopColor: Colors.line },
  note: { flexDirection: 'row', gap: scaled(10) },
  noteText: { flex: 1, color: Colors.quiet },
});
