import { StyleSheet, View } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { InsuranceRoutes } from '../routes';

export const INSURER = 'Prudential';

type Props = ScreenProps<InsuranceRoutes['InsuranceScreen' | 'PrudentialOption']>;

/** The insurers whose premiums can be paid, and then what can be done with one. */
export default function InsuranceScreen({ route }: Props) {
  const isOpened = route.name === 'PrudentialOption';
  return (
    <View style={styles.page}>
      <Topbar title={isOpened ? INSURER : t('insurence.title_provide')} />
      <MenuItem
        text={isOpened ? t('insurence.payment') : INSURER}
        icon="icon-baohiem"
        leftColor={Colors.yellow}
        onPress={() => push(isOpened ? 'PrudentialInfo' : 'PrudentialOption')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
});
