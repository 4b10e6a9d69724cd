import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { IconName } from '#/components/basics/Icon';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { appOperations, LANGUAGE_CODE } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import { eventBus } from '#/core/eventBus';
import { ifStillHere, push, type RouteName } from '#/core/navigation';
import { isDeeplinkFromNotification } from '#/core/push/support';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, getState, useSelector } from '#/core/store';
import { tracking } from '#/core/tracking';
import { type TextKey, t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { gotoHalden } from '#/features/investments/halden/entry';
import { D1SaveUserToKeyChain } from '#/features/wallets/extension';
import { appVersion } from '#/platform/device';
import { systemAlert } from '#/platform/systemAlert';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { CardSmsSheet } from '../components/CardSmsSheet';
import { SettingHeader } from '../components/SettingHeader';
import { SettingItem } from '../components/SettingItem';
import { smsOperations } from '../sms/state';
import { afterSignIn, confirm, useSignInSettings } from '../useSignInSettings';

export type SettingScreenParams = { isOpenFromNoti?: boolean; [more: string]: unknown } | undefined;

type Row = {
  title: TextKey;
  icon: IconName | number;
  /** The route that it opens, or what it does. */
  press: RouteName | (() => void);
  /** A setting that is on or off; a press on the row turns it as well. */
  isOn?: boolean;
  hidden?: boolean;
  end?: ReactNode;
};

/** Ends the session; the customer stays known to this phone. */
function signOut() {
  AppsflyerTracker.logGestureEvent('LOGIN_SETTING_TAP_BUTTON_LOGOUT', { session_id: AppsflyerTracker.appSessionData });
  tracking.signedOut?.();
  AppsflyerTracker.triggerAppSessionExpire();
  AppsflyerTracker.logGestureEvent('TOKEN_LOGIN_EXPIRED_BY_USER');
  void storeService.setTokenNo('');
  // An iPhone's wallet has been given the token too.
  void D1SaveUserToKeyChain(getState().user);
  dispatch(appOperations.logout());
  eventBus.emit(Config.EVENT_NAMES.user_home);
  Utils.toast(t('application.logout_success'));
}

const askToSignOut = () => Utils.confirm(t('action.action_logout'), t('setting.ask_logout'), signOut);

/** Whether notices may be read while the session is locked. */
function useOpenNotices() {
  const [isOpen, setIsOpen] = useState(true);
  useEffect(() => {
    storeService.getOnBalanceNotify().then(
      (kept) => setIsOpen(kept !== '1'),
      () => {},
    );
  }, []);
  const turn = () =>
    afterSignIn(() =>
      confirm(isOpen ? 'setting.require_login_view_notify' : 'setting.not_require_login_view_notify', () => {
        void storeService.setOnBalanceNotify(isOpen ? '1' : '0');
        setIsOpen(!isOpen);
      }),
    );
  return [isOpen, turn] as const;
}

/** The higher limit is offered to customers who have not opened their account from afar. */
function useHighLimit() {
  const isOffered = useSelector(({ setting }) => Boolean(setting.isEkyc));
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    storeService.getVisibleUpgradeLimitBtn().then(
      (kept) => setIsHidden(kept === '1'),
      () => {},
    );
  }, []);
  useEffect(() => {
    if (!isOffered) void storeService.setVisibleUpgradeLimitBtn('1');
  }, [isOffered]);
  return isOffered && !isHidden;
}

/** The messages that the bank sends for payments with the credit card. */
function useCardSms() {
  const [ask, isBusy] = useAsk();
  const [isShown, setIsShown] = useState(false);
  const isOn = useSelector(({ user }) => user.isSMSCard);
  const open = () =>
    afterSignIn(() => {
      setIsShown(true);
      void ask(userOperations.getStatusSmsCard(), { repeatable: true });
    });
  const turn = (on: boolean) =>
    afterSignIn(() =>
      confirm(on ? 'setting.sms_on_notify' : 'setting.sms_off_notify', () => {
        void ask(userOperations.changeNotifyStatusCard({ status: on ? 'Y' : 'N' }), { repeatable: true });
      }),
    );
  return {
    open,
    isBusy,
    sheet: <CardSmsSheet visible={isShown} isOn={isOn} handleModal={setIsShown} onSwitchChange={turn} />,
  };
}

