import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, use } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { resetPrefixDeeplink } from '#/core/deepLinks/pending';
import { eventBus } from '#/core/eventBus';
import { pop, popToPop, resetTo } from '#/core/navigation';
import { getState } from '#/core/store';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Metrics } from '#/themes/metrics';
import { hasNotch, scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';

type HeaderProps = {
  title?: string;
  subTitle?: string;
  isLogo?: boolean;
  logo?: ImageSourcePropType;
  leftIcon?: IconName | null;
  leftText?: string;
  /** Wins over every other way back. */
  onBack?: () => void;
  onLeftPress?: () => void;
  disableLeftIcon?: boolean;
  rightIcon?: IconName | null;
  rightText?: string;
  onRightPress?: () => void;
  disableRightIcon?: boolean;
  background?: string;
  /** Of the title and what can be pressed; white over a dark picture. */
  tint?: string;
  subBackground?: string;
  /** A rounded band that opens the content below. */
  isBottomSubLayout?: boolean;
  style?: StyleProp<ViewStyle>;
};

export type TopbarProps = HeaderProps & {
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /** The right control ignores presses. */
  disabled?: boolean;
  customRightWidget?: ReactNode;
  fromFlow?: string;
  /** Asks before the flow is left by either control. */
  homeAlert?: boolean;
  homeAlerMess?: string;
  homeMessCancelTitle?: string;
};

type SideProps = {
  icon?: IconName | null;
  text?: string;
  textFirst?: boolean;
  textStyle?: StyleProp<TextStyle>;
  size: number;
  color: string;
  onPress: () => void;
  disabled?: boolean;
};

function Side({ icon, text, textFirst, textStyle, size, color, onPress, disabled }: SideProps) {
  if (!icon && !text) return <View style={[styles.side, { width: scaled(32) + 20 }]} />;
  const label = !!text && <Text style={[styles.sideText, textStyle]}>{text}</Text>;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      style={styles.side}
      hitSlop={4}
      accessibilityLabel={text || Translator.find(`spoken.${icon}`)}
    >
      {textFirst && label}
      {!!icon && <Icon name={icon} size={size} color={color} />}
      {!textFirst && label}
    </Touchable>
  );
}

type FrameProps = HeaderProps & {
  tint: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  left: Pick<SideProps, 'onPress'>;
  right: Omit<SideProps, 'icon' | 'text' | 'size' | 'color'>;
  children?: ReactNode;
};

function Frame({ tint: color, titleStyle, subTitleStyle, left, right, children, ...props }: FrameProps) {
  const { leftIcon = 'icon-back', rightIcon = 'icon-home', logo = Images.logo, title, subTitle } = props;
  const top = use(SafeAreaInsetsContext)?.top ?? Metrics.STATUSBAR_HEIGHT;
  return (
    <View style={{ backgroundColor: props.background }}>
      <StatusBar style={color === Colors.white ? 'light' : 'dark'} />
      <View style={{ height: top }} />
      <View style={[styles.row, props.style]}>
        {props.disableLeftIcon ? (
          <View style={styles.place} />
        ) : (
          <Side {...left} icon={leftIcon} text={props.leftText} size={20} color={color} />
        )}
        {props.isLogo ? (
          <View style={styles.middle}>
            <Image source={logo} style={styles.logo} resizeMode="contain" accessibilityIgnoresInvertColors />
          </View>
        ) : (
          <Text
            accessibilityRole={title ? 'header' : 'none'}
            numberOfLines={1}
            style={[styles.middle, styles.title, { color }, titleStyle]}
          >
            {title}
          </Text>
        )}
        {!props.disableRightIcon && <Side {...right} icon={rightIcon} text={props.rightText} size={22} color={color} />}
        {children}
      </View>
      {!!subTitle && (
        <View style={[styles.band, { backgroundColor: Colors.brand }]}>
          <Text style={[styles.subTitle, subTitleStyle]}>{subTitle}</Text>
        </View>
      )}
      {props.isBottomSubLayout && (
        <View style={[styles.band, { backgroundColor: props.subBackground }]}>
          <Text />
        </View>
      )}
    </View>
  );
}

const toHomeTab = () => eventBus.emit('user_home');
/** Whoever has not signed in on this phone has no home in it yet. */
const goHome = () => resetTo(getState().application.isLogin === false ? 'LoginScreen' : 'MainScreen');

