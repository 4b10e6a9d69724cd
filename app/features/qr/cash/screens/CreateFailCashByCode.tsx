import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultFrame, ResultMessage } from '#/components/results/ResultFrame';
import { Config } from '#/core/config';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CashRoutes } from '../routes';

/** No code was made, and no money was set aside. */
export default function CreateFailCashByCode({ route }: ScreenProps<CashRoutes['CreateFailCashByCode']>) {
  const { message } = route.params ?? {};
  return (
    <ResultFrame
      picture="failed"
      title={t('cash_by_code.create_fail')}
      footer={<ConfirmButton text={t('action.action_close')} onPress={popToPop} />}
    >
      <ResultMessage>{[message, t('cash_by_code.create_fail_des')].filter(Boolean).join('\n\n')}</ResultMessage>
      <TextLink text={t('login.247')} onPress={() => void Utils.phoneCall(Config.phoneNumber)} />
    </ResultFrame>
  );
}
