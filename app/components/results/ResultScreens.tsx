import { useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { navigate, pop, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { ResultFrame, ResultRow } from './ResultFrame';
import { Success, type SuccessParams, type SuccessProps } from './Success';

/** Every param stands for the property of the same name. */
export type SuccessMessParams =
  | (SuccessParams &
      Partial<Omit<SuccessProps, 'route'>> & {
        /** The form underneath that waits for this. */
        paramsRoute?: string;
        /** What holds from now on. */
        facts?: readonly { label: string; value: string }[];
      })
  | undefined;

export function SuccessMess({ route }: ScreenProps<SuccessMessParams>) {
  const { paramsRoute, facts = [], ...params } = route.params ?? {};
  const leave = !params.onSwitchTransaction && !params.redoTransaction && (
    <ConfirmButton text={t(paramsRoute ? 'action.action_back' : 'action.action_complete')} onPress={pop} />
  );
  return (
    <Success showButton={false} buttonComfirm={leave || undefined} {...params} route={route}>
      {facts.map((fact) => (
        <ResultRow key={fact.label} {...fact} />
      ))}
    </Success>
  );
}

export type SuccessContentParams = (SuccessParams & { content?: string; hideEmail?: boolean }) | undefined;

export const SuccessContent = ({ route }: ScreenProps<SuccessContentParams>) => (
  <Success showButton={false} message={route.params?.content} route={route} />
);

/** Where the phone's back key leads from a screen that ends a payment, never back into the payment. */
const toShell = () => navigate('MainScreen');

const AnotherPayment = ({ onPress }: { onPress: () => void }) => (
  <ConfirmButton text={t('account.title_other_payment')} onPress={onPress} />
);

export type PaymentSuccessParams = { amount?: number; customerInfo?: string; titleServices?: string } | undefined;

export function PaymentSuccess({ route }: ScreenProps<PaymentSuccessParams>) {
  const { amount = 0, customerInfo, titleServices } = route.params ?? {};
  useBackKey(toShell);
  return (
    <ResultFrame
      disableLeftIcon
      picture="success"
      title={`${t('application.message_congrat')}\n${t('application.payment_success')}`}
      onRightPress={toShell}
      footer={<AnotherPayment onPress={toShell} />}
    >
      <ResultRow main label={t('transfer.amount')} value={amountText(amount)} />
      <ResultRow label={t('product.customer_code')} value={customerInfo} />
      <ResultRow label={t('product.type_service')} value={titleServices} />
    </ResultFrame>
  );
}

const forgetSaving = () => dispatch({ type: 'save/RESET_STORE' });
const TAP = { ms: 500, points: 15 };

export function PaymentFailed() {
  const touch = useRef({ x: 0, y: 0, at: 0 });
  useBackKey(() => {
    toShell();
    forgetSaving();
  });
  const begin = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    touch.current = { x: pageX, y: pageY, at: performance.now() };
  };
  const end = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { x, y, at } = touch.current;
    if (performance.now() - at < TAP.ms && Math.hypot(pageX - x, pageY - y) < TAP.points) return;
    resetTo('MainScreen');
    forgetSaving();
  };
  return (
    <View style={{ flex: 1 }} onTouchStart={begin} onTouchEnd={end}>
      <ResultFrame
        disableLeftIcon
        picture="failed"
        title={t('fail.failed_exchange')}
        onRightPress={toShell}
        footer={<AnotherPayment onPress={() => resetTo('MainScreen')} />}
      />
    </View>
  );
}
