import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { Config } from '#/core/config';
import { t } from '#/core/translator';
import type { UserState } from '#/core/user/state';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { SelectableAccount } from './SelectAccount';

type AvatarProps = {
  user?: Partial<Pick<UserState, 'localProfilePicture' | 'profilePicture'>> | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** The customer's own photo: the one just taken, else the one that the bank keeps. */
export function AvatarLuckyMoney({ user, size = 48, style }: AvatarProps) {
  const side = scaled(size);
  const kept = user?.profilePicture && {
    uri: `${Config.API_URL}servlet/CmsImageServlet?attachmentId=${encodeURIComponent(user.profilePicture)}`,
  };
  const photo = user?.localProfilePicture || kept;
  return (
    <View style={[styles.photo, { width: side, height: side, borderRadius: side / 2 }, style]}>
      {photo ? (
        <Image source={photo} style={Helpers.fullSize} />
      ) : (
        <Icon name="icon-avatar" size={side / 2} color={Colors.gray300} />
      )}
    </View>
  );
}

type ReceivingAccount = SelectableAccount & {
  /** The number of a virtual account that stands for this one. */
  indentifyNumber?: string | null;
};

type Props = {
  /** Keep the same list between redraws. */
  data?: readonly ReceivingAccount[];
  onSelectRolloutAccountNo: (acctNo?: string, virtualNumber?: string | null) => void;
  /** Only for picks of the customer's own. */
  changeFromAccount?: (acctNo: string) => void;
  title?: string;
  style?: StyleProp<ViewStyle>;
};

const NONE: readonly ReceivingAccount[] = [];

/** Where lucky money arrives. */
export function SelectAccountLuckyMoney({ data = NONE, title = t('luckymoney.benefitAccount'), ...props }: Props) {
  const [open, setOpen] = useState(false);
  const [chosenNo, setChosenNo] = useState<string>();
  const account = data.find(({ acctNo }) => acctNo === chosenNo) ?? data[0];

  const report = useEffectEvent(() => props.onSelectRolloutAccountNo(account?.acctNo, account?.indentifyNumber));
  useEffect(report, [data]);
  const pick = ({ acctNo, indentifyNumber }: ReceivingAccount) => {
    setChosenNo(acctNo);
    setOpen(false);
    props.onSelectRolloutAccountNo(acctNo, indentifyNumber);
    props.changeFromAccount?.(acctNo);
  };
  const number = account && (account.indentifyNumber || account.accountInString);
  return (
    <>
      <Touchable onPress={() => setOpen(true)} style={[ApplicationStyles.shadow, styles.card]}>
        <Image source={Images.icn_logoBank} style={styles.logo} resizeMode="contain" />
        <View style={[styles.facts, props.style]}>
          <Text style={styles.title}>{title}</Text>
          <Text>{account?.alias?.toUpperCase()}</Text>
          <Text style={styles.number}>{number}</Text>
        </View>
        <Icon name="icon-detail" size={22} color={Colors.brand} />
      </Touchable>
      <ModalSelect visible={open} handleModal={setOpen} title="Chọn tài khoản" maxHeight={300}>
        <PickList
          data={data}
          rowHeight={scaled(84)}
          isChosen={({ acctNo }) => acctNo === account?.acctNo}
          onPick={pick}
        >
          {({ indentifyNumber, accountInString, alias, availableBalance }) => (
            <View style={styles.row}>
              <View style={styles.facts}>
                {!!indentifyNumber && (
                  <Text numberOfLines={1} style={styles.bold}>
                    {`${indentifyNumber} (${t('virtual_account.title_virtual_account')})`}
                  </Text>
                )}
                <Text style={styles.bold}>{accountInString}</Text>
                <Text numberOfLines={1}>{alias}</Text>
              </View>
              <AmountLabel value={availableBalance} currency="VND" />
            </View>
          )}
        </PickList>
      </ModalSelect>
    </>
  );
}

const styles = StyleSheet.create({
  photo: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: Colors.white },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    padding: scaled(12),
    borderWidth: 1,
    borderColor: Colors.line,
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  logo: { width: 55, height: 55 },
  facts: { flex: 1, gap: scaled(2) },
  title: { color: Colors.faint },
  number: { fontWeight: 'bold', color: Colors.brand },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  bold: { fontWeight: 'bold' },
});
