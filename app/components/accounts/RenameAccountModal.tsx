import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Spinner } from '#/components/basics/Spinner';
import { Touchable } from '#/components/basics/Touchable';
import { TextInput, type TextInputHandle } from '#/components/fields/TextInput';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Yields whether the bank has taken the name. */
  submitInput: (name: string) => Promise<boolean>;
  /** The customer has read that the account has its new name. */
  onRenamed: () => void;
  /** Stands in the field at first. */
  oldName?: string;
  /** A name may end in a digit. */
  takesDigits?: boolean;
};

/** A digit cannot be added at the end; taking letters away is always possible. */
const isRefused = (next: string, now: string) => next.length > now.length && /\d$/.test(next);

/** Gives an account a new name. */
export function RenameAccountModal({ visible, onClose, submitInput, onRenamed, oldName = '', takesDigits }: Props) {
  const input = useRef<TextInputHandle>(null);
  const [name, setName] = useState(oldName);
  const [loadingRename, setLoadingRename] = useState(false);
  const isOpen = useRef(visible);
  const opened = useEffectEvent(() => {
    setName(oldName);
    input.current?.focus();
  });
  useEffect(() => {
    isOpen.current = visible;
    if (visible) opened();
  }, [visible]);

  const submit = async () => {
    const given = name.trim();
    if (!given || loadingRename) return;
    setLoadingRename(true);
    const renamed = await submitInput(given);
    setLoadingRename(false);
    // Whoever has closed the sheet is busy with something else by now.
    if (renamed && !isOpen.current) return;
    Keyboard.dismiss();
    if (!renamed) return systemAlert(t('saving.error'), '', [{ text: t('action.action_close') }]);
    systemAlert(t('saving.change_name_success'), '', [
      {
        text: t('saving.leave'),
        onPress: () => {
          onClose();
          onRenamed();
        },
      },
    ]);
  };
  return (
    <Sheet visible={visible} title={t('account.card_payment.rename')} onClose={onClose}>
      <View style={styles.bar}>
        <TextInput
          ref={input}
          value={name}
          onChangeText={(next) => (!takesDigits && isRefused(next, name)) || setName(next)}
          onSubmitEditing={submit}
          submitBehavior="submit"
          returnKeyType="done"
          maxLength={50}
          accessibilityLabel={t('spoken.rename_account')}
          placeholder={t('spoken.rename_account')}
          style={styles.input}
        />
        <Touchable
          onPress={submit}
          disabled={!name.trim()}
          accessibilityLabel={t('spoken.save_name')}
          style={[styles.button, !name.trim() && styles.off]}
        >
          {loadingRename ? <Spinner color={Colors.white} /> : <Icon name="icon-check" size={22} color={Colors.white} />}
        </Touchable>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    padding: scaled(16),
  },
  input: { flex: 1, fontSize: 16, fontWeight: 'bold', borderBottomWidth: 1, borderBottomColor: Colors.line },
  button: {
    width: 48,
    height: 48,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brand,
  },
  off: { opacity: 0.4 },
});
