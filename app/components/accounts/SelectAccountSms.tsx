import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ACCOUNT_ROW, AccountLines, accountName, type SelectableAccount } from './SelectAccount';

type Shared<Account> = {
  data?: readonly Account[];
  title?: string;
  style?: StyleProp<ViewStyle>;
};

type CardProps<Account> = Shared<Account> & {
  /** What the card says of each account that was settled on. */
  values: readonly string[];
  ticked: readonly string[];
  setTicked: (numbers: readonly string[]) => void;
  onDone: () => void;
  isView?: boolean;
};

/** The accounts that SMS banking reports on, and the sheet to tick them in. */
function SmsAccounts<Account extends SelectableAccount>({
  data = [],
  ticked,
  setTicked,
  ...props
}: CardProps<Account>) {
  const { title = t('transfer.rollout_account'), isView } = props;
  const [open, setOpen] = useState(false);
  const [last, setLast] = useState(data[0]?.acctNo);
  const isFixed = isView || !data.length;
  const all = data.length > 0 && data.every(({ acctNo }) => ticked.includes(acctNo));

  const toggle = ({ acctNo }: Account) => {
    setLast(acctNo);
    setTicked(ticked.includes(acctNo) ? ticked.filter((one) => one !== acctNo) : [...ticked, acctNo]);
  };
  /** At least one account stays, or there would be nothing to report on. */
  const toggleAll = () => setTicked(all ? [last ?? data[0]!.acctNo] : data.map(({ acctNo }) => acctNo));
  const done = () => {
    setOpen(false);
    props.onDone();
  };
  return (
    <>
      <FormRow
        title={title}
        bottomline
        onPress={isFixed ? undefined : () => setOpen(true)}
        right={!isFixed && <Image source={Images.icnSmsDown} style={styles.arrow} resizeMode="contain" />}
        style={props.style}
      >
        {!data.length && !props.values.length && <Text>{t('application.no_account')}</Text>}
        {props.values.map((value, index) => (
          <View key={value}>
            <Text style={styles.label}>{`${t('sms_service.acctNo')} (${index + 1})`}</Text>
            <Text style={isView && styles.bold}>{value}</Text>
          </View>
        ))}
      </FormRow>
      <ModalSelect visible={open} handleModal={setOpen} title={t('transfer.holder_account')} maxHeight={500}>
        <Radio circle={false} checked={all} onPress={toggleAll} text={t('transfer.all')} style={styles.all} />
        <PickList
          many
          data={data}
          rowHeight={ACCOUNT_ROW}
          isChosen={({ acctNo }) => ticked.includes(acctNo)}
          onPick={toggle}
        >
          {AccountLines}
        </PickList>
        <ConfirmButton text={t('action.action_done')} disabled={!ticked.length} onPress={done} />
      </ModalSelect>
    </>
  );
}

type Props<Account> = Shared<Account> & {
  /** Gets all accounts, each with whether it is ticked. */
  onSelectRolloutAccountNo?: (accounts: (Account & { isCheck: boolean })[]) => void;
};

/** For a new registration: it begins with the first account. */
export function SelectAccountSms<Account extends SelectableAccount>({ data = [], ...props }: Props<Account>) {
  const first = data.slice(0, 1).map(({ acctNo }) => acctNo);
  const [choice, setChoice] = useState({ data, ticked: first, settled: first });
  const { ticked, settled } = choice.data === data ? choice : { ticked: first, settled: first };

  const report = (numbers: readonly string[]) =>
    props.onSelectRolloutAccountNo?.(data.map((one) => ({ ...one, isCheck: numbers.includes(one.acctNo) })));
  const start = useEffectEvent(() => data.length && report(first));
  useEffect(() => {
    start();
  }, [data]);
  return (
    <SmsAccounts
      {...props}
      data={data}
      values={data.filter(({ acctNo }) => settled.includes(acctNo)).map(accountName)}
      ticked={ticked}
      setTicked={(next) => setChoice({ data, ticked: [...next], settled })}
      onDone={() => {
        setChoice({ data, ticked, settled: ticked });
        report(ticked);
      }}
    />
  );
}

type UpdateProps<Account> = Shared<Account> & {
  /** The accounts that are registered now. */
  listFilterSelect1?: readonly string[];
  /** Only shows them. */
  isView?: boolean;
  onSelectRolloutAccountNo?: (numbers: string[]) => void;
};

/** For a registration that exists. */
export function SelectAccountUpdateSms<Account extends SelectableAccount>(props: UpdateProps<Account>) {
  const { listFilterSelect1: registered = [], onSelectRolloutAccountNo, ...rest } = props;
  const [ticked, setTicked] = useState(registered);
  const [settled, setSettled] = useState(registered);
  const offered = props.data?.filter(({ acctNo }) => ticked.includes(acctNo)).map(({ acctNo }) => acctNo) ?? [];
  return (
    <SmsAccounts
      {...rest}
      values={settled.map((number, index) => `${accountText(number)} - ${t('sms_service.checking_acct')} ${index + 1}`)}
      ticked={offered}
      setTicked={setTicked}
      onDone={() => {
        setSettled(offered);
        onSelectRolloutAccountNo?.(offered);
      }}
      style={[styles.rounded, rest.style]}
    />
  );
}

const styles = StyleSheet.create({
  arrow: { width: scaled(20), height: scaled(20) },
  label: { color: Colors.faint },
  bold: { fontWeight: 'bold' },
  all: { minHeight: 52, marginHorizontal: scaled(16), borderBottomWidth: 1, borderBottomColor: Colors.gray6 },
  rounded: { borderTopLeftRadius: Corners.sheet, borderTopRightRadius: Corners.sheet },
});
