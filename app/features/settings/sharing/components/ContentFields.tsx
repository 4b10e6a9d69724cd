import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormRow } from '#/components/fields/FormRow';
import { Switch } from '#/components/fields/Switch';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CheckList } from '../../components/CheckList';
import { isOn, type Kind, rangeOf, rangeText, type ShareContent, turned, withRange } from '../content';
import { AmountRangeModal } from './AmountRangeModal';

const NAMES = { credit: 'share_noti.credit_trans', debit: 'share_noti.debit_trans' } as const;
const WIDEST = { min: '1', max: '10000000000' };

type Props = {
  value: ShareContent;
  onChange: (content: ShareContent) => void;
  /** Money only comes in through a virtual account: there is nothing to choose. */
  isVirtual?: boolean;
};

/** Which notices are shared, of which amounts, and whether the history is. */
export function ContentFields({ value, onChange, isVirtual }: Props) {
  const [ranged, setRanged] = useState<Kind>();
  const [isOpen, setIsOpen] = useState(false);
  const range = ranged && rangeOf(value, ranged);
  const kinds: Kind[] = isVirtual ? ['credit'] : ['credit', 'debit'];
  return (
    <>
      <FormRow
        title={t('share_noti.choose_share_info')}
        bottomline
        missing={!(value.inclCredit || value.inclDebit) && t('application.choose_this')}
      >
        {kinds.map((kind) => (
          <View key={kind} style={styles.kind}>
            <View style={styles.name}>
              <CheckList
                text={t(NAMES[kind])}
                checked={isOn(value, kind)}
                onPress={() => isVirtual || onChange(turned(value, kind))}
                style={styles.tick}
              />
              {(isOn(value, kind) || !!rangeText(value, kind)) && (
                <Text style={styles.range}>{rangeText(value, kind) || t('share_noti.not_install')}</Text>
              )}
            </View>
            {isOn(value, kind) && (
              <Touchable
                onPress={() => {
                  setRanged(kind);
                  setIsOpen(true);
                }}
                accessibilityLabel={`${t('share_noti.money_setting')}: ${t(NAMES[kind])}`}
                style={styles.more}
              >
                <Icon name="icon-detail" size={22} color={Colors.brand} />
              </Touchable>
            )}
          </View>
        ))}
      </FormRow>
      <FormRow
        title={t('share_noti.share_history')}
        content={t('share_noti.share_history_des')}
        bottomline
        right={
          <Switch
            isOn={value.tranHistoryShare}
            onToggle={(tranHistoryShare) => onChange({ ...value, tranHistoryShare })}
            accessibilityLabel={t('share_noti.share_history')}
          />
        }
      />
      <AmountRangeModal
        isVisible={isOpen}
        handleModal={() => setIsOpen(false)}
        initMinAmount={range?.min ?? WIDEST.min}
        initMaxAmount={range?.max ?? WIDEST.max}
        onConfirm={(min, max) => ranged && onChange(withRange(value, ranged, min, max))}
        onNotInstall={() => ranged && onChange(withRange(value, ranged, null, null))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  kind: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  tick: { minHeight: 44 },
  range: { marginLeft: scaled(20) + 8, marginBottom: scaled(8), fontSize: 14, color: Colors.faint },
  more: { width: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