/** The phone's key leaves a flow only as the header does. */
function BackKey({ asks, goBack }: { asks: boolean; goBack: () => void }) {
  useBackKey(goBack, asks);
  return null;
}

/** The header of nearly every screen: back on the left, the way home on the right. */
export function Topbar({
  onBack,
  onLeftPress = pop,
  onRightPress = goHome,
  homeAlert,
  homeAlerMess = '',
  homeMessCancelTitle,
  disabled,
  customRightWidget,
  fromFlow,
  background = Colors.white,
  tint = Colors.brand,
  subBackground = Colors.white,
  ...rest
}: TopbarProps) {
  const { rightIcon = 'icon-home' } = rest;

  const askToLeave = (leave: () => void) =>
    Utils.showActionAlert({
      message: homeAlerMess,
      actionTex1: t('action.action_back'),
      actionTex2: homeMessCancelTitle || t('action.action_cancel_transaction'),
      action2: leave,
    });
  const goBack = () => {
    if (onBack) onBack();
    else if (homeAlert) askToLeave(pop);
    else onLeftPress();
  };
  const goRight = () => {
    // The customer has chosen a way of their own: a link that still waits would lead them off it.
    resetPrefixDeeplink();
    if (homeAlert) {
      askToLeave(() => {
        popToPop();
        toHomeTab();
      });
      return;
    }
    onRightPress();
    if (rightIcon === 'icon-home') toHomeTab();
  };
  const fromSms = fromFlow === 'sms';
  return (
    <Frame
      {...rest}
      background={background}
      subBackground={subBackground}
      tint={tint}
      left={{ onPress: goBack }}
      right={{
        onPress: goRight,
        disabled,
        textFirst: true,
        textStyle: fromSms ? styles.strongText : styles.quietText,
      }}
    >
      {customRightWidget}
      {homeAlert !== undefined && <BackKey asks={homeAlert} goBack={goBack} />}
    </Frame>
  );
}

/** The same header on the brand's gradient, for the newer screens. */
export function TopbarNew({ onBack, onLeftPress = pop, onRightPress = popToPop, ...rest }: HeaderProps) {
  const { rightIcon = 'icon-home', subBackground = Colors.ground } = rest;
  const below = scaled(hasNotch ? 5 : 15);
  // The title stands in the middle of its band, also where no status bar is above it.
  const above = Math.max(0, below - (use(SafeAreaInsetsContext)?.top ?? Metrics.STATUSBAR_HEIGHT));
  const goRight = () => {
    if (!rightIcon) return;
    onRightPress();
    if (rightIcon === 'icon-home') toHomeTab();
  };
  return (
    <LinearGradient colors={Colors.headerGradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }}>
      <Frame
        {...rest}
        background={Colors.transparent}
        subBackground={subBackground}
        style={[{ paddingTop: above, paddingBottom: below }, rest.style]}
        tint={Colors.white}
        subTitleStyle={styles.strongSubTitle}
        left={{ onPress: onBack ?? onLeftPress }}
        right={{ onPress: goRight }}
      />
    </LinearGradient>
  );
}

/** Keeps the title in the middle where there is no right control: `customRightWidget`. */
export const TopbarSpacer = () => <View style={styles.place} />;

/** The orange head of a sheet or a card. */
export function HeaderTop({ title = '' }: { title?: string }) {
  return (
    <View style={styles.head}>
      <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, { color: Colors.white }]}>
        {title}
      </Text>
    </View>
  );
}

const top = { borderTopLeftRadius: Corners.sheet, borderTopRightRadius: Corners.sheet };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingBottom: scaled(12) },
  side: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(4),
    minHeight: 44,
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(10),
  },
  sideText: { fontSize: OwnType.button },
  quietText: { color: Colors.gray300 },
  strongText: { color: Colors.brand, fontWeight: '600' },
  place: { width: scaled(50), height: scaled(50) },
  middle: { flex: 1, alignItems: 'center' },
  logo: { width: 150, height: 28, marginVertical: 11 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.brand, textAlign: 'center' },
  band: { ...top, padding: scaled(10) },
  subTitle: { fontSize: 14, color: Colors.white, textAlign: 'center' },
  strongSubTitle: { fontSize: 16, fontWeight: 'bold' },
  head: {
    ...top,
    height: scaled(46),
    paddingHorizontal: scaled(16),
    backgroundColor: Colors.brand,
    justifyContent: 'center',
  },
});
