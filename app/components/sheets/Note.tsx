import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { Sheet } from './Sheet';

type SheetProps = {
  /** What is pressed to open the sheet. */
  renderView: () => ReactNode;
  title?: string;
  onClickShowContent?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  children?: ReactNode;
};

const HIGH = 0.8;
/** Fully open, and half the screen. */
const RESTS = [0, 1 - 0.5 / HIGH] as const;

export function NoteContentSheet({ renderView, title, onClickShowContent, children, ...view }: SheetProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable
        {...view}
        onPress={() => {
          onClickShowContent?.();
          setOpen(true);
        }}
      >
        {renderView()}
      </Touchable>
      <Sheet visible={open} title={title || t('application.note')} rests={RESTS} onClose={() => setOpen(false)}>
        <View style={styles.sheet}>{children}</View>
      </Sheet>
    </>
  );
}

type Props = Pick<SheetProps, 'title' | 'onClickShowContent' | 'style'> & {
  content?: ReactNode;
  noteText?: string;
  noteIcon?: IconName;
  noteSize?: number;
  noteStyle?: StyleProp<TextStyle>;
};

/** A small link under a form that opens what there is to know. */
export function Note({ content = '', noteIcon = 'icon-interne', noteSize = 16, noteStyle, style, ...props }: Props) {
  const { noteText = t('action.action_note'), title, onClickShowContent } = props;
  return (
    <NoteContentSheet
      title={title}
      onClickShowContent={onClickShowContent}
      accessibilityLabel={noteText || t('action.action_note')}
      style={[styles.link, style]}
      renderView={() => (
        <>
          <Icon name={noteIcon} size={noteSize} color={Colors.brand} />
          {!!noteText && <Text style={[styles.caption, noteStyle]}>{noteText}</Text>}
        </>
      )}
    >
      <ScrollView contentContainerStyle={{ padding: scaled(16) }}>
        <Text style={{ lineHeight: 22 }}>{content}</Text>
      </ScrollView>
    </NoteContentSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: HIGH * window.height - 44, backgroundColor: Colors.white },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  caption: { marginLeft: scaled(6), fontSize: 12, color: Colors.brand },
});
