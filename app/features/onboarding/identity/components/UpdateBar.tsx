import { Topbar, TopbarSpacer } from '#/components/pages/Topbar';
import { isFirstSignIn } from '../leave';

/** The top bar of an update, without the way home where the customer has none yet. */
export function UpdateBar({ title }: { title: string }) {
  const isFirst = isFirstSignIn();
  return <Topbar title={title} disableRightIcon={isFirst} customRightWidget={isFirst && <TopbarSpacer />} />;
}
