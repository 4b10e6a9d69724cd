import { resetTo } from '#/core/navigation';
import { getState } from '#/core/store';
import { D1SaveUserToKeyChain } from '#/features/wallets/extension';
import { NewPin } from '../components/NewPin';

const enterApp = () => resetTo('MainScreen');

/** The last step of a first sign-in. */
export default function SetupPinNew() {
  const finish = () => {
    enterApp();
    void D1SaveUserToKeyChain(getState().user);
  };
  return <NewPin onDone={finish} onLater={enterApp} />;
}