const setUpBalanceSms = () =>
  systemAlert('', t('sms_service.sms_setting_expiried_date'), [
    { text: t('action.action_cancel') },
    {
      text: t('share_noti.accept'),
      onPress: () => {
        dispatch(smsOperations.resetSms());
        ifStillHere(300, () => push('RegisterAccountSms'));
      },
    },
  ]);

const openSupport = () => {
  AppsflyerTracker.logGestureEvent('APPRB_HELP_ALL_TAP_ITEM_PROD');
  push('SupportCenterScreen');
};

/** The door to every setting. It stands open while the session is locked; what changes something asks for sign-in. */
export default function SettingScreen({ route }: ScreenProps<SettingScreenParams>) {
  const isLocked = useSelector(({ application }) => application.isTimeout);
  const language = useSelector(({ application }) => application.language);
  const user = useSelector((state) => state.user);
  const signIn = useSignInSettings();
  const [areNoticesOpen, turnNotices] = useOpenNotices();
  const hasHighLimit = useHighLimit();
  const cardSms = useCardSms();
  const [ask] = useAsk();

  useEffect(() => {
    if (isLocked) return;
    async function load() {
      const quiet = { hideError: true };
      void ask(userOperations.getNewInfoUser(undefined, quiet), { tellsTimeout: true });
      const phone = {
        activeCode: getState().user.activeCode,
        uiid: Utils.getUserDeviceID(),
        vendorId: await Utils.getUUID(),
      };
      void ask(userOperations.getInfoSms(phone, quiet), { tellsTimeout: true });
    }
    void load();
  }, [isLocked, ask]);

  // How the customer signs in may have changed here; the phone's wallet signs in the same way.
  useEffect(() => {
    if (!isLocked) void D1SaveUserToKeyChain(user);
  }, [isLocked, user]);

  const shown = useEffectEvent(() => {
    // A link to the settings ends here.
    isComingDeeplink();
    if (route.params?.isOpenFromNoti && isDeeplinkFromNotification()) push('MessageScreen', route.params);
    AppsflyerTracker.logScreenViewEvent('SCREENVIEW_SETTING', { screen_name: 'setting' });
  });
  useFocusEffect(useCallback(() => shown(), []));

  const startSignIn = () => {
    AppsflyerTracker.logGestureEvent('LOGIN_SETTING_TAP_BUTTON_LOGIN');
    afterSignIn(() => {});
  };
  const other = language === LANGUAGE_CODE.VI ? LANGUAGE_CODE.EN : LANGUAGE_CODE.VI;
  const changeLanguage = () =>
    Utils.confirm(t('application.title_alert_notification'), t('application.change_language'), () =>
      dispatch(appOperations.updateLanguage(other)),
    );
  const biometricIcon = signIn.isFace ? 'account_face' : 'biometric';

  const sections: [title: TextKey, rows: Row[]][] = [
    [
      'setting.signin_setting',
      [
        {
          title: signIn.isFace ? 'setting.signin_face' : 'setting.signin_fp',
          icon: biometricIcon,
          isOn: signIn.biometricSignIn.isOn,
          press: signIn.biometricSignIn.turn,
        },
        {
          title: 'setting.signin_pin',
          icon: 'setting_pin',
          isOn: signIn.pinSignIn.isOn,
          press: signIn.pinSignIn.turn,
        },
        { title: 'setting.change_pass', icon: 'setting_change_pass', press: 'ChangePassScreen' },
        { title: 'setting.change_pin', icon: 'setting_change_pin', press: signIn.changePin },
        { title: 'action.action_logout', icon: 'setting_employee', press: askToSignOut, hidden: isLocked },
      ],
    ],
    [
      'setting.authen_transaction',
      [
        { title: 'setting.SO', icon: 'setting_softtoken', isOn: signIn.softToken.isOn, press: signIn.softToken.turn },
        {
          title: signIn.isFace ? 'setting.FACE' : 'setting.FP',
          icon: biometricIcon,
          isOn: signIn.biometricVerification.isOn,
          press: signIn.biometricVerification.turn,
        },
        { title: 'softtoken.reset_pin', icon: 'qzb_otp_sms', press: 'ResetPin' },
        { title: 'halden.menuTitle', icon: 'ico_Halden', press: gotoHalden },
      ],
    ],
    [
      'setting.payment',
      [
        {
          title: 'setting.change_limit_high_level',
          icon: 'icon-didong',
          press: 'NewLimitPackage',
          hidden: !hasHighLimit,
        },
        { title: 'setting.change_limit', icon: 'setting_change_limit', press: 'ChangeLimit' },
        { title: 'setting.change_acount', icon: 'setting_change_account', press: 'ChangeAccount' },
      ],
    ],
    [
      'setting.setting_other',
      [
        {
          title: 'setting.view_notify_without_login',
          icon: 'icon-notification',
          isOn: areNoticesOpen,
          press: turnNotices,
        },
        { title: 'sms_service.config_acc_balance', icon: 'trasoat', press: setUpBalanceSms },
        { title: 'setting.sms_notify_manager', icon: 'home_the', press: cardSms.open },
        { title: 'setting.share_noti', icon: Images.service_share, press: 'ShareNotiScreen' },
        {
          title: 'setting.change_language',
          icon: 'setting_language',
          press: changeLanguage,
          end: <Image source={other === LANGUAGE_CODE.EN ? Images.uk : Images.vn} style={styles.flag} />,
        },
        {
          title: 'action.action_reactive',
          icon: 'setting_employee',
          press: () => eventBus.emit(Config.EVENT_NAMES.user_reactive),
        },
      ],
    ],
    ['setting.support', [{ title: 'setting.support_center', icon: Images.service_support, press: openSupport }]],
    [
      'setting.employee',
      [
        { title: 'setting.employee_manager', icon: 'setting_employee', press: 'EmployeeScreen' },
        { title: 'overdraft.title', icon: 'icon-product', press: 'OverDraftScreen' },
        { title: 'opencard.title', icon: 'napthe', press: 'ListCardCredit' },
        { title: 'overdraft.loanStaff.title', icon: 'product_loan', press: 'LoanStaffScreen' },
      ],
    ],
  ];

  return (
    <View style={styles.page}>
      <SettingHeader onSignIn={startSignIn} />
      <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {sections.map(([heading, rows]) => (
          <View key={heading}>
            <Text accessibilityRole="header" style={styles.heading}>
              {t(heading)}
            </Text>
            {rows.map(({ title, icon, press, isOn, hidden, end }) => {
              const act = () => (typeof press === 'string' ? push(press) : press());
              const name = typeof icon === 'string' ? icon : undefined;
              return hidden ? null : (
                <SettingItem
                  key={title}
                  title={t(title)}
                  icon={name}
                  iconSvg={name ? undefined : <Image source={icon as number} style={styles.picture} />}
                  toggle={isOn !== undefined}
                  isOn={isOn}
                  onSelectItem={act}
                  onSwitchChange={act}
                >
                  {end}
                </SettingItem>
              );
            })}
          </View>
        ))}
        <Text style={styles.version}>{`${t('application.version')} ${appVersion}`}</Text>
      </ScrollView>
      {cardSms.sheet}
      <Loader modalVisible={signIn.isBusy || cardSms.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  list: { paddingTop: 8, paddingBottom: 24, gap: 8 },
  heading: {
    paddingHorizontal: scaled(16),
    paddingTop: 16,
    paddingBottom: 8,
    fontSize: 16,
    fontWeight: '600',
    color: Colors.grayBlack,
    backgroundColor: Colors.white,
  },
  picture: { width: 28, height: 28 },
  flag: { width: 22, height: 14, borderRadius: Corners.mark },
  version: { paddingTop: 8, textAlign: 'center', color: Colors.brand },
});
