import type { Body } from '#/core/api/types';
import { Translator } from '#/core/translator';
import { Utils } from '#/core/utils';
import { fengshuiOperations, type VaVerificationData } from './state/fengshui';
import { virtualAccountOperations } from './state/virtualAccount';

type Proof = Pick<VaVerificationData, 'tokenTransaction' | 'sessionId'>;
type Number = { numberIdentify: string; accNo: string };

/** A virtual account is taken off its payment account, or put on one again. */
export const CHANGES = {
  Unlink: {
    prepare: (number: Number) => virtualAccountOperations.cancelNumberIdentify(number),
    complete: (proof: Proof, number: Number, otp?: string) => {
      const lang = Utils.convertLanguage(Translator.locale);
      return fengshuiOperations.completeCancelNumberIdentify({ ...proof, ...number, otp, lang } as Body);
    },
    done: 'manager_va.title_unlink_account',
    failed: 'manager_va.title_unlink_fail',
  },
  Link: {
    prepare: (number: Number) => fengshuiOperations.updateNumberIdentify(number),
    complete: (proof: Proof, _: Number, otpInput?: string) =>
      fengshuiOperations.completeUpdateNumberIdentify({ ...proof, otpInput }),
    done: 'manager_va.title_link_account',
    failed: 'manager_va.title_link_fail',
  },
} as const;
export type Change = keyof typeof CHANGES;

/** "LinkVaVerify" belongs to the change "Link". */
export const changeOf = (routeName: string): Change => (routeName.startsWith('Unlink') ? 'Unlink' : 'Link');
