import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { Page } from '#/components/pages/Page';
import { type TopbarProps, TopbarSpacer } from '#/components/pages/Topbar';
import { type SnapshotOptions, snapshot } from '#/platform/snapshot';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnCorners, Type } from '#/themes/sizes';

/** The timer stands for what the bank has not finished: nobody knows yet whether money moved. */
export type ResultPicture = 'success' | 'failed' | 'timer';
export type ResultAction = { icon: IconName; text: string; onPress?: () => void };

/** Takes a picture of the result, without its buttons, and gives the address of the file. */
export type ShareableResult = { capture: (options?: SnapshotOptions) => Promise<string> };

type Props = Pick<TopbarProps, 'onRightPress' | 'disableLeftIcon' | 'disableRightIcon'> & {
  picture: ResultPicture;
  /** Its first sentence is the headline; what follows explains it. Without one the page's own words say it all. */
  title?: string;
  /** Of the headline, where a programme tells its ends apart by colour. */
  tint?: string;
  actions?: readonly ResultAction[];
  /** Scrolls along, but is not in the shared picture. */
  below?: ReactNode;
  /** Buttons that stay below what scrolls. */
  footer?: ReactNode;
  shareRef?: Ref<ShareableResult>;
  children?: ReactNode;
};

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));

/** How every transaction ends: one picture, one headline, its facts, and where to go from here. */
export function ResultFrame({ picture, title = '', tint, actions = [], children, ...props }: Props) {
  const { below, footer, shareRef, onRightPress, disableLeftIcon, disableRightIcon } = props;
  const shared = useRef<ComponentRef<typeof View>>(null);
  const [posing, setPosing] = useState(false);
  const [headline, ...more] = title.split(/\.\s+/);
  useImperativeHandle(shareRef, () => ({
    capture: async (options) => {
      setPosing(true);
      await nextFrame();
      return snapshot(shared.current, options).finally(() => setPosing(false));
    },
  }));
  return (
    <Page
      isLogo
      {...{ onRightPress, disableLeftIcon, disableRightIcon }}
      customRightWidget={disableRightIcon && <TopbarSpacer />}
    >
      <PictureGround source={Images.bg_result} resizeMode="stretch" style={styles.panel}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View ref={shared} collapsable={false} style={[styles.shared, posing && styles.posing]}>
            <Image source={Images[picture]} resizeMode="contain" style={[styles.picture, !headline && styles.alone]} />
            {!!headline && (
              <Text
                accessibilityRole="header"
                accessibilityLiveRegion="assertive"
                style={[styles.title, picture === 'failed' && styles.refused, tint && { color: tint }]}
              >
                {headline}
              </Text>
            )}
            {!!more.length && <ResultMessage>{more.join('. ')}</ResultMessage>}
            {children}
          </View>
          <ResultActions actions={actions} />
          {below}
        </ScrollView>
        {footer}
      </PictureGround>
    </Page>
  );
}

/** What can be done with a result. */
export const ResultActions = ({ actions }: { actions: readonly ResultAction[] }) =>
  !!actions.length && (
    <View style={styles.actions}>
      {actions.map(({ icon, text, onPress }) => (
        <Touchable key={text} onPress={onPress} style={styles.action}>
          <Icon name={icon} size={36} color={Colors.brand} />
          <Text style={styles.caption}>{text}</Text>
        </Touchable>
      ))}
    </View>
  );

/** Why it ended so, or what comes next. */
export const ResultMessage = ({ children }: { children: string }) => <Text style={styles.message}>{children}</Text>;

type Sum = number | string | null;

type RowProps = {
  label: string;
  value?: ReactNode;
  /** The customer can copy it. */
  selectable?: boolean;
  /** What it was all about: the one amount that stands out. */
  main?: boolean;
};

/** One fact of the transaction. What is absent takes no line. */
export function ResultRow({ label, value, selectable, main }: RowProps) {
  if (value === undefined || value === null || value === '') return null;
  return (
    <View style={[styles.row, main && styles.ofMain]}>
      <Text style={styles.label}>{label}</Text>
      <Text selectable={selectable} style={[styles.value, main && styles.main]}>
        {value}
      </Text>
    </View>
  );
}

/** What it was all about. One on a page. */
export const ResultAmount = ({ label, value, currency }: { label: string; value?: Sum; currency?: string }) => (
  <ResultRow main label={label} value={value ? amountText(value, currency) : undefined} />
);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: OwnCorners.result,
    borderTopRightRadius: OwnCorners.result,
  },
  /** A JPEG has no transparency: without a ground of its own it would be black. */
  posing: { backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingBottom: scaled(32) },
  /** Its margins belong to the shared picture too. */
  shared: { paddingTop: scaled(32), paddingBottom: scaled(16) },
  picture: { alignSelf: 'center', width: scaled(59), height: scaled(59) },
  alone: { marginBottom: scaled(12) },
  title: {
    marginVertical: scaled(12),
    marginHorizontal: scaled(24),
    fontSize: 20,
    fontWeight: 'bold',
    lineHeight: scaled(28),
    textAlign: 'center',
    color: Colors.brand,
  },
  refused: { color: Colors.quiet },
  message: {
    marginHorizontal: scaled(24),
    marginBottom: scaled(8),
    lineHeight: scaled(22),
    color: Colors.quiet,
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: scaled(16),
    marginHorizontal: scaled(24),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  label: { maxWidth: '50%', color: Colors.quiet },
  value: { flex: 1, fontWeight: '600', textAlign: 'right' },
  /** A long amount goes below its label in one piece. */
  ofMain: { flexWrap: 'wrap', rowGap: 0 },
  main: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', fontSize: Type.amount, fontWeight: 'bold' },
  actions: { flexDirection: 'row', justifyContent: 'center', marginTop: scaled(8) },
  action: { flex: 1, maxWidth: scaled(112), alignItems: 'center', paddingHorizontal: scaled(4), gap: scaled(4) },
  caption: { fontSize: 12, color: Colors.quiet, textAlign: 'center' },
});
