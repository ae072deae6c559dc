import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { getAuntCallName } from '../../services/auntCallName';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { componentTool } from '../../kit/menus/componentTool';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/useSend';
import { queryWorkers, saveModules } from './api';
import { ChosenWorkers } from './ChosenWorkers';
import { ExampleSheet, type Example } from './ExampleSheet';
import { ModuleRow } from './ModuleRow';
import {
  BY_HAND,
  draftOf,
  missingIn,
  settingOf,
  siteModules,
  workerOf,
  type SiteModule,
} from './modules';
import { SiteNotice } from './SiteNotice';
import { useDraft } from './useDraft';

/** Second step of the site's settings: what the parts of its page show. */
export function MicrositeModuleSettingDetail({
  navigation,
  route,
}: ScreenProps<'MicrositeModuleSettingDetail'>) {
  const [modules] = useState(() => siteModules(getAuntCallName()));
  const [stored] = useState(() => draftOf(route.params.data));
  const { draft, change, settle } = useDraft(navigation, stored);
  const [example, setExample] = useState<Example>();

  useEffect(() => {
    for (const { rule, workers } of modules) {
      const ids = workers ? stored[workers.field].map(({ auntId }) => auntId) : [];
      if (!workers || !ids.length || stored[rule] !== BY_HAND) continue;
      const { field } = workers;
      queryWorkers(ids).then(
        (found) =>
          found.length &&
          settle((last) => ({
            // Those chosen meanwhile have a name already.
            [field]: last[field].flatMap((worker) => {
              const row = found.find(({ id }) => isSame(id, worker.auntId));
              return worker.name === undefined ? ((row && workerOf(row)) ?? []) : worker;
            }),
          })),
        // Their ids are held: nobody gets lost.
        () => {},
      );
    }
  }, [modules, stored, settle]);

  const { send } = useSend(
    () => saveModules(settingOf(draft)),
    { done: '保存成功' },
    () => {
      settle(draft);
      route.params.onSaved?.(settingOf(draft));
      pageTool.navigate(navigation, 'MicrositeSettingShopDetail');
    },
  );
  function save() {
    const missing = missingIn(modules, draft);
    if (missing) MessageTips.showTips(missing);
    else void send();
  }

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
      selectedAuntDataList: draft[field],
      callBack: (workers) => change({ [field]: workers }),
    });
  const chosenOf = ({ rule, options }: SiteModule) =>
    options.find(({ value }) => value === draft[rule]);
  const chooseOption = (module: SiteModule) =>
    componentTool.showSelectList({
      dataSource: module.options.map(({ text, value }) => ({ text, value })),
      value: chosenOf(module),
      onSelect({ value }) {
        change({ [module.rule]: value });
        if (module.workers && value === BY_HAND) chooseWorkers(module.workers);
      },
    });

  return (
    <>
      <FormPage
        footer={
          <PublicPageBtn needWhiteBg btnConfig={[{ text: '保存，并进入下一步', click: save }]} />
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
              {module.rule === 'showAuntRule' && draft.showAuntRule === BY_HAND && (
                <ChosenWorkers
                  workers={draft.showAuntIdList}
                  onRemove={(removed) =>
                    change((last) => ({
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
