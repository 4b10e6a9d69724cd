import type { ComponentProps } from 'react';
import { Alert } from './Alert';

/** The same notice around content of the screen's own, only as large as that content. */
export const AlertConfirm = (props: ComponentProps<typeof Alert>) => <Alert {...props} style={null} />;
