/*
 * Draws a PIN pad, collects the digits and settles a full entry by the rule for its status: it
 * goes straight to the owner, or is first accepted or refused here with timed fading and shaking.
 * A key goes through `press` and `change`, and the last digit hands the PIN to `complete`. From
 * then on the pad takes no digit and no deletion until it is emptied, by its own refusal, by
 * `newAttempt` or by a `pinCodeStatus` that turns to failure or locked. The digits live in a ref
 * for the logic and in state for drawing.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  Vibration,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { linear, useFollowing } from '#/components/basics/motion';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { useLongLeave } from '#/components/hooks/useLongLeave';
import { usePause } from '#/components/hooks/usePause';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useCover } from '#/platform/cover';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Metrics } from '#/themes/metrics';
import { scaled, window } from '#/themes/scale';

export type PinCodeHandle = {
  /** Empties the pad for another entry; resolves once it is empty. */
  newAttempt: () => Promise<void>;
};

type Props = {
  ref?: Ref<PinCodeHandle>;
  passwordLength?: number;
  /** A new PIN against a pattern, a repeated PIN, a PIN that the caller checks, a new PIN against the pad's own rule. */
  status?: 'choose' | 'confirm' | 'enter' | 'setup';
  /**
   * The owner's verdict on a reported PIN. Only a change counts: failure shakes and empties the
   * pad, locked empties it at once, the other two leave the digits as they are.
   */
  pinCodeStatus?: 'initial' | 'success' | 'failure' | 'locked';
  /** Gets the typed digits, and true when the pad itself has refused them. */
  endProcess?: (pin: string, refused?: boolean) => void;
  /**
   * Told 0 on mounting, the new length after each change, and 0 once more when a shake ends.
   */
  getCurrentLength?: (length: number) => void;
  /**
   * Read for `confirm` alone; while it is missing, every entry is refused.
   */
  previousPin?: string;
  /**
   * Read for `choose` alone, and describes what is forbidden: a PIN that matches is refused.
   */
  validationRegex?: RegExp;
  loading?: boolean;
  pinCodeVisible?: boolean;
  vibrationEnabled?: boolean;

  sentenceTitle?: string;
  titleAttemptFailed?: string;
  titleConfirmFailed?: string;
  titleValidationFailed?: string;
  subtitle?: string;
  subtitleError?: string;
  contentErr?: string;
  /**
   * Shows the fixed notice above the keys; `subtitle` appears with or without it.
   */
  showSubTitle?: boolean;
  buttonDeleteText?: string;

  titleComponent?: () => ReactNode;
  subtitleComponent?: () => ReactNode;
  passwordComponent?: () => ReactNode;
  buttonNumberComponent?: (digit: string, press: () => void) => ReactNode;
  buttonDeleteComponent?: (remove: () => void) => ReactNode;
  customBackSpaceIcon?: (look: { color: string; opacity: number }) => ReactNode;
  emptyColumnComponent?: ReactNode;

  colorPassword?: ColorValue;
  colorPasswordEmpty?: ColorValue;
  colorPasswordError?: ColorValue;
  colorCircleButtons?: ColorValue;
  styleColorButtonTitle?: ColorValue;
  styleColorButtonTitleSelected?: ColorValue;
  styleColorTitle?: ColorValue;
  styleColorSubtitle?: ColorValue;
  styleColorTitleError?: ColorValue;
  styleColorSubtitleError?: ColorValue;
  styleDeleteButtonColorHideUnderlay?: string;
  styleDeleteButtonColorShowUnderlay?: string;
  styleDeleteButtonIcon?: IconName;
  styleDeleteButtonSize?: number;
  iconButtonDeleteDisabled?: boolean;
  styleCircleSizeEmpty?: number;
  styleCircleSizeFull?: number;
  textPasswordVisibleSize?: number;
  textPasswordVisibleFamily?: string;

  styleContainer?: StyleProp<ViewStyle>;
  styleViewTitle?: StyleProp<ViewStyle>;
  styleTextTitle?: StyleProp<TextStyle>;
  styleTextSubtitle?: StyleProp<TextStyle>;
  styleCircleHiddenPassword?: StyleProp<ViewStyle>;
  stylePinCodeCircle?: StyleProp<ViewStyle>;
  styleRowButtons?: StyleProp<ViewStyle>;
  styleColumnButtons?: StyleProp<ViewStyle>;
  styleButtonCircle?: StyleProp<ViewStyle>;
  styleTextButton?: StyleProp<TextStyle>;
  styleEmptyColumn?: StyleProp<ViewStyle>;
  styleColumnDeleteButton?: StyleProp<ViewStyle>;
};

const KEYS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];
const PRESSED = Colors.brandPressed;
/**
 * Four neighbours from either run make a weak PIN, as 6789 or 4321. The bar keeps the runs apart:
 * without it 8998 would be found where they meet.
 */
