/*
 * Takes the customer's answers to the secret questions and then completes switching off the
 * protection of the savings chosen earlier. The questions and the transactionHistoryId come with
 * the route, and that id ties both requests together. useSecretAnswers holds what is typed and
 * says when the button may be pressed, while useEnd takes over the last request and the texts and
 * buttons for its result.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { useAnswers } from '#/core/answers';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { InvestmentsRoutes } from '../../routes';
import { HaldenGoldButton, HaldenTopbar } from '../components/gold';
import { QuestionCard } from '../components/QuestionCard';
import { SecretQuestionInput } from '../components/SecretQuestionInput';
import { openMembership, openProtected, showErrorMessagesByRes } from '../messages';
import { haldenOperations } from '../state';
import { useEnd } from '../useEnd';
import { useSecretAnswers } from '../useSecretAnswers';

/**
 * Clears the way back before it opens the savings page, in the same order as openMembership and
 * openProtected do.
 */
const openSavings = () => {
  popToPop();
  push('SaveScreen');
};

/** Frees savings for whoever knows the answers. */
export default function AnswerSecretQuestion({ route }: ScreenProps<InvestmentsRoutes['AnswerSecretQuestion']>) {
  const { transactionHistoryId, questionAttributes } = route.params;
  const form = useSecretAnswers(questionAttributes ?? []);
  const [answerTo, busy] = useAnswers(showErrorMessagesByRes);
  const { end, ending } = useEnd(openProtected);

  const free = async () => {
    const answers = form.answers();
    // Missing and empty answers both stop here, before anything is sent.
    if (!answers?.length) return;
    // The completion is sent after the answers have been accepted. A falsy result ends the run,
    // and the typed answers stay in the form.
    if (!(await answerTo(haldenOperations.answerQuestion(transactionHistoryId, answers)))) return;
    // Closing goes through openMembership, which passes reloadData, so the status is asked for
    // again there.
    await end(haldenOperations.completeTurnOffHalden(transactionHistoryId), {
      title: t('halden.off_function_success_title'),
      primaryButtonTitle: t('halden.comeback_saving_screen'),
      primaryButtonAction: openSavings,
      otherButtonTitle: t('halden.close'),
      otherButtonAction: openMembership,
    });
  };

  // The loader stays up over both requests: busy covers the answers, ending the completion.
  return (
    <View style={styles.page}>
      <HaldenTopbar title={t('halden.secret_questions')} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <QuestionCard title={t('halden.please_answer_secret_question')}>
          {form.questionArray.map(({ question, answer }, place) => (
            <SecretQuestionInput
              key={question?.code}
              title={`${t('halden.secret_question')} ${place + 1}`}
              titleQuestion={question?.question}
              value={answer}
              onChange={(text) => form.type(place, text)}
              onBlurValue={() => form.leave(place)}
            />
          ))}
        </QuestionCard>
      </ScrollView>
      <HaldenGoldButton text={t('halden.confirm')} disabled={!form.canGo} onPress={free} />
      <Loader modalVisible={busy || ending} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
