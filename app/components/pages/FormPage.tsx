import { type ComponentRef, type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Spinner } from '#/components/basics/Spinner';
import { Asked } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { askForConsent } from '#/components/fields/Consent';
import { leadToMissing, MissingAnswers } from '#/components/fields/missing';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { isClosed, reasonIn } from '#/core/answers';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Topbar, type TopbarProps } from './Topbar';

type Props = {
  title: string;
  subTitle?: string;
  /** In place of the plain header. */
  header?: ReactNode;
  /** Asks before the form is left, or has no home to lead to. */
  topbar?: Pick<
    TopbarProps,
    'homeAlert' | 'homeAlerMess' | 'homeMessCancelTitle' | 'disableRightIcon' | 'customRightWidget'
  >;
  /** The order is being prepared: what is on the screen stays as it was sent. */
  busy: boolean;
  /** A row is still on its way. What is there can be used meanwhile. */
  waiting?: boolean;
  /** What the rows are made of: there is nothing to fill in without it. */
  loads?: readonly Load<unknown>[];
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
  /** For a form that brings a row into sight by itself. */
  scroll?: RefObject<ComponentRef<typeof ScrollView> | null>;
  /** In place of the button. */
  footer?: ReactNode;
  /** Sheets and boxes. */
  over?: ReactNode;
  /** The rows. */
  children: ReactNode;
};

/** The page around the rows of a payment form. */
export function FormPage({ title, subTitle, busy, loads = [], ...props }: Props) {
  const unloaded = loads.filter(({ data, failure }) => failure && data === undefined);
  const failures = unloaded.map(({ failure }) => failure);
  const [reason] = failures.flatMap((failure) => reasonIn(failure) ?? []);
  const retry = unloaded.length ? () => void unloaded.map((one) => one.retry()) : props.onRetry;
  const waiting = props.waiting || loads.some(({ data, loading }) => loading && data === undefined);

  // A field that is being written in takes keys also while nothing can be pressed.
  useEffect(() => {
    if (busy) Keyboard.dismiss();
  }, [busy]);

  const [places] = useState(() => new Map());
  const [tries, setTries] = useState(0);
  const own = useRef<ComponentRef<typeof ScrollView>>(null);
  const scroll = props.scroll ?? own;
  const content = useRef<ComponentRef<typeof View>>(null);
  const missing = { places, isTold: tries > 0, isLoaded: loads.length > 0 && !waiting };
  const goOn = () => {
    askForConsent();
    if (!places.size) return props.onContinue();
    setTries(tries + 1);
    leadToMissing(missing, content, scroll);
    props.onMissing?.();
  };
  return (
    <View style={styles.page}>
      {props.header ?? <Topbar title={title} subTitle={subTitle} {...props.topbar} />}
      <MissingAnswers value={missing}>
        <ScrollView
          ref={scroll}
          style={styles.fill}
          pointerEvents={busy ? 'none' : 'auto'}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.rows}
        >
          <View ref={content} collapsable={false}>
            {retry ? (
              <RetryNotice
                text={reason ?? t('application.form_not_loaded')}
                onRetry={failures.some(isClosed) ? undefined : retry}
              />
            ) : (
              <Asked value={tries}>{props.children}</Asked>
            )}
          </View>
          {waiting && <Spinner style={styles.waiting} />}
        </ScrollView>
        {!!props.terms && !retry && (
          <View pointerEvents={busy ? 'none' : 'auto'} style={styles.terms}>
            {props.terms}
          </View>
        )}
        {props.footer ?? (
          <ConfirmButton
            text={props.button}
            loading={busy}
            disabled={props.disabled || waiting || !!retry}
            onPress={goOn}
          />
        )}
      </MissingAnswers>
      {props.over}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  rows: { paddingBottom: scaled(24) },
  terms: { paddingHorizontal: scaled(20), borderTopWidth: 1, borderTopColor: Colors.line },
  waiting: { padding: scaled(20) },
});
