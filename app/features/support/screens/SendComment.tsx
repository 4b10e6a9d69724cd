import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormRow } from '#/components/fields/FormRow';
import type { TextInputHandle } from '#/components/fields/TextInput';
import { FormPage } from '#/components/pages/FormPage';
import { PickField } from '#/components/pickers/PickField';
import { useLoad } from '#/core/load';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { useEnding } from '#/flows/verification/useEnding';
import { scaled } from '#/themes/scale';
import { messageOperations } from '../state/message';
import type { ServiceType } from '../state/records';
import { lookBeforeWriting, sentAway } from '../unanswered';

/** A new message to the bank. */
export default function SendComment() {
  const listed = useLoad(messageOperations.getDetail);
  const [picked, setPicked] = useEntered<ServiceType | undefined>('service', undefined);
  const [title, setTitle] = useEntered('title', '');
  const [content, setContent] = useEntered('content', '');
  const { complete, busy } = useEnding();
  const description = useRef<TextInputHandle>(null);
  const service = picked ?? listed.data?.[0];

  const send = ({ value: serviceType }: ServiceType) =>
    complete(
      {
        request: () => messageOperations.comment({ title, content, serviceType }),
      },
      {
        proof: null,
        result: () => Utils.toast(t('application.success')),
        leave: pop,
        // What was written stays, to be sent again.
        takesRefusal({ message }) {
          Utils.toast(message || t('optrans.not_sent'));
          return true;
        },
        open: lookBeforeWriting('messages'),
        away: sentAway(),
      },
    );
  return (
    <FormPage
      title={t('investigate.infoNotification')}
      busy={busy}
      loads={[listed]}
      button={t('action.action_complete')}
      onContinue={() =>
        service &&
        Utils.confirm(t('investigate.confirmTitle'), t('investigate.confirmSendMessage'), () => void send(service))
      }
      onMissing={() => Utils.toast(t('investigate.empty'))}
    >
      <PickField
        title={t('investigate.serviceType')}
        prompt={t('investigate.serviceType')}
        chosen={service?.discription}
        missing={!service}
        data={listed.data}
        labelOf={({ discription }) => discription}
        isChosen={({ value }) => value === service?.value}
        onPick={setPicked}
      />
      <FieldInput
        title={t('investigate.topic')}
        placeholder={t('investigate.topic')}
        missing={!title}
        // As long as the customer needs.
        maxLength={undefined}
        value={title}
        onChange={setTitle}
        returnKeyType="next"
        submitBehavior="submit"
        onSummit={() => description.current?.focus()}
      />
      <FormRow title={t('investigate.des')} bottomline missing={!content}>
        <ExpandingTextInput
          ref={description}
          accessibilityLabel={t('investigate.des')}
          placeholder={t('investigate.des')}
          maxLength={150}
          value={content}
          onChangeText={setContent}
          style={styles.text}
        />
      </FormRow>
    </FormPage>
  );
}

/** Its room for a second line serves as the row's own space. */
const styles = StyleSheet.create({ text: { marginBottom: scaled(-18) } });
