/*
 * Confirms a card request and then goes to HomeScreen by name, so it needs no count of the screens
 * to leave.
 */
import { navigate } from '#/core/navigation';
import { Requested } from '../components/Requested';

export default () => <Requested onDone={() => navigate('HomeScreen')} />;
