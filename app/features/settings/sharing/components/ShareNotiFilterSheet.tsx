import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CheckList } from '../../components/CheckList';
import { ButtonPair } from '../../components/SecondaryButton';
import { type ShareFilter, type ShareType, STATUS_NAMES } from '../filter';

type Props = {
  isVisible: boolean;
  filterType: ShareType;
  /** Everything that can be ticked, and what is. */
  all: ShareFilter;
  chosen: ShareFilter;
  handleModal: () => void;
  onConfirm: (filter: ShareFilter) => void;
};

type OptionsProps<Value> = {
  title: string;
  all: readonly Value[];
  ticked: readonly Value[];
  nameOf: (value: Value) => string;
  onChange: (ticked: Value[]) => void;
};

const Options = <Value extends string>({ title, all, ticked, nameOf, onChange }: OptionsProps<Value>) => (
  <>
    <Text style={styles.heading}>{title}</Text>
    {all.map((value) => (
      <CheckList
        key={value}
        text={nameOf(value)}
        checked={ticked.includes(value)}
        onPress={() => onChange(all.filter((one) => (one === value) !== ticked.includes(one)))}
        style={styles.option}
      />
    ))}
  </>
);

function Choice({ filterType, all, chosen, handleModal, onConfirm }: Omit<Props, 'isVisible'>) {
  const [filter, setFilter] = useState(chosen);
  return (
    <>
      <ScrollView contentContainerStyle={styles.options}>
        <Options
          title={t('share_noti.sharing_status')}
          all={all.statuses}
          ticked={filter.statuses}
          nameOf={(status) => t(STATUS_NAMES[status])}
          onChange={(statuses) => setFilter({ ...filter, statuses })}
        />
        <Options
          title={t(filterType === 1 ? 'share_noti.sharing_list_acc' : 'share_noti.shared_list_acc')}
          all={all.accounts}
          ticked={filter.accounts}
          nameOf={accountText}
          onChange={(accounts) => setFilter({ ...filter, accounts })}
        />
      </ScrollView>
      <ButtonPair
        lesser={{ text: t('share_noti.reset'), onPress: () => setFilter(all) }}
        main={{
          text: t('share_noti.filter'),
          onPress: () => {
            handleModal();
            onConfirm(filter);
          },
        }}
      />
    </>
  );
}

export const ShareNotiFilterSheet = ({ isVisible, ...props }: Props) => (
  <ModalSelect
    visible={isVisible}
    handleModal={props.handleModal}
    title={t('share_noti.filter_tool')}
    maxHeight={scaled(460)}
  >
    {/* What was changed and not applied is forgotten. */}
    {isVisible && <Choice {...props} />}
  </ModalSelect>
);

const styles = StyleSheet.create({
  options: { padding: scaled(16) },
  heading: { marginTop: scaled(8), fontWeight: 'bold', color: Colors.brand },
  option: { minHeight: 44 },
});
