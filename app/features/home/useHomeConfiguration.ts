import { useEffect, useState } from 'react';
import { dropOtherPictures, recallPictures } from '#/components/basics/RemoteSvgIcon';
import { MAPPING_LANGUAGE_CODE } from '#/core/application/state';
import { useAsk } from '#/core/ask';
import { forgetsAtSignOut, forgetsWithAnswers } from '#/core/signedOut';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { settingOperations } from '#/features/settings/state';
import { entriesOf, type HomeConfiguration, type HomeLists, homeListsOf } from './homeItems';

const textOf = (configuration: HomeConfiguration) =>
  Utils.convertStringJsonConfigHome({
    homeItems: configuration.homeItems,
    lang: MAPPING_LANGUAGE_CODE[getState().application.language ?? 'vi'],
  });

let last: HomeConfiguration | undefined;
forgetsAtSignOut(() => (last = undefined));
forgetsWithAnswers(() => {
  last = undefined;
  void storeService.setConfigHomeCache({});
});
const picturesOf = (configuration?: HomeConfiguration) =>
  entriesOf(configuration)
    .map(({ fileUrl }) => fileUrl)
    .filter((address) => typeof address === 'string');

/** What the last visit showed. Read before the home is drawn, it leaves nothing to wait for. */
export async function recallHome() {
  if (last) return last;
  const kept = await storeService.getConfigHomeCache<HomeConfiguration>();
  await recallPictures(picturesOf(kept)).catch(() => {});
  last ??= kept;
  return last;
}

/** The home's entries: those of the last visit at once, the bank's newest when they differ. */
export function useHomeConfiguration(): HomeLists | undefined {
  const [lists, setLists] = useState<HomeLists | undefined>(() => last && homeListsOf(last));
  const [ask] = useAsk();

  useEffect(() => {
    const applyHomeConfiguration = (configuration?: HomeConfiguration | null) => setLists(homeListsOf(configuration));
    async function refreshHomeConfigurationIfChanged(configuration: HomeConfiguration, cached?: HomeConfiguration) {
      if (cached && textOf(configuration) === textOf(cached)) return;
      applyHomeConfiguration(configuration);
      last = configuration;
      await storeService.setConfigHomeCache(configuration);
      await dropOtherPictures(picturesOf(configuration)).catch(() => {});
    }
    async function load() {
      const isShown = Boolean(last);
      const cached = await recallHome();
      if (cached && !isShown) applyHomeConfiguration(cached);
      const answer = await ask(settingOperations.getConfigHome(undefined, { hideError: true }), {
        tellsTimeout: true,
        anywhere: true,
      });
      if (answer.ok && answer.data) await refreshHomeConfigurationIfChanged(answer.data, cached);
      else if (!cached) applyHomeConfiguration();
    }
    void load();
  }, [ask]);
  return lists;
}
