/*
 * Offers a button that opens a sheet with two sources for a portrait, the photo library and the
 * camera. The picked photo goes to `change`, which uploads it and puts it into the local user
 * state meanwhile. The component keeps only whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Sheet } from '#/components/sheets/Sheet';
import type { ApiAction } from '#/core/api/types';
import { askBank } from '#/core/ask';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { photoForm, pickPortrait } from '#/platform/portrait';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

const SOURCES = [
  ['photos', 'setting.upload_galery'],
  ['camera', 'setting.upload_camera'],
] as const;

/** The photo shows at once; the former one comes back when the bank does not take it. */
async function change(uri: string) {
  // The operation is called only for its type and meta; the action actually sent carries the photo
  // as form data in place of the usual body.
  const { type, meta } = userOperations.updateAvatar();
  const body = await photoForm('fileData', uri);
  // Started but not yet awaited, so the next line can show the new photo while the upload is still
  // running. The form is built earlier: if that fails, neither the upload nor the local change
  // happens.
  const sent = askBank({ type, meta: { ...meta, type: 'form-data', body } } satisfies ApiAction, { repeatable: true });
  dispatch(userOperations.updateLocalAvatar({ uri }));
  await sent;
}

/** Gives the customer another photo, here and wherever it shows. */
export function LuckyMoneyAvatarPicker() {
  const [open, setOpen] = useState(false);
  const pick = async (from: 'photos' | 'camera') => {
    // A failed pick counts as no photo, and the sheet then stays open for another try.
    const photo = await pickPortrait(from).catch(() => undefined);
    if (!photo) return;
    setOpen(false);
    void change(photo);
  };
  return (
    <>
      <Touchable onPress={() => setOpen(true)} style={styles.action}>
        <Icon name="lixi-camera" size={26} color={Colors.brand} />
        <Text style={styles.text}>{t('luckymoney.change_avatar')}</Text>
      </Touchable>
      <Sheet bare visible={open} onClose={() => setOpen(false)}>
        <View style={styles.rows}>
          {SOURCES.map(([from, text]) => (
            <Touchable key={from} onPress={() => pick(from)} style={styles.row}>
              <Text>{t(text)}</Text>
            </Touchable>
          ))}
        </View>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  action: { alignItems: 'center', justifyContent: 'flex-end', gap: scaled(4), minWidth: 96, minHeight: 56 },
  text: { fontSize: 12 },
  rows: { minHeight: 160, paddingHorizontal: scaled(16) },
  row: { minHeight: 56, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: Colors.line },
});
