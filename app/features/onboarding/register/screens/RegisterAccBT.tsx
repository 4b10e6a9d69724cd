/*
 * Gives the chosen-number flow its login step. LoginDetails does the form, while this screen
 * supplies the header, the data from the ekyc and accountBT states and the operation that
 * registers; the account number comes from the route. Success leads to SuccessAccBTEKYC.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { Topbar } from '#/components/pages/Topbar';
import { pop, push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { EkycStepDots } from '../components/EkycStepDots';
import { LoginDetails } from '../components/LoginDetails';
import type { RegisterRoutes } from '../routes';
import { ekycOperations } from '../state/ekyc';

/** How a newcomer with a number of their choice will sign in. */
export default function RegisterAccBT({ route }: ScreenProps<RegisterRoutes['RegisterAccBT']>) {
  // LoginDetails offers this as the first user name; a missing number becomes an empty text.
  const numberPhone = useSelector(({ ekyc }) => ekyc.mobile ?? '');
  const { tranSn, openCard } = useSelector(({ accountBT }) => accountBT);
  // Set from inside LoginDetails through page.hold while it is busy; the back key and both top bar
  // buttons then do nothing.
  const [isHeld, hold] = useState(false);
  const back = () => !isHeld && pop();
  useBackKey(back);
  const title = t('ekyc.title');
  const header = (
    <View>
      <Topbar
        title={title}
        subTitle={t('ekyc.service')}
        onBack={back}
        onRightPress={() => !isHeld && resetTo('Welcome')}
      />
      <EkycStepDots />
    </View>
  );
  return (
    <LoginDetails
      page={{ title, header, hold }}
      numberPhone={numberPhone}
      referral="QZB"
      more={{ openCard, mobile: numberPhone, tranSn, accountChoose: route.params.accountChoose }}
      register={ekycOperations.sendRegisterDataCifAccBT}
      onRegistered={() => push('SuccessAccBTEKYC')}
    />
  );
}
