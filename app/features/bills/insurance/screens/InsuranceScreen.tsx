/*
 * Serves two routes with one menu of a single row. The first route offers the insurer and pushes
 * the second, which is this component again with the insurer as its title; that one offers the
 * payment and pushes the policy form.
 */
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { InsuranceRoutes } from '../routes';

const INSURER = 'Prudential';

type Props = ScreenProps<InsuranceRoutes['InsuranceScreen' | 'PrudentialOption']>;

/** The insurers whose premiums can be paid, and then what can be done with one. */
export default function InsuranceScreen({ route }: Props) {
  // The route name alone decides title, text and target, as neither route has params.
  const isOpened = route.name === 'PrudentialOption';
  return (
    <Page ground title={isOpened ? INSURER : t('insurence.title_provide')}>
      <MenuItem
        text={isOpened ? t('insurence.payment') : INSURER}
        icon="icon-baohiem"
        leftColor={Colors.yellow}
        onPress={() => push(isOpened ? 'PrudentialInfo' : 'PrudentialOption')}
      />
    </Page>
  );
}
