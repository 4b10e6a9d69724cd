import { StyleSheet, View } from 'react-native';
import { Indicator } from '#/components/basics/Indicator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** The code and the list of branches belong to the steps beside them. */
const DOTS = 6;

/** How far an opening has come. */
export const EkycStepDots = ({ isActive = DOTS - 1 }: { isActive?: number }) => (
  <View style={styles.dots}>
    <Indicator
      itemCount={DOTS}
      currentIndex={isActive}
      indicatorActiveColor={Colors.brand}
      indicatorInActiveColor={Colors.line}
      indicatorActiveWidth={20}
    />
  </View>
);

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', paddingVertical: scaled(10) },
});
