import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Topbar, type TopbarProps } from './Topbar';

type Props = {
  title: string;
  subTitle: string;
  /** Asks before the form is left. */
  topbar?: Pick<TopbarProps, 'homeAlert' | 'homeAlerMess' | 'homeMessCancelTitle'>;
  /** The order is being prepared: what is on the screen stays as it was sent. */
  busy: boolean;
  /** Something is looked up that the form waits for. */
  waiting?: boolean;
  /** Something is still missing. */
  disabled?: boolean;
  /** Given when what the form is made of could not be loaded: there is nothing to fill in before it is. */
  onRetry?: () => void;
  /** What the button says, when it does more than lead on. */
  button?: string;
  onContinue: () => void;
  /** In place of the button. */
  footer?: ReactNode;
  /** Sheets and boxes. */
  over?: ReactNode;
  /** The rows. */
  children: ReactNode;
};

/** The page around the rows of a payment form. */
export const FormPage = ({ title, subTitle, busy, waiting = false, ...props }: Props) => (
  <View style={styles.page}>
    <Topbar title={title} subTitle={subTitle} {...props.topbar} />
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <ScrollView
        style={styles.fill}
        pointerEvents={busy ? 'none' : 'auto'}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
      >
        {props.onRetry ? (
          <RetryNotice text={t('application.form_not_loaded')} onRetry={props.onRetry} />
        ) : (
          props.children
        )}
      </ScrollView>
      {props.footer ?? (
        <ConfirmButton
          text={props.button}
          loading={busy}
          disabled={props.disabled || !!props.onRetry}
          onPress={props.onContinue}
        />
      )}
    </KeyboardAvoidingView>
    {props.over}
    <Loader modalVisible={waiting} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  rows: { paddingBottom: scaled(24) },
});
