import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EntryField } from '#/components/fields/EntryField';
import { Topbar } from '#/components/pages/Topbar';
import { replace } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes';
import { scaled } from '#/themes/scale';

const LENGTH = 6;

/** Takes the number of the transaction that a code is wanted for. */
export default function SoftTokenTranId() {
  const [tranId, setTranId] = useState('');
  return (
    <View style={styles.page}>
      <Topbar title={t('softtoken.tranid')} />
      <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.form}>
        <EntryField
          autoFocus
          placeholder={t('softtoken.tranid')}
          value={tranId}
          onChangeText={(text) => setTranId(text.replace(/\D/g, ''))}
          keyboardType="number-pad"
          maxLength={LENGTH}
        />
        <TextLink text={t('softtoken.qrscan')} onPress={() => replace('SoftTokenScanQr')} />
      </Pressable>
      <ConfirmButton disabled={tranId.length < LENGTH} onPress={() => replace('SoftTokenGenOTP', { tranId })} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  form: { flex: 1, padding: scaled(24), gap: scaled(16) },
});
