import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { MessageBox } from '#/components/messages/MessageBox';
import { Page } from '#/components/pages/Page';
import { pop, replace } from '#/core/navigation';
import { t } from '#/core/translator';

type Props = { title: string; subTitle: string; message: string; offersHelp?: boolean };

/** Stands in a form's place when there is nothing to apply for, and leads away from it. */
export function NoOffer({ title, subTitle, message, offersHelp }: Props) {
  const [next, leaveTo] = useState<() => void>();
  const close = () => leaveTo(() => pop);
  const help = () => leaveTo(() => () => replace('SupportCenterScreen'));
  return (
    <Page title={title} subTitle={subTitle}>
      <MessageBox
        visible={!next}
        title={t('application.title_alert_notification')}
        buttons={[
          ...(offersHelp ? [{ text: t('overdraft.fromOnlineSaving.contact_support'), onPress: help }] : []),
          { text: t('action.action_close'), onPress: close, look: offersHelp ? 'plain' : 'main' } as const,
        ]}
        onDismiss={close}
        onHidden={() => next?.()}
      >
        <MarkedText style={styles.message}>{message}</MarkedText>
      </MessageBox>
    </Page>
  );
}

const styles = StyleSheet.create({
  message: { lineHeight: 22, textAlign: 'center' },
});
