import { useEffect } from 'react';
import { EventTracker } from '#/analytics/EventTracker';
import { pop, replace } from '#/core/navigation';
import { NewPin } from '../components/NewPin';

/** Comes back to the screen that offered a PIN. */
export default function SetupPinScreen() {
  useEffect(() => {
    EventTracker.log('onboarding_ekyc_pin_setup', { data: { previous_screen_name: 'NewEkycSetupDataInfo' } });
  }, []);
  return <NewPin keepsFirst onDone={pop} onOtherPin={() => replace('ChangePinScreen')} onLater={pop} />;
}
