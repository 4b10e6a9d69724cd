import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { Filed } from '../records';
import type { FormParams } from '../routes';
import type { FileErrors } from './FileFields';
import type { Filled } from './FileFormPage';

/** A new file that a customer is filling in, with what was settled before. */
export type FileForm = Filled & { params: FormParams };

/** What the bank has against a file, at the part that it is about. */
export const errorsOf = ({ message, inputErrorCode }: Filed): FileErrors =>
  inputErrorCode ? { [inputErrorCode]: message } : {};

export const tellDeclined = ({ message }: Filed) => Utils.showAlertClose(message || t('ttr.system_error'));
