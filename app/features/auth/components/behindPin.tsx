import { type ComponentType, useState } from 'react';
import { Config } from '#/core/config';
import type { ScreenProps } from '#/core/routes';
import { useEvent } from '#/core/useEvent';
import type { AfterPin } from '../routes';
import SoftTokenScreen from '../screens/SoftTokenScreen';

/**
 * A screen of the soft token's codes. It opens on a locked phone, so the soft token's PIN comes first, and again once the
 * phone has lain for as long as ends a session.
 */
export function behindPin<Params extends Partial<AfterPin> | undefined>(Codes: ComponentType<ScreenProps<Params>>) {
  return function BehindPin(props: ScreenProps<Params>) {
    const [isProven, setIsProven] = useState(Boolean(props.route.params?.isProven));
    useEvent(Config.EVENT_NAMES.session_locked, () => setIsProven(false));
    return isProven ? <Codes {...props} /> : <SoftTokenScreen />;
  };
}
