/*
 * Previews a card in the colour being tried out and hands the final choice back to the screen that
 * opened it. The picture, the colour's name and the picker all follow one local state. The caller
 * hears of the choice only through its onChoose callback, when the customer applies it.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormPage } from '#/components/pages/FormPage';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { common } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { Type } from '#/themes/sizes';
import { ColourPicker } from '../components/ColourPicker';
import { FORM_NAMES, pictureOf } from '../product';
import type { CardOpeningRoutes } from '../routes';

/** The card as large as it gets, in each colour that it can have. */
export default function ChooseColorCard({ route }: ScreenProps<CardOpeningRoutes['ChooseColorCard']>) {
  const { itemCard, form, listColor, chosen, onChoose } = route.params;
  // The caller's colour is only the starting point. Leaving by the back button drops whatever was
  // tried here.
  const [colour, setColour] = useState(chosen);
  // The screen closes first and the callback runs after it. That works because `colour` is the
  // value of the render in which the button was tapped, and does not depend on the screen still
  // being there.
  const apply = () => {
    pop();
    onChoose(colour);
  };
  return (
    <FormPage
      title={t('card_credit.option_color')}
      subTitle={t(FORM_NAMES[form])}
      busy={false}
      button={t('card_credit.apply')}
      onContinue={apply}
    >
      <Image
        source={pictureOf(itemCard, form, colour)}
        accessible
        accessibilityLabel={itemCard.cardName}
        resizeMode="contain"
        style={styles.card}
      />
      <Text style={styles.name}>{common.getColorTavroLabel(colour)}</Text>
      <ColourPicker colours={listColor} chosen={colour} onChoose={setColour} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: '80%', height: scaled(380), marginTop: scaled(20) },
  name: { marginVertical: scaled(16), fontSize: Type.heading, fontWeight: 'bold', textAlign: 'center' },
});
