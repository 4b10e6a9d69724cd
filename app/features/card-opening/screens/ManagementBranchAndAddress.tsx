/*
 * Lets the customer settle where a card is delivered, narrowing down from province to district to
 * a branch or a ward with an address. Each choice decides the key of the next lookup, and a field
 * appears once the one before it is filled. All choices live in one object that is replaced as a
 * whole, which is how later choices are cleared when an earlier one changes. Nothing reaches the
 * store until the customer confirms; then the place is dispatched and the screen closes.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FieldInput } from '#/components/fields/FieldInput';
import { LookupNote } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { KindTabs } from '#/components/pages/KindTabs';
import { PickField } from '#/components/pickers/PickField';
import { keptIn, type Load, useLookup } from '#/core/load';
import { pop } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { useEntered } from '#/flows/keptForms';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import type { DeliveryAddress, Place } from '../records';
import { isReachable } from '../reissue';
import { openCardOperations } from '../state/opencard';
import { preApproveOperations } from '../state/preApprove';
import { PLACES } from '../usePlace';

const ADDRESS_TYPE = { branch: 'branch', address: 'address' } as const;
type Target = keyof typeof ADDRESS_TYPE;

/** Cards that were granted in advance are sent out by another desk, with lists of its own. */
const DESKS = {
  opencard: {
    ...PLACES.opencard,
    provinces: openCardOperations.getProvince,
    districts: openCardOperations.getDistrictForAddress,
    wards: openCardOperations.getWards,
    branchDistricts: openCardOperations.getDistrict,
    branches: openCardOperations.getSubBranch,
  },
  preApprove: {
    ...PLACES.preApprove,
    provinces: preApproveOperations.getProvinceForAddress,
    districts: preApproveOperations.getDistrictsForAddress,
    wards: preApproveOperations.getWardsForAddress,
    branchDistricts: preApproveOperations.getDistricts,
    branches: preApproveOperations.getSubBranch,
  },
} as const;

