/*
 * Loads the number of questions required and the list to choose from, lets the customer fill the
 * places, and then registers in three steps: prepare, confirm the terms, complete. Each step needs
 * the one before it, because the preparation yields the termMappingId for the confirmation and the
 * data for the completion. useSecretAnswers owns the chosen questions and answers, and the sheet
 * writes into it through the place kept in choosing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { problemOf, useAnswers } from '#/core/answers';
import { isRefusal } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { HaldenBottomSheet, HaldenGoldButton, HaldenTopbar } from '../components/gold';
import { QuestionCard } from '../components/QuestionCard';
import { SecretQuestionInput } from '../components/SecretQuestionInput';
import { openMembership, showErrorMessages, showErrorMessagesByRes } from '../messages';
import { haldenOperations, type SecretQuestion } from '../state';
import { useEnd } from '../useEnd';
import { useSecretAnswers } from '../useSecretAnswers';

/** The customer chooses secret questions and joins the programme. */
export default function RegisterHalden() {
  const [questions, setQuestions] = useState<readonly SecretQuestion[]>([]);
  // Holds the place whose question is being chosen. Place 0 is valid, so an open sheet is told by
  // comparing with undefined, not by truthiness.
  const [choosing, setChoosing] = useState<number>();
  const form = useSecretAnswers([]);
  const [ask, loading] = useAsk();
  const [answerTo, busy] = useAnswers(showErrorMessagesByRes);
  const { end, ending } = useEnd();

  const load = async () => {
    // Both requests run side by side, and the form begins when both have ended.
    const [rules, list] = await Promise.all([
      ask(haldenOperations.getConfigHalden(), { tellsTimeout: true }),
      ask(haldenOperations.getListQuestion(), { tellsTimeout: true }),
    ]);
    const problem = problemOf(list);
    // A refusal of the list cannot be mended by retrying here, so closing its message leads to the
    // membership.
    if (problem && isRefusal(problem)) return showErrorMessagesByRes(problem, openMembership);
    // A failed request, a missing number and one that is not numeric all become 0, which leads to
    // the retry message below; '3' becomes 3.
    const count = (rules.ok && Number(rules.data?.numberQuestionRegister)) || 0;
    const found = (list.ok && !problem && list.data.data) || [];
    if (!count || !found.length)
      return showErrorMessages({
        message: t('halden.no_question'),
        primaryButtonTitle: t('halden.retry'),
        primaryButtonAction: load,
        otherButtonTitle: t('halden.close'),
        otherButtonAction: pop,
      });
    setQuestions(found);
    // Opens as many places as the bank demands, which may be fewer than the questions found.
    form.begin(count);
  };
  const opened = useEffectEvent(() => void load());
  useEffect(opened, []);

  const register = async () => {
    const qaMaps = form.answers();
    if (!qaMaps?.length) return;
    const prepared = await answerTo(haldenOperations.prepareRegisterHalden());
    if (!prepared) return;
    const { termMappingId } = prepared.data ?? {};
    // There is no problem to hand over, so the default message is shown.
    if (!termMappingId) return showErrorMessagesByRes();
    if (!(await answerTo(haldenOperations.tncConfirm(termMappingId)))) return;
    // qaMaps comes after the spread, so the customer's answers win over a field of that name in
    // the prepared data.
    await end(haldenOperations.completeRegisterHalden({ ...prepared.data, qaMaps }), {
      title: t('halden.register_halden_success_title'),
      content: t('halden.register_halden_success_desc'),
    });
  };

  const chosen = form.questionArray.map(({ question }) => question?.code);
  // A question taken in one place is not offered in another, nor again in its own: with 5
  // questions and 3 chosen, 2 remain.
  const free = questions.filter(({ code }) => !chosen.includes(code));
  return (
    <View style={styles.page}>
      <HaldenTopbar title={t('halden.secret_questions')} />
      <ScrollView keyboardShouldPersistTaps="handled">
        {form.questionArray.length > 0 && (
          <QuestionCard title={t('halden.register_note')}>
            {form.questionArray.map(({ question, answer }, place) => (
              <SecretQuestionInput
                key={`${place} ${question?.code}`}
                title={`${t('halden.question')} ${place + 1}`}
                titleQuestion={question?.question}
                value={answer}
                onChange={(text) => form.type(place, text)}
                onBlurValue={() => form.leave(place)}
                onChangeQuestion={() => setChoosing(place)}
              />
            ))}
          </QuestionCard>
        )}
      </ScrollView>
      <HaldenGoldButton text={t('halden.continue')} disabled={!form.canGo} onPress={register} />
      <HaldenBottomSheet
        visible={choosing !== undefined}
        title={t('halden.secret_question')}
        onClose={() => setChoosing(undefined)}
      >
        {free.map((question) => (
          <Touchable
            key={question.code}
            onPress={() => {
              // The sheet is open only while a place is set, which is why choosing can be asserted
              // here.
              form.choose(choosing!, question);
              setChoosing(undefined);
            }}
            style={styles.choice}
          >
            <Text style={styles.choiceText}>{question.question}</Text>
          </Touchable>
        ))}
        {!free.length && <Text>{t('halden.all_chosen')}</Text>}
      </HaldenBottomSheet>
      <Loader modalVisible={loading || busy || ending} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  choice: { justifyContent: 'center', minHeight: 52, borderBottomWidth: 1, borderBottomColor: Colors.line },
  choiceText: { lineHeight: 20, color: Colors.grayBlack },
});
