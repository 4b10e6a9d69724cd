import type { ResultAction } from '#/components/results/ResultFrame';
import { navigate, popToScreen, push } from '#/core/navigation';
import { t } from '#/core/translator';

// What ended lies on the stack no more: going back leads to the programme's home.

export const toRewardsHome = () => navigate('QZBRewardsScreen', { isReset: true });

/** Where it can be seen whether Kerno were spent. */
export const toKernoHistory = () => {
  popToScreen('QZBRewardsScreen');
  push('PointManagementScreen');
};
export const toMyVouchers = () => {
  popToScreen('QZBRewardsScreen');
  push('MyPreferentialScreen', { isHome: true });
};

export const homeAction = (): ResultAction => ({
  icon: 'icon-home',
  text: t('loyalty_v2.serviceName'),
  onPress: toRewardsHome,
});
