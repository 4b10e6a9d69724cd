import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

/** "Y" pays the interest out, "N" adds it to the saving. */
export type RenewMatter = 'Y' | 'N';
const LABELS = { Y: 'account.add_to_payment', N: 'account.add_to_root' } as const;

/** What was chosen before. The account for the interest belongs to the one that pays. */
export type InterestChoice = { fromAcc: string; acctNo: string; renewMatter: RenewMatter };

type Props = {
  /** The account that pays for the product; interest goes there unless the customer chooses another. */
  fromAcc: string;
  start?: InterestChoice;
  changeDDAccount: (acctNo: string, renewMatter: RenewMatter, label: string) => void;
};

/** Where the interest goes. */
export function PaymentMethod({ fromAcc, start, changeDDAccount }: Props) {
  const accounts = useSelector(({ save }) => save.account);
  const [renewMatter, setRenewMatter] = useState(start?.renewMatter ?? 'Y');
  const [picked, setPicked] = useState({ fromAcc, acctNo: fromAcc, ...start });
  // A choice was made for one paying account; with another one the interest goes there again.
  const target = picked.fromAcc === fromAcc ? picked.acctNo : fromAcc;

  const report = useEffectEvent(() => changeDDAccount(target, renewMatter, t(LABELS[renewMatter])));
  useEffect(report, [target, renewMatter]);

  const choose = (choice: RenewMatter) => {
    setRenewMatter(choice);
    setPicked({ fromAcc, acctNo: fromAcc });
  };
  const option = (choice: RenewMatter) => (
    <Radio
      checked={renewMatter === choice}
      size={22}
      text={t(LABELS[choice])}
      onPress={() => choose(choice)}
      style={styles.option}
    />
  );
  return (
    <FormRow title={t('account.type_interest_rate')} bottomline>
      {option('Y')}
      {renewMatter === 'Y' &&
        accounts.map(({ acctNo, accountInString }) => (
          <Touchable
            key={acctNo}
            wait={0}
            onPress={() => setPicked({ fromAcc, acctNo })}
            accessibilityRole="radio"
            accessibilityState={{ checked: acctNo === target }}
            accessibilityLabel={accountInString}
            style={styles.account}
          >
            <Text style={acctNo === target && styles.chosen}>{accountInString}</Text>
            <Icon
              name={acctNo === target ? 'icon-check' : 'icon-detail'}
              size={18}
              color={acctNo === target ? Colors.brand : Colors.brand}
            />
          </Touchable>
        ))}
      {option('N')}
    </FormRow>
  );
}

const styles = StyleSheet.create({
  option: { minHeight: 44 },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginLeft: scaled(30),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  chosen: { fontWeight: 'bold' },
});
