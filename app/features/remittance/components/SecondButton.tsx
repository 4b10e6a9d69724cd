import { ConfirmButton, type ConfirmButtonProps } from '#/components/buttons/ConfirmButton';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';

/** What else can be done, at the foot of a page. */
export const SecondButton = (props: Pick<ConfirmButtonProps, 'text' | 'onPress' | 'loading'>) => (
  <ConfirmButton {...props} textColor={Colors.primary3} styleButton={ApplicationStyles.btnSecondary} />
);
