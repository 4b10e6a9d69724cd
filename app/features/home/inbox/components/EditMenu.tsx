import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  visible: boolean;
  onClose: () => void;
  onMarkRead?: () => void;
  onSelect: () => void;
  onDeleteAll: () => void;
};

/** What can be done to many notices at once. */
export function EditMenu({ visible, onClose, onMarkRead, onSelect, onDeleteAll }: Props) {
  const entries: [TextKey, (() => void) | undefined][] = [
    ['notification.markRead', onMarkRead],
    ['notification.deleteOption', onSelect],
    ['notification.deleteAll', onDeleteAll],
  ];
  return (
    <ModalSelect
      visible={visible}
      handleModal={onClose}
      title={t('notification.edit')}
      maxHeight={scaled(onMarkRead ? 180 : 130)}
    >
      {entries.map(
        ([name, act]) =>
          act && (
            <Touchable
              key={name}
              // The menu goes with the first press; when it is called back at once, the next one counts.
              wait={0}
              onPress={() => {
                onClose();
                act();
              }}
              style={styles.entry}
            >
              <Text>{t(name)}</Text>
            </Touchable>
          ),
      )}
    </ModalSelect>
  );
}

const styles = StyleSheet.create({
  entry: {
    minHeight: 48,
    justifyContent: 'center',
    marginHorizontal: scaled(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
});
