import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ConfirmButton } from './ConfirmButton';
import { Loader } from './Loading';
import { leadToMissing, MissingAnswers } from './missing';
import { RetryNotice } from './RetryNotice';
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
  /**
   * There is nothing to go on with, whatever the customer fills in. An answer that is missing is told by its own row
   * (`missing`): the button then leads there.
   */
  disabled?: boolean;
  /** Given when what the form is made of could not be loaded: there is nothing to fill in before it is. */
  onRetry?: () => void;
  /** What the button says, when it does more than lead on. */
  button?: string;
  onContinue: () => void;
  /** Runs as well when answers are missing. */
  onMissing?: () => void;
  /** What has to be agreed to: always in sight, right above the button. */
  terms?: ReactNode;
  /** In place of the button. */
  footer?: ReactNode;
  /** Sheets and boxes. */
  over?: ReactNode;
  /** The rows. */
  children: ReactNode;
};

/** The page around the rows of a payment form. */
export function FormPage({ title, subTitle, busy, waiting = false, ...props }: Props) {
  const [places] = useState(() => new Map());
  const [isTold, setIsTold] = useState(false);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const content = useRef<ComponentRef<typeof View>>(null);
  const missing = { places, isTold };
  const goOn = () => {
    if (!places.size) return props.onContinue();
    setIsTold(true);
    leadToMissing(missing, content, scroll);
    props.onMissing?.();
  };
  return (
    <View style={styles.page}>
      <Topbar title={title} subTitle={subTitle} {...props.topbar} />
      <MissingAnswers value={missing}>
        <KeyboardAvoidingView behavior="padding" style={styles.fill}>
          <ScrollView
            ref={scroll}
            style={styles.fill}
            pointerEvents={busy ? 'none' : 'auto'}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.rows}
          >
            <View ref={content} collapsable={false}>
              {props.onRetry ? (
                <RetryNotice text={t('application.form_not_loaded')} onRetry={props.onRetry} />
              ) : (
                props.children
              )}
            </View>
          </ScrollView>
          {!!props.terms && !props.onRetry && (
            <View pointerEvents={busy ? 'none' : 'auto'} style={styles.terms}>
              {props.terms}
            </View>
          )}
          {props.footer ?? (
            <ConfirmButton
              text={props.button}
              loading={busy}
              disabled={props.disabled || !!props.onRetry}
              onPress={goOn}
            />
          )}
        </KeyboardAvoidingView>
      </MissingAnswers>
      {props.over}
      <Loader modalVisible={waiting} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  rows: { paddingBottom: scaled(24) },
  terms: { paddingHorizontal: scaled(20), borderTopWidth: 1, borderTopColor: Colors.line },
});
