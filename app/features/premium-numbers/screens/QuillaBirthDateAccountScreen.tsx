import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { ACCOUNT_TYPE } from '../codes';
import { BirthdayNumbers } from '../components/BirthdayNumbers';
import type { PremiumNumbersRoutes } from '../routes';

/** A customer's birthday as a free account number. */
export default function QuillaBirthDateAccountScreen({
  route,
}: ScreenProps<PremiumNumbersRoutes['QuillaBirthDateAccountScreen']>) {
  useVisit(route.key, () =>
    EventTracker.log('quilla_birthday_account_apprb_enter_screenview', { data: { screen_name: route.name } }),
  );
  return (
    <BirthdayNumbers
      dob={route.params.quillaInit?.dob}
      texts={{
        none: 'quilla.failBirthAcc',
        back: 'quilla.back',
        confirm: 'action.action_continue',
      }}
      onBack={() => navigate('QuillaCategoriesScreen')}
      onConfirm={(accInfo, handleGetListHoros) =>
        push('QuillaPaymentScreen', {
          accInfo,
          productType: ACCOUNT_TYPE.TK_MIEN_PHI,
          isBirthAccount: true,
          handleGetListHoros,
        })
      }
    />
  );
}
