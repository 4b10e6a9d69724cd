import type { StyleProp, ViewStyle } from 'react-native';
import { HtmlView } from '#/components/documents/HtmlView';
import { font } from '#/themes/scale';

/** The app's own letters, whatever the notice asks for. */
const LOOK = `<style>body { font-size: ${font(14)}px; line-height: 1.5; } img { height: auto; }</style>`;

type Props = { html: string; onLink: (link: string) => void; style?: StyleProp<ViewStyle> };

/** The text of a notice as the bank has laid it out. Its first picture is as wide as the text. */
export const NoticeHtml = ({ html, ...rest }: Props) => (
  <HtmlView {...rest} html={LOOK + html.replace('<img', '<img style="width:100%;"')} />
);
