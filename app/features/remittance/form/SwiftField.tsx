import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { Touchable } from '#/components/basics/Touchable';
import { FieldInput } from '#/components/fields/FieldInput';
import { usePause } from '#/components/hooks/usePause';
import { LookupNote } from '#/components/messages/Loaded';
import { useLookup } from '#/core/load';
import { t } from '#/core/translator';
import { bareCode } from '#/core/utils/bare';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { FieldError } from '../components/Section';
import { ttrOperations } from '../state';
import { entryOf, type SwiftEntry } from './values';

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
  /** The form can't go on without a bank, and says so with a star of this colour. */
  star?: string;
};

/** A bank's head office has a code of eight letters, which many write with "XXX" behind it. */
const short = (code: string) => code.replace(/^(.{8})XXX$/, '$1');

const search = (bicCode: string) =>
  ttrOperations.getBankBeneficiary({ bicCode, rows: 10, first: 0, sortField: 'bicCode', sortOrder: 1 });

/**
 * Takes a bank by its SWIFT code. The directory is asked while the customer types, and a code that it knows chooses its
 * bank by itself; until then there is none.
 */
export function SwiftField({ title, value, onChange, onSwiftError, isEditable = true, ...props }: Props) {
  const { code, bank } = value;
  const [writing, setWriting] = useState(false);
  const [unknown, setUnknown] = useState('');
  const pause = usePause();
  const isOpen = isEditable && !!code && !bank;
  const isLong = code.length >= SHORTEST;
  const directory = useLookup(isOpen && isLong ? short(code) : undefined, search, { pause: 600 });
  const banks = directory.data?.items ?? [];
  const isUnchecked = isOpen && isLong && !directory.loading && !directory.data;

  const decide = useEffectEvent(() => {
    if (!isOpen) return;
    // Whoever is still writing may be on the way to a branch's code.
    const match =
      banks.find(({ bicCode }) => bicCode === code) ??
      (writing ? undefined : banks.find(({ bicCode }) => short(bicCode) === short(code)));
    if (match) return onChange(entryOf(match));
    // A code that was not looked up yet is neither right nor wrong.
    if (writing || (isLong && !directory.data)) return;
    setUnknown(code);
    onChange({ code: '' });
    onSwiftError?.();
  });
  useEffect(decide, [directory.data, writing]);

  return (
    <>
      <FieldInput
        title={title}
        placeholder={props.placeholder}
        value={code}
        star={isEditable ? props.star : undefined}
        missing={isEditable && (!!props.star || !!code) && !bank}
        error={isUnchecked && t('ttr.swift_not_checked')}
        editable={isEditable}
        maxLength={11}
        read={(typed) => bareCode(typed).toUpperCase()}
        autoCapitalize="characters"
        onFocus={() => setWriting(true)}
        onBlur={() => void pause(PRESS).then(() => setWriting(false))}
        onChange={(text) => {
          setWriting(true);
          setUnknown('');
          onChange({ code: text });
        }}
        right={
          isUnchecked ? (
            <TextLink text={t('application.try_again')} onPress={directory.retry} />
          ) : (
            !!props.onSelectSwiftCode && (
              <Touchable onPress={props.onSelectSwiftCode} hitSlop={12} accessibilityLabel={t('ttr.listSaveSwift')}>
                <Icon name="icon-detail" size={22} color={Colors.brand} />
              </Touchable>
            )
          )
        }
      >
        {writing &&
          banks.map((choice) => (
            <Touchable key={choice.bicCode} onPress={() => onChange(entryOf(choice))} style={styles.choice}>
              <Text style={styles.code}>{choice.bicCode}</Text>
              <Text numberOfLines={1} style={styles.name}>
                {choice.name}
              </Text>
            </Touchable>
          ))}
        {!!bank?.name && isEditable && <Text style={styles.name}>{bank.name}</Text>}
        <FieldError>{!!unknown && t('ttr.swift_unknown', { code: unknown })}</FieldError>
      </FieldInput>
      {directory.loading && <LookupNote from={directory} />}
    </>
  );
}

const styles = StyleSheet.create({
  choice: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  code: { fontWeight: '600' },
  name: { flexShrink: 1, fontSize: 14, color: Colors.quiet },
});
