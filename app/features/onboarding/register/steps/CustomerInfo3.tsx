/*
 * Lets the newcomer narrow the choice of a branch from province to district to office, each list
 * depending on the pick before it. Provinces are already in the store; districts and offices are
 * looked up by the code just picked. The three picks live in one local object and reach `gathered`
 * together when the button is pressed, after which the package step is shown again.
 */
import { useState } from 'react';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { LookupNote } from '#/components/messages/Loaded';
import { PickField } from '#/components/pickers/PickField';
import { useLookup } from '#/core/load';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { RegisterPage } from '../components/RegisterPage';
import { ekycOperations, type Named } from '../state/ekyc';
import type { ChoiceBranchForm, RegisterStepProps } from '../step';

const nameOf = ({ name }: Named) => name;

/** The branch that keeps the account, by province and district. */
export function CustomerInfo3({ gathered, onDone, page }: RegisterStepProps) {
  const { token, listProvince = [] } = getState().ekyc.dataOtpVerified ?? {};
  // One object for all three picks, so that a change higher up drops what hangs below it. Picking
  // another province stores `{ province }` alone: district and branch are gone, and a branch from
  // the old province cannot be submitted with the new one.
  const [{ province, district, branch }, choose] = useState<ChoiceBranchForm>(gathered.choiceBranchForm ?? {});
  // Keyed by the province's code, which is undefined until one is picked. The district field stays
  // disabled as long as there is no data.
  const districts = useLookup(province?.code, (cityCode) => ekycOperations.getDistrict({ token, cityCode }));
  // Dropping the district also takes away this key, so the offices follow a change of province as
  // well.
  const offices = useLookup(district?.code, (idDistrict) => ekycOperations.getSubBranch({ token, idDistrict }));
  // Brings the bank's records into the shape of `Branch`, with `subBranch` as the code by which
  // the chosen one is recognised. The address is kept to tell offices apart in the list.
  const branches = (offices.data ?? []).map(({ branchName: name, subBranch: code, address }) => ({
    name,
    code,
    address,
  }));

  const submit = () => {
    AppsflyerTracker.logBizEvent('ONBOARDING_REGISTER_BRANCH', {
      register_time: Date.now(),
      customer_info: { register_branch: branch?.name ?? '', mobile_no: gathered.numberPhone },
    });
    // 'package' is named because this step was entered from there; the plain order would lead from
    // 'branch' on to 'login'.
    onDone({ choiceBranchForm: { province, district, branch } }, 'package');
  };
  return (
    <RegisterPage page={page} busy={false} button={t('ekyc.continue')} onContinue={submit}>
      <PickField
        title={t('ekyc.select_combo.city')}
        chosen={province?.name}
        isChosen={({ code }) => code === province?.code}
        prompt={t('ekyc.select_combo.choose_city')}
        data={listProvince}
        labelOf={nameOf}
        searchBy={nameOf}
        missing={!province}
        onPick={(next) => choose({ province: next })}
      />
      <PickField
        title={t('ekyc.select_combo.district')}
        chosen={district?.name}
        isChosen={({ code }) => code === district?.code}
        prompt={t('ekyc.select_combo.choose_district')}
        data={districts.data}
        labelOf={nameOf}
        searchBy={nameOf}
        disabled={!districts.data}
        missing={!district}
        onPick={(next) => choose({ province, district: next })}
      />
      <LookupNote from={districts} />
      <PickField
        title={t('ekyc.select_combo.branch')}
        chosen={branch?.name}
        isChosen={({ code }) => code === branch?.code}
        prompt={t('ekyc.select_combo.choose_branch')}
        data={branches}
        labelOf={({ name, address }) => [name, address].filter(Boolean).join(', ')}
        searchBy={nameOf}
        disabled={!offices.data}
        missing={!branch}
        onPick={(next) => choose({ province, district, branch: next })}
      />
      <LookupNote from={offices} />
    </RegisterPage>
  );
}
