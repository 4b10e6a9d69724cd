import { resetTo } from '#/core/navigation';
import { useSelector } from '#/core/store';

const ROUTES = ['AboutAccountBT', 'ListAccountBT'];

/** Who chooses a number with the first account: what their opening is called, and the branch that it will be kept at. */
export function useNewcomer(routeName: string) {
  const { dataOtpVerified, choiceBranch } = useSelector(({ ekyc }) => ekyc);
  if (!ROUTES.includes(routeName)) return undefined;
  return {
    token: dataOtpVerified?.token ?? '',
    branchNo: choiceBranch?.code.slice(0, 3) ?? '',
    toStart: () => resetTo('Welcome'),
  };
}
