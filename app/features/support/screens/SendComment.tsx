import { useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TextInput, type TextInputHandle } from '#/components/fields/TextInput';
import { LookupNote } from '#/components/messages/Loaded';
import { Topbar } from '#/components/pages/Topbar';
import { SelectBox } from '#/components/pickers/SelectBox';
import { useLoad } from '#/core/load';
import { pop } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEnding } from '#/features/auth/verification/useEnding';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { messageOperations } from '../state/message';
import type { ServiceType } from '../state/records';
import { lookBeforeWriting } from '../unanswered';

/** A new message to the bank. */
export default function SendComment() {
  const listed = useLoad(messageOperations.getDetail);
  const types = listed.data ?? [];
  const [picked, setPicked] = useState<ServiceType>();
  const [title, setTitle] = useState('');
  const [content, setContent] = useState('');
  const { complete, busy: sending } = useEnding();
  const description = useRef<TextInputHandle>(null);
  const service = picked ?? types[0];

  const submit = () => {
    if (!title || !content) return Utils.toast(t('investigate.empty'));
    if (!service) return Utils.toast(t('investigate.no_services'));
    Utils.confirm(t('investigate.confirmTitle'), t('investigate.confirmSendMessage'), () => {
      void complete(
        { request: () => messageOperations.comment({ title, content, serviceType: service.value }) },
        {
          result: () => Utils.toast(t('application.success')),
          leave: pop,
          // What was written stays, to be sent again.
          takesRefusal({ message }) {
            Utils.toast(message);
            return true;
          },
          open: lookBeforeWriting('InvestigateInboxScreen'),
        },
      );
    });
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('investigate.infoNotification')} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView
          pointerEvents={sending ? 'none' : 'auto'}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.form}
        >
          <SelectBox
            title={t('investigate.serviceType')}
            textHolder={t('investigate.serviceType')}
            data={types}
            keyValue="discription"
            defaultValue={service}
            onSelect={setPicked}
            isCheckBox
          />
          <LookupNote from={listed} failed={t('investigate.no_services')} />
          <View>
            <Text style={styles.label}>{t('investigate.topic')}</Text>
            <TextInput
              accessibilityLabel={t('investigate.topic')}
              placeholder={t('investigate.topic')}
              value={title}
              onChangeText={setTitle}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => description.current?.focus()}
              style={styles.field}
            />
          </View>
          <View>
            <Text style={styles.label}>{t('investigate.des')}</Text>
            <TextInput
              ref={description}
              accessibilityLabel={t('investigate.des')}
              placeholder={t('investigate.des')}
              value={content}
              onChangeText={setContent}
              maxLength={150}
              multiline
              style={styles.text}
            />
          </View>
        </ScrollView>
        <ConfirmButton text={t('action.action_complete')} loading={sending || listed.loading} onPress={submit} />
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  form: { gap: scaled(16), paddingHorizontal: scaled(16) },
  label: { fontSize: 12, fontWeight: 'bold', color: Colors.brand },
  field: { height: 48, borderBottomWidth: 1, borderBottomColor: Colors.line },
  text: { height: 100, paddingTop: scaled(10), borderBottomWidth: 1, borderBottomColor: Colors.line },
});
