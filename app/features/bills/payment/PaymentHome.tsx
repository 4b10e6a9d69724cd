import type { ReactNode } from 'react';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { Colors } from '#/themes/colors';
import { Panel } from './Panel';

type Props = {
  title: string;
  rows: readonly (readonly [text: string, onPress: () => void])[];
  recentTitle: string;
  /** What was paid before. */
  children: ReactNode;
};

/** Where bills and top-ups begin: the ways to pay something new, and what was paid before. */
export const PaymentHome = ({ title, rows, recentTitle, children }: Props) => (
  <Page ground title={title}>
    {rows.map(([text, onPress]) => (
      <MenuItem key={text} text={text} leftColor={Colors.yellow} onPress={onPress} />
    ))}
    <Panel title={recentTitle}>{children}</Panel>
  </Page>
);
