/*
 * Draws a secret question with a field for its answer. The answer belongs to the parent: it comes
 * in as value and each change goes out through onChange, while only the hidden and touched flags
 * live here. The pattern check just colours the line and shows a message. Wrong answers reach the
 * parent too, so holding them back is the parent's task.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Secret } from '#/components/basics/Secret';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { regex_answer } from '../codes';

/**
 * Equals the upper limit in regex_answer, so change both together. Typing stops at 25, which
 * leaves an answer that is too short or has a forbidden character as what a customer can get
 * wrong.
 */
const LONGEST = 25;

type Props = {
  title: string;
  /** The question's own text; empty while none is chosen. */
  titleQuestion?: string;
  value: string;
  onChange: (answer: string) => void;
  onBlurValue: () => void;
  /** Chooses the question. Without it the question is given. */
  onChangeQuestion?: () => void;
};

/** One secret question and its answer, which stays hidden while it is typed. */
export function SecretQuestionInput({ title, titleQuestion, value, onChange, ...props }: Props) {
  const { onBlurValue, onChangeQuestion } = props;
  // While this is false the answer is readable and an empty Secret is mounted beside the field.
  const [isHidden, setIsHidden] = useState(true);
  const [isTouched, setIsTouched] = useState(false);
  // An untouched field shows no error, though '' fails the pattern. After the first change the
  // check stays on: 'Kim5' has 4 characters and is wrong, 'Kim5!' has 5 and is right, and clearing
  // the field brings the error back.
  const isWrong = isTouched && !regex_answer.test(value);
  // An empty question text means that none is chosen, so this uses || where ?? would let ''
  // through. The hint style below follows the same test.
  const shown = titleQuestion || t('halden.question_place_holder');
  // Built once for both layouts: inside the picker when the question can be chosen, as plain text
  // when it is given.
  const question = <Text style={[styles.question, !titleQuestion && styles.hint]}>{shown}</Text>;
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{title}</Text>
      {onChangeQuestion ? (
        <Touchable accessibilityLabel={`${title}: ${shown}`} onPress={onChangeQuestion} style={styles.picker}>
          {question}
          <Image source={Images.arrow_right_orange} style={styles.arrow} />
        </Touchable>
      ) : (
        <>
          {question}
          <Text style={styles.title}>{`${t('halden.answer')}*`}</Text>
        </>
      )}
      <View style={[styles.answer, isWrong && { borderBottomColor: Colors.errorInput }]}>
        <TextInput
          accessibilityLabel={`${t('halden.answer')}: ${titleQuestion || title}`}
          placeholder={t('halden.answer_secret_question_place_holder')}
          placeholderTextColor={Colors.faint}
          value={value}
          onChangeText={(text) => {
            // Set by the first change and not on blur, so the message is already there while the
            // first four characters are typed.
            setIsTouched(true);
            onChange(text);
          }}
          onBlur={onBlurValue}
          maxLength={LONGEST}
          secureTextEntry={isHidden}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          style={styles.field}
        />
        {!isHidden && <Secret>{null}</Secret>}
        <Touchable
          wait={0}
          accessibilityLabel={t('spoken.show')}
          accessibilityState={{ expanded: !isHidden }}
          onPress={() => setIsHidden(!isHidden)}
          style={styles.eye}
        >
          <Image source={isHidden ? Images.eye_on_orange : Images.eye_off_orange} style={styles.eyePicture} />
        </Touchable>
      </View>
      {isWrong && (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {t('halden.regex_answer_question')}
        </Text>
      )}
    </View>
  );
}

/**
 * Shared by the picker and the answer row. A wrong answer replaces only the colour, as its style
 * comes later in the array.
 */
const line = { borderBottomWidth: 1, borderBottomColor: Colors.line } as const;

/**
 * The eye's press area is 44 by 44 around a picture of 24, which is pushed to the end so that it
 * closes flush with the line below.
 */
const styles = StyleSheet.create({
  block: { gap: scaled(8) },
  title: { fontSize: 14, fontWeight: 'bold', color: Colors.orangeVIP },
  question: { flexShrink: 1, lineHeight: 20, color: Colors.grayBlack },
  hint: { color: Colors.faint },
  picker: {
    ...line,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(8),
    minHeight: 44,
  },
  arrow: { width: 16, height: 16 },
  answer: { ...line, flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, height: 44, fontSize: 14 },
  eye: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  eyePicture: { width: 24, height: 24 },
  error: { fontSize: 12, color: Colors.errorInput },
});
