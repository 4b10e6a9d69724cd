import { popN } from '#/core/navigation';
import { Requested } from '../components/Requested';

/** Leaves the introduction too, which has nothing more to offer for now. */
export default () => <Requested onDone={() => popN(2)} />;
