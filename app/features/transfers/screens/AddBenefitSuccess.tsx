import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Success } from '#/components/results/Success';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { InterbankRoutes } from '../interbankRoutes';

const AddBenefitSuccess = ({ route }: ScreenProps<InterbankRoutes['AddBenefitSuccess']>) => (
  <Success
    route={route}
    message={t('transfer.saveSuccess')}
    showButton={false}
    buttonComfirm={
      <ConfirmButton
        text={t('transfer.manager_benefit')}
        onPress={() => replace('ManagerBenefit', { transType: route.params.transType })}
      />
    }
  />
);

export default AddBenefitSuccess;
