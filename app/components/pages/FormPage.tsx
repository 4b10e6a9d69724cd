import type { ReactNode } from 'react';
import { ActivityIndicator, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { RetryNotice } from '#/components/messages/RetryNotice';
import type { Load } from '#/core/load';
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
  /** A row is still on its way. What is there can be used meanwhile. */
  waiting?: boolean;
  /** What the rows are made of: there is nothing to fill in without it. */
  loads?: readonly Load<unknown>[];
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
export function FormPage({ title, subTitle, busy, loads = [], ...props }: Props) {
  const missing = loads.filter(({ data, failure }) => failure && data === undefined);
  const retry = missing.length ? () => void missing.map((one) => one.retry()) : props.onRetry;
  const waiting = props.waiting || loads.some(({ data, loading }) => loading && data === undefined);
  return (
    <View style={styles.page}>
      <Topbar title={title} subTitle={subTitle} {...props.topbar} />
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <ScrollView
          style={styles.fill}
          pointerEvents={busy ? 'none' : 'auto'}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
        >
          {retry ? <RetryNotice text={t('application.form_not_loaded')} onRetry={retry} /> : props.children}
          {waiting && (
            <ActivityIndicator
              accessibilityLabel={t('spoken.loading')}
              color={Colors.primary2}
              style={styles.waiting}
            />
          )}
        </ScrollView>
        {props.footer ?? (
          <ConfirmButton
            text={props.button}
            loading={busy}
            disabled={props.disabled || waiting || !!retry}
            onPress={props.onContinue}
          />
        )}
      </KeyboardAvoidingView>
      {props.over}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  rows: { paddingBottom: scaled(24) },
  waiting: { padding: scaled(20) },
});
