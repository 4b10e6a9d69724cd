import type { ComponentProps } from 'react';
import { MenuRows } from '#/components/lists/MenuRows';
import { Page } from '#/components/pages/Page';

/** Where one area of transfers abroad leads. */
export const MenuPage = ({ title, rows }: { title: string } & Pick<ComponentProps<typeof MenuRows>, 'rows'>) => (
  <Page ground title={title}>
    <MenuRows rows={rows} />
  </Page>
);
