import { View } from 'react-native';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { scaled } from '#/themes/scale';

/** The customer agrees to the terms of transfers abroad. */
export const Terms = ({ onChecked }: { onChecked: (agreed: boolean) => void }) => (
  <View style={{ paddingHorizontal: scaled(16), paddingTop: scaled(12) }}>
    <TermsConditionRow onChecked={onChecked} />
  </View>
);