const RUNS = '123456789|987654321';
/**
 * A width of 360 gives 120, -120, 60, -60, 30, -30 and 0: swings that get smaller and end in the
 * middle.
 */
const SHAKE = [3, -3, 6, -6, 12, -12].map((part) => window.width / part).concat(0);

/** All digits alike, or a run up or down. */
export const isWeakPin = (pin: string) => Number(pin) % 1111 === 0 || RUNS.includes(pin);

export function PinCode({
  ref,
  passwordLength = 4,
  status = 'confirm',
  pinCodeStatus = 'initial',
  vibrationEnabled = true,
  colorPassword = Colors.brand,
  colorPasswordEmpty = Colors.gray150,
  colorPasswordError = Colors.primary,
  colorCircleButtons = Colors.brandFaint,
  styleColorButtonTitle = Colors.brand,
  styleColorButtonTitleSelected = Colors.brand,
  styleColorTitle = Colors.black2,
  styleColorSubtitle = Colors.black2,
  styleColorTitleError = Colors.error,
  styleColorSubtitleError = Colors.error,
  styleDeleteButtonColorHideUnderlay = Colors.brand,
  styleDeleteButtonColorShowUnderlay = PRESSED,
  styleDeleteButtonIcon = 'backspace',
  styleDeleteButtonSize = 30,
  buttonDeleteText = t('action.action_delete'),
  styleCircleSizeEmpty = scaled(18),
  styleCircleSizeFull = scaled(18),
  textPasswordVisibleSize = 22,
  textPasswordVisibleFamily = 'System',
  ...props
}: Props) {
  useCover();
  const [pin, setPin] = useState('');
  // While set, the title fades out and the dots look empty unless the entry was refused, though
  // `typed` may still hold the PIN.
  const [hidden, setHidden] = useState(false);
  const [error, setError] = useState<'refused' | 'failed'>();
  // State is stale until the next drawing, so two quick keys would both build on the same digits;
  // the ref already holds the first when the second comes.
  const typed = useRef('');
  // The first value counts as already seen, so a pad that mounts with `failure` does not shake.
  const lastStatus = useRef(pinCodeStatus);
  const [shift] = useState(() => new Animated.Value(0));
  const pause = usePause();

  const full = pin.length >= passwordLength;

  // The one place that writes the digits, so the ref, the drawn state and the length told to the
  // owner stay in step.
  const change = (next: string) => {
    typed.current = next;
    setPin(next);
    props.getCurrentLength?.(next.length);
  };

  // Whoever picks the phone up later does not find all but the last digit typed in. A full PIN is being checked.
  useLongLeave(() => typed.current.length < passwordLength && change(''));

  // The title fades out during the 200 ms, and only then are error and digits taken away, so the
  // text does not change in plain sight. A full pad stays closed during the wait, whereas digits
  // added to a partial entry are wiped with it.
  const newAttempt = async () => {
    setHidden(true);
    await pause(200);
    setError(undefined);
    change('');
    setHidden(false);
  };

  // Seven steps of 70 ms take about 490 ms, and each new swing starts before the 200 ms of the
  // last are over. The callers do not wait for it but go on with their own pauses.
  const shake = async () => {
    if (vibrationEnabled) Vibration.vibrate(500);
    for (const offset of SHAKE) {
      await pause(70);
      linear(shift, offset, 200);
    }
    props.getCurrentLength?.(0);
  };

  // Shows every dot in the error colour for 3 s, then fades the title and empties the pad. The
  // owner hears of it last, after about 3.7 s, and gets `entered` because `typed` is empty by
  // then. Until that emptying the digits stay in place, which keeps the keys closed.
  const refuse = async (entered: string) => {
    setHidden(true);
    await pause(300);
    setError('refused');
    setHidden(false);
    shake();
    await pause(3000);
    setHidden(true);
    await pause(200);
    setError(undefined);
    change('');
    await pause(200);
    props.endProcess?.(entered, true);
    setHidden(false);
  };

  // Reports after 200 + 300 = 500 ms, so the last dot is seen filled before all are emptied. The
  // pad is left hidden and full, for the owner to move on or call `newAttempt`.
  const accept = async (entered: string) => {
    await pause(200);
    setHidden(true);
    await pause(300);
    props.endProcess?.(entered);
  };

  // `newAttempt` adds 200 ms to the second pause, so the pad is emptied about 500 ms after the
  // shake began, just after its 490 ms are over.
  const fail = async () => {
    await pause(300);
    setError('failed');
    shake();
    await pause(300);
    newAttempt();
  };

  // Only the entry for the current `status` is kept. `enter` and a good `setup` report at once and
  // leave the pad full until the owner answers; a weak `setup` is never reported.
  const complete = {
    enter: (entered: string) => props.endProcess?.(entered),
    choose: (entered: string) => (props.validationRegex?.test(entered) ? refuse(entered) : accept(entered)),
    confirm: (entered: string) => (entered === props.previousPin ? accept(entered) : refuse(entered)),
    setup: (entered: string) => {
      if (!isWeakPin(entered)) return props.endProcess?.(entered);
      Utils.toast(t('application.pinCommon'));
      newAttempt();
    },
  }[status];

  const press = (digit: string) => {
    // Guards custom keys as well, which are not told that the pad is full, and keys pressed before
    // the full pad is drawn.
    if (typed.current.length >= passwordLength) return;
    const next = typed.current + digit;
    change(next);
    if (next.length === passwordLength) complete(next);
  };

  /** A full pad is being checked: changing it then would report a second PIN. */
  const remove = () => {
    const { length } = typed.current;
    if (length && length < passwordLength) change(typed.current.slice(0, -1));
  };

  useEffect(() => props.getCurrentLength?.(0), []);
  // Runs on changes alone: a second failure shakes the pad again only if another status came
  // between.
  useEffect(() => {
    if (lastStatus.current === pinCodeStatus) return;
    lastStatus.current = pinCodeStatus;
    if (pinCodeStatus === 'failure') fail();
    if (pinCodeStatus === 'locked') change('');
  }, [pinCodeStatus]);
  // Without a dependency list the handle is renewed after each drawing, so `newAttempt` calls the
  // latest `getCurrentLength`.
  useImperativeHandle(ref, () => ({ newAttempt }));

  // Its 200 ms match the pauses in `newAttempt` and `refuse`, after which the text is swapped.
  const titleOpacity = useFollowing(hidden ? 0 : 1, 200);
  const digitOpacity = useFollowing(error === 'refused' ? 0.5 : 1, 200);
  const deleteOpacity = useFollowing(!pin || full ? 0.5 : 1, 400);

  // `failed` prefers its own title; without one it borrows those of a refusal, where the confirm
  // title goes before the validation one. With none given the usual title stays.
  const title =
    (error === 'failed' && props.titleAttemptFailed) ||
    (error && (props.titleConfirmFailed || props.titleValidationFailed)) ||
    props.sentenceTitle;
  const subtitle = (error && props.subtitleError) || props.subtitle;
  const dotColor = error ? colorPasswordError : colorPassword;

  const dot = (index: number) => {
    // A refusal fills every dot even while hidden, a failure empties them all. Otherwise two
    // digits of four fill dots 0 and 1.
    const filled = error === 'refused' || (!error && !hidden && index < pin.length);
    if (props.loading) return <Spinner key={index} />;
    if (filled && props.pinCodeVisible)
      return (
        <Text
          key={index}
          style={{ color: dotColor, fontSize: textPasswordVisibleSize, fontFamily: textPasswordVisibleFamily }}
        >
          {pin[index]}
        </Text>
      );
    return (
      <Dot
        key={index}
        filled={filled}
        color={dotColor}
        emptyColor={colorPasswordEmpty}
        size={styleCircleSizeFull}
        emptySize={styleCircleSizeEmpty}
        style={props.stylePinCodeCircle}
      />
    );
  };

  const numberKey = (digit: string) => {
    const disabled = full || error === 'refused';
    return (
      <View key={digit} style={[styles.cell, props.styleColumnButtons]}>
        {props.buttonNumberComponent?.(digit, () => press(digit)) ?? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={digit}
            disabled={disabled}
            onPress={() => press(digit)}
            style={({ pressed }) => [
              styles.key,
              { backgroundColor: pressed ? PRESSED : colorCircleButtons },
              props.styleButtonCircle,
            ]}
          >
            {({ pressed }) => (
              <Animated.View style={{ opacity: digitOpacity }}>
                <Text
                  style={[
                    styles.digit,
                    { color: pressed ? styleColorButtonTitleSelected : styleColorButtonTitle },
                    props.styleTextButton,
                  ]}
                >
                  {digit}
                </Text>
              </Animated.View>
            )}
          </Pressable>
        )}
      </View>
    );
  };

  // A custom icon wins over `iconButtonDeleteDisabled`, which takes away only the glyph: the key
  // itself still deletes. The custom icon gets a plain 0.5 or 1 instead of the animated opacity.
  const deleteGlyph = (pressed: boolean) => {
    const color = pressed ? styleDeleteButtonColorShowUnderlay : styleDeleteButtonColorHideUnderlay;
    if (props.customBackSpaceIcon) return props.customBackSpaceIcon({ color, opacity: !pin || full ? 0.5 : 1 });
    if (props.iconButtonDeleteDisabled) return null;
    return (
      <Animated.View style={{ opacity: deleteOpacity }}>
        <Icon name={styleDeleteButtonIcon} size={styleDeleteButtonSize} color={color} />
      </Animated.View>
    );
  };

  // A custom title, subtitle, dot row or key that comes back as null or undefined gives way to the
  // built-in one.
  return (
    <View style={[styles.container, props.styleContainer]}>
      <Animated.View style={[styles.title, { opacity: titleOpacity }, props.styleViewTitle]}>
        {props.titleComponent?.() ?? (
          <Text
            accessibilityLiveRegion="polite"
            style={[
              styles.titleText,
              error ? { color: styleColorTitleError, opacity: 0.8 } : { color: styleColorTitle },
              props.styleTextTitle,
            ]}
          >
            {title}
          </Text>
        )}
        {props.subtitleComponent?.() ??
          (subtitle ? (
            <Text
              style={[
                Helpers.textCenter,
                { color: error ? styleColorSubtitleError : styleColorSubtitle },
                props.styleTextSubtitle,
              ]}
            >
              {subtitle}
            </Text>
          ) : null)}
      </Animated.View>

      <View>
        {props.passwordComponent?.() ?? (
          <Animated.View
            accessible
            accessibilityRole="progressbar"
            accessibilityLabel={t('spoken.code', { count: pin.length, length: passwordLength })}
            style={[styles.dots, { transform: [{ translateX: shift }] }, props.styleCircleHiddenPassword]}
          >
            {Array.from({ length: passwordLength }, (_, index) => dot(index))}
          </Animated.View>
        )}
        {props.contentErr ? (
          <Text accessibilityRole="alert" style={styles.error}>
            {props.contentErr}
          </Text>
        ) : null}
      </View>

      {props.showSubTitle ? (
        <View style={styles.notice}>
          <Icon name="info" size={20} color={Colors.brand} style={styles.still} />
          <Text style={styles.noticeText}>{t('account.create_card_pin.notify')}</Text>
        </View>
      ) : null}

      <View>
        {KEYS.map((digits) => (
          <View key={digits[0]} style={[styles.row, props.styleRowButtons]}>
            {digits.map(numberKey)}
          </View>
        ))}
        <View style={[styles.row, props.styleRowButtons]}>
          <View style={[styles.cell, props.styleEmptyColumn]}>{props.emptyColumnComponent}</View>
          {numberKey('0')}
          <View style={[styles.cell, props.styleColumnDeleteButton]}>
            {props.buttonDeleteComponent?.(remove) ?? (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={buttonDeleteText}
                disabled={!pin || full}
                onPress={remove}
                style={styles.key}
              >
                {({ pressed }) => deleteGlyph(pressed)}
              </Pressable>
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

type DotProps = {
  filled: boolean;
  color: ColorValue;
  emptyColor: ColorValue;
  size: number;
  emptySize: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The filled circle grows and fades in over the empty one. It is placed absolutely, so a different
 * full size does not move the row.
 */
function Dot({ filled, color, emptyColor, size, emptySize, style }: DotProps) {
  const fill = useFollowing(filled ? 1 : 0, 200);
  const circle = (side: number, backgroundColor: ColorValue) => ({
    width: side,
    height: side,
    borderRadius: side / 2,
    backgroundColor,
  });
  return (
    <View style={[Helpers.center, style]}>
      <View style={circle(emptySize, emptyColor)} />
      <Animated.View style={[styles.fill, circle(size, color), { opacity: fill, transform: [{ scale: fill }] }]} />
    </View>
  );
}

const key = scaled(75);

/**
 * The rows share one cell width, and the cell left of 0 is drawn even without content, so that 0
 * stays below 8.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', backgroundColor: Colors.white },
  title: { paddingHorizontal: Metrics.padding, gap: Metrics.tiny },
  titleText: { fontSize: 16, textAlign: 'center' },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: scaled(16),
    minHeight: scaled(30),
  },
  fill: { position: 'absolute' },
  // Takes no room of its own: the keys stay under the finger.
  error: {
    position: 'absolute',
    top: '100%',
    alignSelf: 'center',
    width: scaled(340),
    color: Colors.errorInput,
    fontSize: 14,
    textAlign: 'center',
  },
  notice: { flexDirection: 'row', gap: scaled(8), paddingHorizontal: scaled(24) },
  still: { flexShrink: 0 },
  noticeText: { flexShrink: 1, color: Colors.quiet },
  row: { flexDirection: 'row', justifyContent: 'center' },
  cell: { width: scaled(103), paddingVertical: scaled(7), alignItems: 'center', justifyContent: 'center' },
  key: { width: key, height: key, borderRadius: key / 2, alignItems: 'center', justifyContent: 'center' },
  digit: { fontSize: 28, fontWeight: '600' },
});
