import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormPage } from '#/components/pages/FormPage';
import { callHotline } from '#/core/hotline';
import { useLoad } from '#/core/load';
import { popToPop, push, replace } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Bullets } from '#/features/onboarding/identity/components/Bullets';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { useIssuanceView } from '../issuanceEvents';
import { callBank, findBranch, reasonOf, tellWays } from '../notices';
import { preApproveOperations } from '../state/preApprove';

const NOTES = [
  [
    'ekyc_identifier',
    'pre_approve.note_screen.title_content_1',
    ['pre_approve.note_screen.content_1_des_1', 'pre_approve.note_screen.content_1_des_2'],
  ],
  [
    'image_list_card_add',
    'pre_approve.note_screen.title_content_2',
    ['pre_approve.note_screen.content_2_des_1', 'pre_approve.note_screen.content_2_des_2'],
  ],
  [
    'ekyc_face',
    'pre_approve.note_screen.title_content_3',
    [
      'pre_approve.note_screen.content_3_des_1',
      'pre_approve.note_screen.content_3_des_2',
      'pre_approve.note_screen.content_3_des_3',
    ],
  ],
] as const satisfies readonly [string, TextKey, readonly TextKey[]][];

/** What a credit card that is signed on the phone takes, while the bank looks up whom it knows the customer as. */
export default function NoteScreen() {
  useIssuanceView('NoteScreen');
  const { data, loading, failure } = useLoad(() => preApproveOperations.getCustomerInfo());
  useEffect(() => {
    if (!failure) return;
    const call = () => {
      popToPop();
      callHotline();
    };
    tellWays(
      t('pre_approve.open_card_online_menu.error_title'),
      reasonOf(failure),
      [
        { ...callBank, go: call },
        { ...findBranch, go: () => replace('ATMScreen') },
      ],
      popToPop,
    );
  }, [failure]);
  return (
    <FormPage
      title={t('pre_approve.note_screen.title')}
      busy={false}
      waiting={loading}
      disabled={!data}
      button={t('pre_approve.note_screen.understand')}
      onContinue={() => push('OpenCardForPreApprove')}
    >
      {NOTES.map(([picture, title, lines]) => (
        <View key={title} style={styles.note}>
          <Image source={Images[picture]} resizeMode="contain" style={styles.picture} />
          <View style={styles.facts}>
            <Text accessibilityRole="header" style={styles.title}>
              {t(title)}
            </Text>
            <Bullets items={lines.map((line) => t(line))} />
          </View>
        </View>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: scaled(16), padding: scaled(20) },
  picture: { width: scaled(56), height: scaled(56) },
  facts: { flex: 1, gap: scaled(8) },
  title: { fontSize: 16, fontWeight: 'bold' },
});
