import { TextLink } from '#/components/basics/TextLink';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';

/** Under every pad for the soft token's PIN. */
export const ForgottenPin = ({ onPress }: { onPress?: () => void }) => (
  <TextLink
    text={t('softtoken.request_reset_pin')}
    color={Colors.second}
    textStyle={{ textDecorationLine: 'underline' }}
    onPress={() => onPress?.()}
  />
);
