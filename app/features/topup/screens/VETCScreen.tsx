import { StyleSheet } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Text } from '#/components/basics/Text';
import { FieldInput } from '#/components/fields/FieldInput';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { useShownAccount } from '#/flows/useShownAccount';
import { Colors } from '#/themes/colors';
import type { TopupRoutes } from '../routes';
import { type Choice, vetcOperations, vetcSelectors } from '../state/vetc';

/** What a toll account is found by: a plate of a certain kind, its own number, or else any plate. */
const FOUND_BY = { plateKind: '1', plate: '2', accountNo: '3' };

type ChoicesProps = { title: string; choices?: readonly Choice[]; chosen?: string; onPick: (code: string) => void };

const Choices = ({ title, choices, chosen, onPick }: ChoicesProps) => (
  <FormRow title={title} bottomline>
    {choices?.map(({ description, value }) => (
      <Radio
        key={description}
        text={value}
        checked={description === chosen}
        onPress={() => onPick(description)}
        style={styles.choice}
      />
    ))}
  </FormRow>
);

/** Finds the toll account that is to be topped up. */
export default function VETCScreen({ route }: ScreenProps<TopupRoutes['VETCScreen']>) {
  const title = t('product.title_card_vetc');
  const { parameter, ...init } = useSelector(({ vetc }) => vetc.initData);
  const accounts = init.accounts ?? [];
  const wished = useSelector(({ product }) => product.defaultAccountNumber);
  const [picked, setPicked] = useEntered<string | undefined>('account', undefined);
  const [kind, setKind] = useEntered('kind', route.params?.contractNo ? FOUND_BY.accountNo : FOUND_BY.plate);
  const [plateKind, setPlateKind] = useEntered<string | undefined>('plateKind', undefined);
  const [number, setNumber] = useEntered('number', route.params?.contractNo ?? '');
  const load = keptIn(accounts, useLoad(vetcOperations.init));
  const [ask, checking] = useAsk();
  useScreenView(
    'TOPUP_SCREENVIEW_VETC_NUMBER_PLATE_INPUT',
    'vetc_number_plate_input',
    route.params?.previousScreenName,
  );

  const account = useShownAccount(accounts, picked ?? wished);
  const isAccountNo = kind === FOUND_BY.accountNo;
  const letter = kind === FOUND_BY.plateKind ? vetcSelectors.getPlateNumberType(plateKind) : '';

  const goOn = async () => {
    if (!account) return;
    const typed = number.trim();
    if (!typed) return Utils.toast(t('application.input_empty'));
    const data = isAccountNo ? { accountNo: typed } : { plateNumber: typed + letter };
    const answer = await ask(vetcOperations.checkBill(data), { repeatable: true });
    if (!answer.ok) return;
    if (String(answer.data?.status) !== '1') return Utils.toast(t('vetc.plate_number_invalid'));
    push('VETCVerifyScreen', { title, number: typed, toll: answer.data, rolloutAccountNo: account.acctNo });
  };

  return (
    <FormPage
      title={t('product.recharge')}
      subTitle={title}
      busy={checking}
      loads={[load]}
      onContinue={goOn}
      onMissing={goOn}
    >
      {load.data && (
        <>
          <SelectAccount data={accounts} accountSelected={account} changeFromAccount={setPicked} />
          <Choices
            title={t('product.title_recharge_infomation')}
            choices={parameter?.TOPUP_INFO}
            chosen={kind}
            onPick={(next) => {
              if (next !== kind) setNumber('');
              setKind(next);
            }}
          />
          {kind === FOUND_BY.plateKind && (
            <Choices
              title={t('product.title_Type_of_license_plate')}
              choices={parameter?.PLATE_NUMBER_TYPE}
              chosen={plateKind}
              onPick={setPlateKind}
            />
          )}
          <FieldInput
            title={t(isAccountNo ? 'product.title_vetc_account_number' : 'product.title_license_plate')}
            placeholder={t(
              isAccountNo ? 'product.plahoder_vetc_account_number' : 'product.plahoder_input_license_plate',
            )}
            missing={!number.trim()}
            value={number}
            onChange={setNumber}
            maxLength={20}
            autoCapitalize="characters"
            right={!!letter && <Text style={styles.letter}>{letter}</Text>}
          >
            {!isAccountNo && <Text style={styles.hint}>{t('vetc.des_input_plate_number')}</Text>}
          </FieldInput>
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  choice: { minHeight: 44 },
  letter: { fontSize: 16, fontWeight: 'bold' },
  hint: { fontSize: 14, color: Colors.quiet },
});
