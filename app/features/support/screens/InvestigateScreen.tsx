import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormRow } from '#/components/fields/FormRow';
import { RadioIndexItem } from '#/components/fields/RadioItem';
import { TextInput } from '#/components/fields/TextInput';
import { useVisit } from '#/components/hooks/useVisit';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import { useLoad } from '#/core/load';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountOperations } from '#/features/accounts/state/account';
import { useEntered } from '#/flows/keptForms';
import { awayFrom, openPage } from '#/flows/verification/places';
import { usePayment } from '#/flows/verification/usePayment';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { InvestigateSuccessModal } from '../components/InvestigateModals';
import { investigationBody } from '../requestBody';
import type { SupportRoutes } from '../routes';
import { lookBeforeWriting, sentAway } from '../unanswered';

type Requirement = { requirementName: string };
type Reason = { reason: string; listBkInvestRequirement?: Requirement[] | null };
type TransactionType = { id: string | number; nameType: string; listBkReason?: Reason[] | null };

/** What is chosen by itself where there is no choice. */
const only = (list?: readonly unknown[] | null) => (list?.length === 1 ? 0 : -1);

type ChoicesProps = { names: string[]; chosen: number; onChoose: (index: number) => void };

const Choices = ({ names, chosen, onChoose }: ChoicesProps) => (
  <View role="radiogroup">
    {names.map((name, index) => (
      <Touchable
        key={name}
        wait={0}
        onPress={() => onChoose(index)}
        accessibilityRole="radio"
        accessibilityState={{ checked: index === chosen }}
      >
        <RadioIndexItem title={name} index={index} isSelectIndex={chosen} />
      </Touchable>
    ))}
  </View>
);

/** A request to look into a transaction, put together from the bank's own list of types, reasons and wishes. */
export default function InvestigateScreen({ route }: ScreenProps<SupportRoutes['InvestigateScreen']>) {
  const [type, setType] = useEntered<TransactionType | undefined>('type', undefined);
  const [reasonAt, setReasonAt] = useEntered('reason', -1);
  const [requirementAt, setRequirementAt] = useEntered('requirement', -1);
  const [content, setContent] = useEntered('content', '');
  const [sent, setSent] = useState(false);
  const catalogue = useLoad(() => accountOperations.transInvestInfo());
  const { pay, busy } = usePayment();
  const isThere = !!catalogue.data;
  useEffect(() => {
    if (isThere) Utils.alert('', t('investigate.content_hint'));
  }, [isThere]);
  useVisit(route.key, undefined, () => dispatch(accountOperations.resetInvestigate()));

  const reasons = type?.listBkReason ?? [];
  const reason = reasons[reasonAt];
  const requirements = reason?.listBkInvestRequirement ?? [];

  const chooseReason = (from: readonly Reason[], index: number) => {
    setReasonAt(index);
    setRequirementAt(only(from[index]?.listBkInvestRequirement));
  };
  const chooseType = (chosen: TransactionType) => {
    setType(chosen);
    chooseReason(chosen.listBkReason ?? [], only(chosen.listBkReason));
  };
  const send = async () => {
    const choice = {
      type: type?.nameType,
      reason: reason?.reason,
      requirement: requirements[requirementAt]?.requirementName,
      content,
    };
    const request = () => accountOperations.addInvest(investigationBody(route.params.exchange, choice));
    const open = lookBeforeWriting('requests');
    const ended = await pay({ request, away: { ...awayFrom(open), ...sentAway() } });
    if (ended?.end === 'done') return setSent(true);
    if (ended?.end !== 'unknown' && ended?.end !== 'accepted') return;
    popToPop();
    push('UnderWay', openPage(open));
  };
  const confirm = () =>
    systemAlert('', t('investigate.ask_send'), [
      { text: t('action.action_cancel') },
      { text: t('investigate.send_now'), onPress: () => void send() },
    ]);

  /** A star marks what is still open. */
  const title = (name: string, isOpen: boolean) => (isOpen ? `${name} *` : name);
  return (
    <FormPage
      title={t('optrans.invest')}
      subTitle={t('account.title_exchange_detail')}
      loads={[catalogue]}
      busy={busy}
      disabled={!content}
      button={t('optrans.send_exchange')}
      onContinue={confirm}
      over={<InvestigateSuccessModal visible={sent} />}
    >
      <PickField
        title={title(t('investigate.type'), !type)}
        titleModal={t('investigate.type')}
        prompt={t('investigate.choose_type')}
        chosen={type?.nameType}
        data={catalogue.data as TransactionType[] | null | undefined}
        labelOf={({ nameType }) => nameType}
        onPick={chooseType}
      />
      {!!reasons.length && (
        <FormRow title={title(t('investigate.reason'), !reason)} bottomline>
          <Text style={styles.hint}>{t('investigate.choose_reason')}</Text>
          <Choices
            names={reasons.map((one) => one.reason)}
            chosen={reasonAt}
            onChoose={(index) => index !== reasonAt && chooseReason(reasons, index)}
          />
        </FormRow>
      )}
      {!!requirements.length && (
        <>
          <FormRow title={title(t('investigate.wish'), requirementAt < 0)} bottomline>
            <Choices
              names={requirements.map(({ requirementName }) => requirementName)}
              chosen={requirementAt}
              onChoose={setRequirementAt}
            />
          </FormRow>
          <FormRow title={title(t('investigate.content'), !content)}>
            <TextInput
              accessibilityLabel={t('investigate.content')}
              placeholder={t('investigate.enter_content')}
              value={content}
              onChangeText={setContent}
              multiline
              numberOfLines={3}
              style={styles.content}
            />
          </FormRow>
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  hint: { color: Colors.faint },
  content: { height: 72, textAlignVertical: 'top' },
});
