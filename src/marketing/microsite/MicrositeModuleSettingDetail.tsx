import { useState } from 'react';
import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { openSheet } from '../../kit/pickers/openSheet';
import { useLoad } from '../../kit/loading/useLoad';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import { myShop } from '../../services/login/session';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryTemplate, queryWorkers, saveModules } from './api';
import { ChosenWorkers } from './ChosenWorkers';
import { ExampleSheet, type Example } from './ExampleSheet';
import { ModuleRow } from './ModuleRow';
import {
  BY_HAND,
  draftOf,
  missingIn,
  type ModuleDraft,
  settingOf,
  siteModules,
  type SiteWorker,
  workerOf,
  type SiteModule,
} from './modules';
import type { ShopTemplate } from './records';
import { SiteNotice } from './SiteNotice';

/**
 * Workers of the stored template are known by their ids alone until they are asked for. Who is
 * not found among others exists no more; if none is, all stay chosen.
 */
function useNaming(ids: ShopTemplate['showAuntIdList']) {
  const { value: found } = useLoad(queryWorkers, !!ids?.length && [ids], { quiet: true });
  return (workers: SiteWorker[]) =>
    workers.flatMap((worker) => {
      if (!found?.length || worker.name !== undefined) return worker;
      const row = found.find(({ id }) => isSame(id, worker.auntId));
      return row ? workerOf(row) : [];
    });
}

/** Second step of the site's settings: what the parts of its page show. */
export function MicrositeModuleSettingDetail({
  navigation,
  route,
}: ScreenProps<'MicrositeModuleSettingDetail'>) {
  const [modules] = useState(() => siteModules(getAuntCallName()));
  const { onSaved } = route.params;
  const stored = useLoad(queryTemplate, [myShop().id], { quiet: true });
  const data = stored.value ?? route.params.data;
  const nameRecommended = useNaming(data.showAuntIdList);
  const nameAll = useNaming(data.auntModuleIdList);
  const named = (draft: ModuleDraft): ModuleDraft => ({
    ...draft,
    showAuntIdList: nameRecommended(draft.showAuntIdList),
    auntModuleIdList: nameAll(draft.auntModuleIdList),
  });
  const { values, enter, submit } = useForm(navigation, {
    start: draftOf(data),
    record: stored,
    refusal: (draft) => missingIn(modules, named(draft)),
    send: (draft) => saveModules(settingOf(named(draft))),
    done: '保存成功',
    tell: (draft) => onSaved?.(settingOf(named(draft))),
    next: () => pageTool.navigate(navigation, 'MicrositeSettingShopDetail'),
  });
  const workers = named(values);
  const [example, setExample] = useState<Example>();

  const chooseWorkers = ({ field, most }: NonNullable<SiteModule['workers']>) =>
    pageTool.navigate(navigation, 'ChooseAunt', {
      multiple: true,
      contain: false,
      checkOnlyField: 'auntId',
      needState: false,
      passIdcard: true,
      showAddNewBtn: 1,
      noSelectHint: '请选择要推荐的阿姨',
      selectedMaxCount: most,
      selectedAuntDataList: workers[field],
      callBack: (chosen) => enter({ [field]: chosen }),
    });
  const chosenOf = ({ rule, options }: SiteModule) =>
    options.find(({ value }) => value === values[rule]);
  const chooseOption = (module: SiteModule) =>
    openSheet(module.options, values[module.rule], (value) => {
      enter({ [module.rule]: value });
      if (module.workers && value === BY_HAND) chooseWorkers(module.workers);
    });

  return (
    <>
      <FormPage
        footer={
          <PublicPageBtn needWhiteBg btnConfig={[{ text: '保存，并进入下一步', click: submit }]} />
        }
      >
        <SiteNotice />
        <FormRows>
          {modules.map((module) => (
            <View key={module.rule}>
              <ModuleRow
                title={module.title}
                value={chosenOf(module)?.text}
                onPress={() => chooseOption(module)}
                onExample={() =>
                  setExample({
                    picture: module.picture,
                    explanation: chosenOf(module)?.explanation,
                  })
                }
              />
              {module.rule === 'showAuntRule' && values.showAuntRule === BY_HAND && (
                <ChosenWorkers
                  workers={workers.showAuntIdList}
                  onRemove={(removed) =>
                    enter((last) => ({
                      showAuntIdList: last.showAuntIdList.filter(
                        ({ auntId }) => !isSame(auntId, removed),
                      ),
                    }))
                  }
                />
              )}
            </View>
          ))}
        </FormRows>
      </FormPage>
      {example && <ExampleSheet example={example} onClose={() => setExample(undefined)} />}
    </>
  );
}
