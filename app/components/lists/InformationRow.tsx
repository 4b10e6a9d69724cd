import type { ReactNode } from 'react';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';

type Props = {
  title: string;
  content?: string | null;
  /** What belongs to the fact, beneath it. */
  subContent?: string | null;
  /** No line under the last row of a list. */
  bottomline?: boolean;
  children?: ReactNode;
};

/** One fact of a request or a receipt. */
export const InformationRow = ({ title, content, subContent, bottomline = true, children }: Props) => (
  <FormRow title={title} bottomline={bottomline}>
    {!!content && <Text style={{ fontWeight: 'bold' }}>{content}</Text>}
    {!!subContent && <Text>{subContent}</Text>}
    {children}
  </FormRow>
);
