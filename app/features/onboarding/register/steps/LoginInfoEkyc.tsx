import { push } from '#/core/navigation';
import { LoginDetails } from '../components/LoginDetails';
import { ekycOperations } from '../state/ekyc';
import type { RegisterStepProps } from '../step';

export const LoginInfoEkyc = ({ gathered, page }: RegisterStepProps) => (
  <LoginDetails
    page={page}
    numberPhone={gathered.numberPhone}
    more={{ openCard: 'N' }}
    register={ekycOperations.sendRegister}
    onRegistered={() => push('EkycSucess')}
  />
);
