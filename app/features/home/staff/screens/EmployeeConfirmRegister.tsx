import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { Page } from '#/components/pages/Page';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { StaffIdentity } from '../state';

const FACTS = ['employeeId', 'certNo', 'phoneNumber', 'birthDay', 'actNo'] as const;

/** What the bank knows of the staff member, to be looked over. */
export default function EmployeeConfirmRegister({ route }: ScreenProps<StaffIdentity>) {
  const info = useSelector(({ employee }) => employee.otpComplete?.info);
  return (
    <Page ground title={t('employee.title')} subTitle={t('employee.sub_title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          {FACTS.map((name, index) => (
            <ConfirmItem
              key={name}
              title={t(`employee.${name}`)}
              content={info?.[name]}
              icon={false}
              style={index === FACTS.length - 1 && styles.last}
            />
          ))}
        </View>
      </ScrollView>
      <ConfirmButton onPress={() => replace('EmployeeOTP', route.params)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16) },
  last: { borderBottomWidth: 0 },
  card: { paddingHorizontal: scaled(12), borderRadius: Corners.card, backgroundColor: Colors.white },
});
