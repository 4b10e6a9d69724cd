/*
 * Lets the customer pick a reason and confirm it. The choice lives with the owner: a radio reports
 * it through onChange, it comes back as lockedValue, and only then can the button be pressed.
 * Closing calls setIsShowDialog(false) and leaves the choice as it is, so an owner who wants a
 * fresh start must clear it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Radio } from '#/components/fields/Radio';
import { Sheet } from '#/components/sheets/Sheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { CARD_STATUS } from '../codes/cardDetail';

const { LOCK_CARD_LOST, LOCK_BY_RISK, LOCK_BY_USER } = CARD_STATUS;
/**
 * The order here is the order on the screen. The line between options counts after filtering, so
 * for a virtual card the second entry comes first and has no line above it.
 */
const REASONS = [
  [LOCK_CARD_LOST, 'modal_lock_card.physical_option_1'],
  [LOCK_BY_RISK, 'modal_lock_card.physical_option_2'],
  [LOCK_BY_USER, 'modal_lock_card.physical_option_3'],
] as const;
/**
 * Derived from the list, so a new reason widens the type by itself. It holds the values, such as
 * 'CUS_LOCK', not the names of the constants.
 */
export type LockReason = (typeof REASONS)[number][0];

type Props = {
  isShowDialog: boolean;
  /** Nobody loses a card that exists only in the app. */
  type?: string;
  lockedValue?: LockReason;
  onChange: (reason: LockReason | undefined) => void;
  setIsShowDialog: (isShown: boolean) => void;
  /**
   * Called without the reason; the owner already has it from onChange.
   */
  onConfirm: () => void;
};

/** Why a card is to be locked. */
export const LockReasonSheet = ({ isShowDialog, type, lockedValue, onChange, ...props }: Props) => (
  <Sheet visible={isShowDialog} title={t('modal_lock_card.title')} onClose={() => props.setIsShowDialog(false)}>
    <View style={styles.sheet}>
      <View accessibilityRole="radiogroup">
        {REASONS.filter(([value]) => value !== LOCK_CARD_LOST || type !== 'virtual').map(([value, label], index) => (
          <Radio
            key={value}
            text={t(label)}
            textSize={15}
            checked={value === lockedValue}
            onPress={() => onChange(value)}
            style={[styles.option, index > 0 && styles.line]}
          />
        ))}
      </View>
      {lockedValue === LOCK_CARD_LOST && <Text style={styles.note}>{t('modal_lock_card.lost_note')}</Text>}
      <ConfirmButton text={t('modal_lock_card.btn_complete')} disabled={!lockedValue} onPress={props.onConfirm} />
    </View>
  </Sheet>
);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: scaled(16), paddingTop: scaled(4), backgroundColor: Colors.white },
  option: { minHeight: 52 },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  note: { paddingVertical: scaled(8), fontSize: 14, lineHeight: scaled(19), color: Colors.quiet },
});