/** Where a new card goes: to a branch, or to the customer, as far as this kind of card is sent by post. */
export default function ManagementBranchAndAddress({ route }: { route: { name: string } }) {
  // The route's name sets two things apart. OpenCardBranch offers branches without the tabs,
  // ManagementBranchAndAddressPreApprove has the tabs but uses the other desk, and any other name
  // has the tabs and the opencard desk.
  const isPosted = route.name !== 'OpenCardBranch';
  const isGranted = route.name === 'ManagementBranchAndAddressPreApprove';
  const desk = DESKS[isGranted ? 'preApprove' : 'opencard'];
  // Starts from the place settled on earlier, if there is one, so that it can be amended. Edits
  // stay out of the store, so leaving without confirming does not change it.
  const [chosen, setChosen] = useEntered<DeliveryAddress>('place', desk.chosen() ?? {});
  const { provide, district, ward, branch, address = '' } = chosen;
  // Anything but an address counts as a branch, including a fresh form that has no target yet.
  const target: Target = chosen.target === ADDRESS_TYPE.address ? 'address' : 'branch';
  const isBranch = target === 'branch';

  // Branches are not everywhere, and the post goes by other lists.
  const ofBranches = useSelector(
    ({ opencard, preApprove }) =>
      (isGranted ? preApprove.initCreditCardInfoData : opencard.initCardCredit)?.listProvince,
  );
  // Needed for delivery by post alone; for a branch the key is undefined, as those provinces are
  // already in the store.
  const ofPost = useLookup(isBranch ? undefined : target, () => desk.provinces());
  // keptIn gives the stored list the same shape as a looked-up one, so that the fields below need
  // not know where their list came from.
  const provinces = isBranch ? keptIn(ofBranches, ofPost) : ofPost;
  // The target is part of the key because the two kinds of place have separate lists. A province
  // with id 7 gives "branch 7" or "address 7", so districts for the one are not taken for those of
  // the other.
  const districts = useLookup(provide ? `${target} ${idOf(provide)}` : undefined, () =>
    isBranch ? desk.branchDistricts({ cityCode: provide?.code }) : desk.districts({ provinceId: provide?.id }),
  );
  // Holds branches or wards, depending on the target. One lookup is enough because just one of
  // these two fields is ever shown.
  const last = useLookup(district ? `${target} ${idOf(district)}` : undefined, () =>
    isBranch
      ? desk.branches({ idDistrict: district?.code })
      : desk.wards({ districtId: district?.id, provinceId: provide?.id }),
  );

  // The address is trimmed here and not while typing, which would swallow the space between two
  // words. The target is written out because a fresh form may lack it. The dispatch comes before
  // pop, so the screen underneath finds the new place when it is shown again.
  const confirm = () => {
    dispatch(desk.choose({ ...chosen, address: address.trim(), target }));
    pop();
  };
  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type at each render, and React would mount its fields afresh. The pick argument decides
  // which earlier choices survive.
  const field = (
    [title, prompt]: readonly [TextKey, TextKey],
    from: Load<readonly Place[]>,
    now: Place | null | undefined,
    pick: (place: Place) => DeliveryAddress,
  ) => (
    <>
      <PickField
        title={t(title)}
        prompt={t(prompt)}
        data={from.data}
        chosen={now && nameOf(now)}
        labelOf={nameOf}
        searchBy={nameOf}
        isChosen={(place) => !!now && nameOf(place) === nameOf(now)}
        onPick={(place) => setChosen(pick(place))}
      />
      <LookupNote from={from} />
    </>
  );
  // A new province keeps nothing but the target, and a new district keeps the target and province,
  // so a ward, branch or address from elsewhere cannot linger. Say a ward is chosen and the
  // district is then changed: the ward and its address vanish with it. Switching tabs clears
  // everything except the new target. The last choice, a branch or ward, leaves the rest as it
  // was.
  return (
    <FormPage
      title={t('account.update_reissue_card.branch_title')}
      subTitle={t(isPosted ? 'account.update_reissue_card.branch_sub_title' : 'card_credit.choose_address')}
      busy={false}
      disabled={!isReachable({ ...chosen, target })}
      onContinue={confirm}
    >
      {isPosted && (
        <KindTabs
          tabs={[
            ['branch', t('opencard.branch_title'), Images.target_branch],
            ['address', t('opencard.customer_address'), Images.target_home],
          ]}
          repeats
          value={target}
          onChange={(next: Target) => setChosen({ target: next })}
        />
      )}
      <Text style={styles.note}>
        {t(isBranch ? 'card_credit.choose_address_note' : 'account.update_reissue_card.title_location_receive')}
      </Text>
      {field(['opencard.provide', 'opencard.provide_holder'], provinces, provide, (place) => ({
        target,
        provide: place,
      }))}
      {!!provide &&
        field(['opencard.district', 'opencard.district_holder'], districts, district, (place) => ({
          target,
          provide,
          district: place,
        }))}
      {!!district &&
        isBranch &&
        field(['opencard.branch_open_online', 'opencard.branch_holder'], last, branch, (place) => ({
          ...chosen,
          branch: place,
        }))}
      {!!district &&
        !isBranch &&
        field(['opencard.ward', 'opencard.choose_ward'], last, ward, (place) => ({
          ...chosen,
          ward: place,
        }))}
      {!!ward && (
        <FieldInput
          title={t('opencard.address')}
          value={address}
          onChange={(typed) => setChosen({ ...chosen, address: typed })}
          placeholder={t('opencard.address_placeholder')}
          maxLength={50}
        />
      )}
    </FormPage>
  );
}

/** The lists of the post and those of the branches name their places each in their own way. */
const idOf = ({ id, code }: Place) => id ?? code;
/**
 * Places are also compared by this name, so two entries of one list with the same name would both
 * show as chosen. With neither name the label is empty.
 */
const nameOf = ({ branchName, name }: Place) => branchName ?? name ?? '';

const styles = StyleSheet.create({
  note: { marginTop: scaled(16), marginHorizontal: scaled(16), lineHeight: 21, color: Colors.quiet },
});
