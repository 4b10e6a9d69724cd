import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FieldInput } from '#/components/fields/FieldInput';
import { useAsk } from '#/core/ask';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { FieldError } from '../components/Section';
import type { SwiftBank } from '../records';
import { ttrOperations } from '../state';
import { entryOf, type SwiftEntry } from './values';

const PAUSE = 600;
/** A press on a suggestion takes the writing mark out of the field first. */
const PRESS = 250;
const SHORTEST = 6;

type Props = {
  title: string;
  placeholder?: string;
  value: SwiftEntry;
  onChange: (entry: SwiftEntry) => void;
  /** What was typed belongs to no bank and has been taken away. */
  onSwiftError?: () => void;
  /** Opens the codes that the customer has used before. */
  onSelectSwiftCode?: () => void;
  isEditable?: boolean;
  /** The form can't go on without a bank. */
  missing?: boolean;
};

const search = (bicCode: string) =>
  ttrOperations.getBankBeneficiary({ bicCode, rows: 10, first: 0, sortField: 'bicCode', sortOrder: 1 });

/**
 * Takes a bank by its SWIFT code. The directory is asked while the customer types, and a code that it knows chooses its
 * bank by itself; until then there is none.
 */
export function SwiftField({ title, value, onChange, onSwiftError, isEditable = true, ...props }: Props) {
  const { code, bank } = value;
  const [ask, asking] = useAsk();
  const [found, setFound] = useState<{ code: string; banks: SwiftBank[] }>();
  const [problem, setProblem] = useState('');
  const [writing, setWriting] = useState(false);
  const [left, setLeft] = useState(false);
  const latest = useRef(code);
  latest.current = code;

  const decide = useEffectEvent((sought: string, banks: SwiftBank[]) => {
    const match = banks.find(({ bicCode }) => bicCode === sought);
    if (match) return onChange(entryOf(match));
    if (writing) return;
    setProblem(t('ttr.swift_unknown', { code: sought }));
    onChange({ code: '' });
    onSwiftError?.();
  });
  const look = async (sought: string) => {
    if (sought.length < SHORTEST) return decide(sought, []);
    if (found?.code === sought) return decide(sought, found.banks);
    const answer = await ask(search(sought), { repeatable: true });
    if (latest.current !== sought) return;
    if (!answer.ok) return setProblem(t('ttr.swift_not_checked'));
    const banks = answer.data?.items ?? [];
    setFound({ code: sought, banks });
    decide(sought, banks);
  };
  const searches = isEditable && !bank && code.length >= SHORTEST;
  const settle = useEffectEvent(() => {
    if (found?.code !== code) void look(code);
  });
  useEffect(() => {
    if (!searches) return;
    const timer = setTimeout(settle, PAUSE);
    return () => clearTimeout(timer);
  }, [searches, code]);

  // Leaving the field is the last word: what stands there now is looked up at once.
  const leave = useEffectEvent(() => {
    if (code && !bank) void look(code);
  });
  useEffect(() => {
    if (!writing) leave();
  }, [writing]);

  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => setWriting(false), PRESS);
    return () => clearTimeout(timer);
  }, [left]);

  const choices = writing && !bank && found?.code === code ? found.banks : [];
  return (
    <FieldInput
      title={title}
      placeholder={props.placeholder}
      value={code}
      missing={props.missing || (isEditable && !!code && !bank)}
      editable={isEditable}
      maxLength={11}
      autoCapitalize="characters"
      onFocus={() => {
        setLeft(false);
        setWriting(true);
      }}
      onBlur={() => setLeft(true)}
      onChange={(text) => {
        setProblem('');
        onChange({ code: text.toUpperCase().trim() });
      }}
      right={
        asking ? (
          <ActivityIndicator size="small" color={Colors.brand} />
        ) : (
          !!props.onSelectSwiftCode && (
            <Touchable onPress={props.onSelectSwiftCode} hitSlop={12} accessibilityLabel={t('ttr.listSaveSwift')}>
              <Icon name="icon-detail" size={22} color={Colors.brand} />
            </Touchable>
          )
        )
      }
    >
      {choices.map((choice) => (
        <Touchable key={choice.bicCode} onPress={() => onChange(entryOf(choice))} style={styles.choice}>
          <Text style={styles.code}>{choice.bicCode}</Text>
          <Text numberOfLines={1} style={styles.name}>
            {choice.name}
          </Text>
        </Touchable>
      ))}
      {!!bank?.name && isEditable && <Text style={styles.name}>{bank.name}</Text>}
      {problem === t('ttr.swift_not_checked') ? (
        <Touchable onPress={() => look(code)}>
          <FieldError>{problem}</FieldError>
        </Touchable>
      ) : (
        <FieldError>{problem}</FieldError>
      )}
    </FieldInput>
  );
}

const styles = StyleSheet.create({
  choice: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  code: { fontWeight: '600' },
  name: { flexShrink: 1, fontSize: 14, color: Colors.quiet },
});
