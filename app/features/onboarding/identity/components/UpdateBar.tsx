import { Topbar, TopbarSpacer } from '#/components/pages/Topbar';
import { backOutOfOpening, isFirstSignIn } from '../leave';

/** The top bar of an update, without the way home where the customer has none yet. */
export function UpdateBar({ title, isNewcomer }: { title: string; isNewcomer?: boolean }) {
  const isHomeless = isNewcomer || isFirstSignIn();
  return (
    <Topbar
      title={title}
      onBack={isNewcomer ? backOutOfOpening : undefined}
      disableRightIcon={isHomeless}
      customRightWidget={isHomeless && <TopbarSpacer />}
    />
  );
}
