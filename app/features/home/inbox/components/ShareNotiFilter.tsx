import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Radio } from '#/components/fields/Radio';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { type TextKey, t } from '#/core/translator';
import { scaled } from '#/themes/scale';

export type NotificationFilterType = { name: TextKey; type: string; emptyMessage: TextKey };

export const FILTERS = [
  { name: 'share_noti.all', type: '', emptyMessage: 'application.message_empty_result' },
  { name: 'share_noti.mine', type: 'NORMAL', emptyMessage: 'application.message_empty_result' },
  { name: 'share_noti.sharing', type: 'SHARING', emptyMessage: 'share_noti.sharing_empty' },
  { name: 'share_noti.shared', type: 'SHARED', emptyMessage: 'share_noti.shared_empty' },
] as const satisfies NotificationFilterType[];

type Props = {
  visible: boolean;
  chosen: NotificationFilterType;
  onChoose: (filter: NotificationFilterType) => void;
  onClose: () => void;
};

/** Whose balance changes the inbox shows. */
export const ShareNotiFilter = ({ visible, chosen, onChoose, onClose }: Props) => (
  <ModalSelect visible={visible} handleModal={onClose} title={t('share_noti.filter_tool')} maxHeight={scaled(270)}>
    <Text style={styles.heading}>{t('share_noti.filter_info')}</Text>
    <View accessibilityRole="radiogroup">
      {FILTERS.map((filter) => (
        <Radio
          key={filter.type}
          checked={filter.type === chosen.type}
          text={t(filter.name)}
          onPress={() => onChoose(filter)}
          style={styles.row}
        />
      ))}
    </View>
  </ModalSelect>
);

const styles = StyleSheet.create({
  heading: { margin: scaled(16), marginBottom: scaled(4), fontWeight: 'bold' },
  row: { minHeight: 48, paddingHorizontal: scaled(16) },
});
