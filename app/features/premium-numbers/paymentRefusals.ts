import type { Failure } from '#/core/api/types';
import { pop, push, replace } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ACCOUNT_TYPE, CONDITION_ERROR_CODES, type ProductType } from './codes';
import { isSignedOut, reasonOf, tell, type Way } from './notices';
import type { FoundBy } from './routes';

type Own = {
  /** Where the number was found. */
  foundBy: FoundBy;
  productType: ProductType;
  /** Loads the numbers of the list underneath again. */
  handleGetListHoros?: () => void;
  /** The customer's identity has to be brought up to date first. */
  updateIdentity: () => void;
  /** Why the programme is closed to them. */
  notice: (refused: Failure) => void;
  /** Opens the free numbers for a customer who has come from elsewhere. */
  toBirthdayNumbers: () => void;
};

/** Back to where such numbers are found. */
function otherNumber({ foundBy, productType, handleGetListHoros, toBirthdayNumbers }: Own) {
  // Whoever goes back to the list underneath does not find the number there again.
  handleGetListHoros?.();
  if (productType === ACCOUNT_TYPE.TK_TU_CHON) return replace('QuillaAccListScreen');
  if (productType !== ACCOUNT_TYPE.TK_MIEN_PHI)
    return replace('FengshuiAccListSearchScreen', { accType: productType, ...foundBy });
  if (handleGetListHoros) pop();
  else toBirthdayNumbers();
}

const chooseAgain = ({ handleGetListHoros }: Own) => {
  pop();
  handleGetListHoros?.();
};

/** What the customer reads when the bank does not prepare a payment, and where they go from there. */
export function showRefusedPayment(failure: Failure, own: Own) {
  const { answered, code } = failure;
  if (isSignedOut(failure)) return;
  if (!answered) return Utils.toast(t('application.system_error'));
  if (code === 'AT-116' || code === 'AT-117') return own.updateIdentity();
  if (CONDITION_ERROR_CODES.includes(code)) return own.notice(failure);
  const ways: Partial<Record<string, readonly Way[]>> = {
    'AC-039': [
      ['quilla.payment_later', () => push('QuillaManagementScreen', { backScreenName: 'QuillaCategoriesScreen' })],
      ['quilla.action_close'],
    ],
    'AC-045': [['quilla.re_choice_number', () => chooseAgain(own)]],
    'AC-046': [['quilla.select_other_number', () => otherNumber(own)]],
    'AC-047': [['quilla.backToManager', () => push('QuillaManagementScreen')]],
  };
  tell(code === 'AC-039' ? t('quilla.not_availabel_balance') : reasonOf(failure, 'quilla.errorDefault'), ways[code]);
}
