import { type ComponentRef, useRef } from 'react';
import { type ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { AmountLabel, amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  rate?: number;
  /** The currency that the rate is for, and the one that it is in. */
  of?: string;
  currency?: string;
  /** A changed rate that the customer has accepted stands beside the old one. */
  newRate?: number;
  onExchangeRateLayout?: ViewProps['onLayout'];
};

/** What one unit of the foreign currency costs. */
export const TTRRateBox = ({ rate, of, currency, newRate, onExchangeRateLayout }: Props) => (
  <View key={newRate} onLayout={newRate ? onExchangeRateLayout : undefined}>
    <FormRow title={t('ttr.exchanged_rate')} bottomline>
      {newRate ? (
        <View style={styles.row}>
          <View>
            <Text style={styles.label}>{t('ttr.listing_old')}</Text>
            <AmountLabel value={rate} currency={currency} style={styles.old} />
          </View>
          <Icon name="icon-ttr-exchange" size={20} color={Colors.brand} />
          <View>
            <Text style={styles.label}>{t('ttr.listing_new')}</Text>
            <AmountLabel value={newRate} currency={currency} style={styles.rate} />
          </View>
        </View>
      ) : (
        <View style={styles.row}>
          <Text style={styles.label}>{t('ttr.listing')}</Text>
          <Text
            style={styles.rate}
          >{`${rate && of && of !== currency ? `1\u00a0${of} = ` : ''}${amountText(rate, currency)}`}</Text>
        </View>
      )}
    </FormRow>
  </View>
);

const ABOVE = 100;

/** Brings a changed rate before the customer's eyes; the box has to stand right in what `scroll` scrolls. */
export function useRateInSight() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const onExchangeRateLayout: ViewProps['onLayout'] = ({ nativeEvent }) =>
    scroll.current?.scrollTo({ y: Math.max(0, nativeEvent.layout.y - ABOVE) });
  return { scroll, onExchangeRateLayout };
}

/** Asks the customer about a rate that has moved since they saw the old one. */
export function useMovedRate(question: TextKey = 'ttr.exchange_rate_change_action', onRefuse?: () => void) {
  const box = useRef<NoticeHandle>(null);
  const accept = useRef(() => {});
  const askAbout = (old: number | undefined, next: number | undefined, onAccept: () => void) => {
    accept.current = onAccept;
    box.current?.showMessage(`${t(question)}\n<b>${amountText(old)} → ${amountText(next)}</b>`);
  };
  const prompt = (
    <PopupConfirm
      ref={box}
      title={t('ttr.exchange_rate_changed')}
      leftBtn={t('ttr.cancel')}
      rightBtn={t('action.action_continue')}
      onLeftBtnPress={onRefuse}
      onRightBtnPress={() => accept.current()}
    />
  );
  return { askAbout, prompt };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(8) },
  label: { fontSize: 14, color: Colors.quiet },
  old: { color: Colors.faint, textDecorationLine: 'line-through' },
  rate: { fontWeight: 'bold' },
});
