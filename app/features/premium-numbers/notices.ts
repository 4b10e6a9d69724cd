import type { Failure } from '#/core/api/types';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { formatSpaceAccNumber } from './rules';

export type Way = readonly [label: TextKey, go?: () => void];

/** A notice with one or two ways on. Account numbers stand out and are easy to read. */
export const tell = (message: string, [first, second]: readonly Way[] = [['quilla.action_close']]) =>
  Utils.showActionAlert({
    message: message.replace(/<b>(\d+)<\/b>/g, (_, number) => `<b>${formatSpaceAccNumber(number)}</b>`),
    actionTex1: first && t(first[0]),
    action1: first?.[1],
    actionTex2: second && t(second[0]),
    action2: second?.[1],
    showAction2: !!second,
    disableTouchOutSide: !!first?.[1],
    highlightColor: Colors.brand,
  });

/** What the bank itself says of a failure; nothing technical ever reaches the customer. */
export const reasonOf = ({ answered, code, message }: Failure, otherwise: TextKey = 'quilla.api_fail') =>
  (answered && code && message) || t(otherwise);

/** Whose session has ended is led to the sign-in, and reads nothing else. */
export const isSignedOut = ({ status }: Failure) => status === '401';

export const handleApiError = (failure: Failure) => isSignedOut(failure) || tell(reasonOf(failure));
