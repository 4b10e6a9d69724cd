/*
 * Shows a code by which the customer can be given lucky money, and lets it be saved or shared as a
 * picture. Choosing an account sets `number`, from which the code is made anew on rendering; the
 * customer's photo from the user state lies over its middle. `LuckyMoneyAvatarPicker` changes that
 * photo through the same user state, so nothing has to be passed between the two.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AvatarLuckyMoney, SelectAccountLuckyMoney } from '#/components/accounts/LuckyMoney';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { QrCode } from '#/components/codes/QrCode';
import { useSavedPicture } from '#/components/hooks/useSavedPicture';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { TopbarNew } from '#/components/pages/Topbar';
import { reasonIn } from '#/core/answers';
import { useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { employeeOperations, rolloutAccounts } from '#/features/home/staff/state';
import { generateQR } from '#/features/qr/state/accountCode';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { LuckyMoneyAvatarPicker } from '../LuckyMoneyAvatarPicker';

/** As large on every phone: a larger one would hide what the camera needs. */
const PHOTO = 56 / scaled(1);

/** A code for being given money, with the customer's photo in it. */
export default function LuckyMoneyQR() {
  // Read from the store, while the request below only fills it. The failure notice therefore
  // appears only when no accounts are held, and a failed refresh leaves a known list usable.
  const accounts = useSelector(rolloutAccounts);
  const user = useSelector((state) => state.user);
  // Undefined until the account selector reports a choice. An account's virtual number is
  // preferred, and its own number is used when the virtual one is missing or empty.
  const [number, setNumber] = useState<string>();
  // The ref marks what gets saved and shared: the account selector, the code and its decorations,
  // but not the explaining lines or the buttons. That view is set to `collapsable={false}` because
  // Android may otherwise drop a plain wrapper from the native tree, leaving nothing to capture.
  const picture = useSavedPicture();
  const load = useLoad(employeeOperations.getRolloutAcc);

  // Derived on each render instead of being kept in state, so it cannot lag behind the chosen
  // number. An empty result hides the whole code block.
  const code = generateQR(number);

  return (
    <View style={styles.page}>
      <TopbarNew title={t('luckymoney.qr_title')} />
      <ScrollView contentContainerStyle={styles.content}>
        <View ref={picture.ref} collapsable={false} style={styles.picture}>
          <SelectAccountLuckyMoney
            data={accounts}
            onSelectRolloutAccountNo={(acctNo, virtualNumber) => setNumber(virtualNumber || acctNo)}
          />
          {!!code && (
            <View style={styles.code}>
              <Image source={Images.qr_decor_up} style={styles.up} />
              <View style={styles.square}>
                <QrCode
                  isCovered
                  text={code}
                  size={180}
                  color={Colors.brand}
                  accessibilityLabel={t('luckymoney.qr_title')}
                />
                <AvatarLuckyMoney user={user} size={PHOTO} style={styles.photo} />
              </View>
              <Image source={Images.qr_decor_down} style={styles.down} />
            </View>
          )}
          {!accounts.length && load.failure && (
            <RetryNotice text={reasonIn(load.failure) ?? t('luckymoney.accounts_failed')} onRetry={load.retry} />
          )}
        </View>
        <View>
          {(['luckymoney.qr_desc1', 'luckymoney.qr_desc2', 'luckymoney.qr_desc3'] as const).map((line) => (
            <Text key={line} style={styles.line}>
              {t(line)}
            </Text>
          ))}
        </View>
        <View style={styles.actions}>
          <LuckyMoneyAvatarPicker />
          <Touchable onPress={picture.save} style={styles.action}>
            <Icon name="lixi-download" size={30} color={Colors.brand} />
            <Text style={styles.actionText}>{t('luckymoney.download')}</Text>
          </Touchable>
        </View>
      </ScrollView>
      <ConfirmButton
        icon={
          <View style={styles.icon}>
            <Icon name="lixi-share" size={22} color={Colors.white} />
          </View>
        }
        text={t('luckymoney.share')}
        onPress={picture.share}
      />
    </View>
  );
}

/**
 * `photo` is taken out of the layout and centred by the alignment of `square`, so it covers the
 * middle of the code without moving it; its white border sets it off from the pattern. `picture`
 * has a white ground of its own, since the page behind it is not part of the captured view.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { gap: scaled(24), paddingBottom: scaled(16) },
  picture: { gap: scaled(32), padding: scaled(16), backgroundColor: Colors.white },
  code: { flexDirection: 'row', justifyContent: 'center', minHeight: 200 },
  up: { width: 46, height: 72 },
  square: { marginVertical: 12, alignItems: 'center', justifyContent: 'center' },
  photo: { position: 'absolute', borderWidth: 3, borderColor: Colors.white },
  down: { alignSelf: 'flex-end', width: 58, height: 87 },
  icon: { marginRight: 8 },
  line: { lineHeight: scaled(22), textAlign: 'center', color: Colors.quiet },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: scaled(32) },
  action: { alignItems: 'center', justifyContent: 'flex-end', gap: scaled(4), minWidth: 96, minHeight: 56 },
  actionText: { fontSize: 12 },
});
