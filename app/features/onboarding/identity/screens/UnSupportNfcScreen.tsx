/*
 * Tells customers that their phone cannot read the chip, lists phones that can, and offers a
 * single way out.
 */
import { View } from 'react-native';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { IdentityPage } from '../components/IdentityPage';
import { PhoneList } from '../components/UpdateInfo2345Sheet';
import { leaveOpening, leaveText, leaveUpdate } from '../leave';

/** `isNewEkyc`: somebody who is about to open an account. */
export type UnSupportNfcScreenParams = { isNewEkyc?: boolean } | undefined;

export default function UnSupportNfcScreen({ route }: ScreenProps<UnSupportNfcScreenParams>) {
  // Somebody opening an account leaves the opening, while an existing customer leaves the update,
  // with a label that `leaveText` chooses. Missing params count as an existing customer, which is
  // how the update page opens this screen.
  const way = route.params?.isNewEkyc
    ? { text: t('update_info_2345.exit_btn'), onPress: leaveOpening }
    : { text: leaveText(), onPress: leaveUpdate };
  return (
    <IdentityPage
      picture="nfc_missing"
      title={t('update_info_2345.title_err_nfc')}
      text={t('update_info_2345.note_text_err_nfc')}
      ways={[way]}
    >
      <View style={{ marginTop: scaled(20), gap: scaled(12) }}>
        <PhoneList />
      </View>
    </IdentityPage>
  );
}
