import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Button } from '#/components/buttons/Button';
import { TextInput, type TextInputHandle } from '#/components/fields/TextInput';
import { Popup, useShut } from '#/components/sheets/Popup';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import type { HistoryTransaction } from '../state/records';

type Props = {
  isShowInput: boolean;
  setIsShowInput: (shown: boolean) => void;
  /** Is handed what puts the cursor into the line. */
  setRef?: (handle: { onFocus: () => void }) => void;
  onSubmitExchange: (text: string) => void;
  exchange?: HistoryTransaction;
};

/** One line to the bank about a transaction, over the keyboard. */
export function InvestigationCommentBar({ isShowInput, setIsShowInput, setRef, onSubmitExchange }: Props) {
  const failure = useSelector(({ account }) => account.errorInvestigation);
  const [text, setText] = useState('');
  const [sentAfter, setSentAfter] = useState<{ failure: typeof failure }>();
  const input = useRef<TextInputHandle>(null);
  const shut = useShut();
  useEffect(() => setRef?.({ onFocus: () => input.current?.focus() }), [setRef]);

  const close = () => setIsShowInput(false);
  const send = () => {
    setSentAfter({ failure });
    onSubmitExchange(text);
  };
  return (
    <Popup visible={isShowInput} shut={shut} align="flex-end" onBackdrop={close} onBack={close}>
      <View style={styles.bar}>
        <TextInput
          ref={input}
          accessibilityLabel={t('optrans.request_detail')}
          value={text}
          onChangeText={setText}
          returnKeyType="done"
          style={styles.input}
        />
        <Button
          accessibilityLabel={t('optrans.send_exchange')}
          loading={sentAfter && sentAfter.failure === failure}
          indicatorColor={Colors.brand}
          onPress={send}
          style={styles.send}
        >
          <Icon name="sendtrasoat" size={24} color={Colors.brand} />
        </Button>
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%', padding: scaled(8), backgroundColor: Colors.white },
  input: { width: window.width * 0.8, height: 44 },
  send: { flex: 1, minHeight: 44 },
});
