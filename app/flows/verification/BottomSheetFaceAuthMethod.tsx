/*
 * Shows a bottom sheet with two pages side by side: the notice with its two choices, and the
 * details behind a link. `reading` says which page is in front, and `turnTo` changes it together
 * with the scroll position. The owner opens and hides the sheet through the ref; from the notice
 * the customer either postpones the transaction or goes on to update the papers.
 */
import { type ComponentRef, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { PillButton } from '#/components/buttons/Button';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { outOfReach } from '#/components/sheets/Overlay';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  ref?: Ref<BottomSheetHandle>;
  /** The customer will make the transaction another time. */
  onClose?: () => void;
};

/** Tells that the identity papers have to be updated before the transaction, and leads there. */
export function BottomSheetFaceAuthMethod({ ref, onClose }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const pages = useRef<ComponentRef<typeof ScrollView>>(null);
  const [reading, setReading] = useState(false);

  // The flag and the scroll position have to change together: the flag decides which page is out
  // of reach and what `back` does, while the scroll decides what is seen. Swiping is switched off,
  // so a tap has to come through here. On a window 390 wide, the details lie at x = 390 and the
  // notice at 0.
  const turnTo = (details: boolean) => {
    setReading(details);
    pages.current?.scrollTo({ x: details ? window.width : 0 });
  };
  const hide = () => sheet.current?.hide();
  // The owner gets this handle instead of the sheet's own, because showing must also put `reading`
  // back to false; otherwise `back` would still act as if the details were open.
  useImperativeHandle(ref, () => ({
    show: () => {
      setReading(false);
      sheet.current?.show();
    },
    hide,
  }));
  // Serves the sheet's close, a tap on the backdrop and the button under the details. From the
  // details it takes one step back to the notice; only from the notice does it hide the sheet. It
  // does not call the owner's `onClose`.
  const back = () => (reading ? turnTo(false) : hide());

  return (
    <BottomSheet
      ref={sheet}
      title={t('transfer_new.transaction_not_perform')}
      snapPoint={window.height * 0.75}
      enabledInnerScrolling={false}
      onClose={back}
      onBackdropPress={back}
    >
      <ScrollView ref={pages} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        <View style={styles.page} {...(reading && outOfReach)}>
          <ScrollView contentContainerStyle={styles.content}>
            <Image source={Images.icPhoneWarning} style={styles.picture} resizeMode="contain" />
            <Text style={styles.text}>{t('transfer_new.identification_invalid')}</Text>
            <View style={styles.box}>
              <Image source={Images.icPhoneSuccess} style={styles.icon} resizeMode="contain" />
              <Text style={styles.proposal}>
                <Text style={styles.strong}>{t('transfer_new.update_id_online')}</Text>
                {` ${t('transfer_new.identification_benefit_describe')}`}
              </Text>
            </View>
            <TextLink text={`${t('transfer_new.see_detail')} >`} onPress={() => turnTo(true)} />
          </ScrollView>
          <View style={styles.buttons}>
            <PillButton
              text={t('transfer_new.transfer_late')}
              textColor={Colors.brand}
              style={[styles.button, styles.quiet]}
              onPress={() => {
                // Only this button tells the owner that the transaction is put off; hiding the
                // sheet in another way stays silent.
                hide();
                onClose?.();
              }}
            />
            <PillButton
              text={t('transfer_new.online_identification')}
              style={styles.button}
              onPress={() => {
                // The sheet goes down before the next screen is pushed, and `onClose` is not
                // called, since the customer is going on rather than putting it off.
                hide();
                push('OnboardingUpdateInfo2345');
              }}
            />
          </View>
        </View>
        <View style={styles.page} {...(!reading && outOfReach)}>
          <ScrollView contentContainerStyle={styles.content}>
            <MarkedText style={styles.decree}>{t('update_info_2345.short_decree_2345')}</MarkedText>
          </ScrollView>
          <View style={styles.buttons}>
            <PillButton text={t('update_info_2345.understand')} style={styles.button} onPress={back} />
          </View>
        </View>
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * `page` must be exactly as wide as the window, because `turnTo` scrolls by that width; its
 * padding lies inside the width and does not shift the second page.
 */
const styles = StyleSheet.create({
  page: { width: window.width, paddingHorizontal: scaled(20) },
  content: { alignItems: 'center', paddingVertical: scaled(20), gap: scaled(16) },
  picture: { width: scaled(160), height: scaled(160) },
  text: { textAlign: 'center', lineHeight: 22 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.brandFaint,
  },
  icon: { width: scaled(48), height: scaled(48) },
  proposal: { flex: 1, lineHeight: 22 },
  strong: { fontWeight: '600' },
  decree: { alignSelf: 'stretch', lineHeight: 22 },
  buttons: { flexDirection: 'row', gap: scaled(12), paddingBottom: scaled(20) },
  button: { flex: 1 },
  quiet: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.brand },
});
