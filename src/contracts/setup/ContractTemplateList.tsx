/*
 * Shows the templates of one tab, either the company's or shop's own or those of the system, and
 * carries out what the cards ask for. Each tab has its own paged list, and `type` picks the one on
 * display. Presses on a card come back here and lead to a sheet, then to the form or a question
 * before deletion, or straight to the preview. A deleted template is taken out of the loaded rows
 * once the server has agreed, without loading the list again.
 */
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { usePages } from '../../kit/list/usePages';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { confirm } from '../../services/feedback/confirm';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import type { Navigation } from '../../services/navigation/navigation';
import { openSheet } from '../../kit/pickers/openSheet';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/sending/useSend';
import { deleteTemplate, queryCompanyTemplates } from './api';
import { ContractTemplateCard } from './ContractTemplateCard';
import {
  CONTRACT_MOUDLE_TYPE_SYSTEM,
  CONTRACT_MOUDLE_TYPE_USE,
  type CompanyTemplate,
} from './records';
import { ContractSetupOrganizationTypeEnum } from '../../shared/contract/records';

interface ContractTemplateListProps {
  /** The tab: `CONTRACT_MOUDLE_TYPE_USE` or `CONTRACT_MOUDLE_TYPE_SYSTEM`. */
  type: number;
  /** A `ContractSetupOrganizationTypeEnum`. */
  organizationType: number;
  /** 1 when the shop uses the company's templates, and so has none of its own to upload. */
  isGrant: number;
  navigation: Navigation;
  /** Scrolls away with the templates. */
  header: ReactElement;
  tabs: ReactElement;
  /** Asks again for what the header lacks. */
  onRefresh: () => void;
}

const { company, shop } = ContractSetupOrganizationTypeEnum;
const EDIT = '编辑合同模板（名称、类型）';

/**
 * Hooks must run at every render, so a list that is not wanted yet is held back through its
 * parameters, not by skipping the call.
 */
const useTemplates = (type: number, organizationType: number, isWanted: boolean) =>
  usePages(
    isWanted ? { pageSize: 200, type, organizationType } : undefined,
    queryCompanyTemplates,
    { failed: '获取合同模版列表失败！' },
  );

/** Documents from which electronic contracts are made, below the settings. */
export function ContractTemplateList({
  type,
  isGrant,
  navigation,
  header,
  tabs,
  onRefresh,
  ...settings
}: ContractTemplateListProps) {
  const isShop = isSame(settings.organizationType, shop);
  // Whatever is not a shop is treated as the company. The requests and the upload form get this
  // settled value instead of the raw prop.
  const organizationType = isShop ? shop : company;
  const isSystem = type === CONTRACT_MOUDLE_TYPE_SYSTEM;
  const [hasSeenSystem, setSeenSystem] = useState(isSystem);
  // Setting state while rendering makes React start this render again at once, and the check on
  // `hasSeenSystem` keeps that from looping. The flag never goes back to false, so the system list
  // keeps its parameters after the user leaves its tab.
  if (isSystem && !hasSeenSystem) setSeenSystem(true);
  // Each tab keeps its rows while the other one shows.
  const own = useTemplates(CONTRACT_MOUDLE_TYPE_USE, organizationType, true);
  const ofSystem = useTemplates(CONTRACT_MOUDLE_TYPE_SYSTEM, organizationType, hasSeenSystem);
  const pages = isSystem ? ofSystem : own;

  // Removal works on `own` and not on `pages`: system cards have no button for more, and the user
  // may switch tabs while the request runs. The row goes only in `next`, so a failed deletion
  // leaves it in place.
  const { send: remove } = useSend({
    send: ({ lqTemplateId }: CompanyTemplate) => deleteTemplate(lqTemplateId!),
    loading: '删除中...',
    stays: true,
    next: (_, { lqTemplateId }) => {
      own.remove(lqTemplateId!);
      MessageTips.showTipsSuccess('删除成功！');
    },
  });
  const askToRemove = (template: CompanyTemplate) =>
    confirm('删除模板后无法恢复，确定删除合同模板吗？', '确定删除', () => {
      // Counted once the user has confirmed, not when the question appears.
      umeng.onEventWithMap('contractTemplateDeleteClick', {});
      void remove(template);
    });

  // Without `edited` the spread adds nothing, and the form opens for a new template. With it,
  // `type` and `item` tell the form what to change.
  const openForm = (event: string, edited?: { type: 'edit'; item: CompanyTemplate }) => {
    umeng.onEventWithMap(event, {});
    pageTool.navigate(navigation, 'UploadContractTemplate', {
      ...edited,
      organizationType,
    });
  };
  // The sheet reports the text of the chosen row, so `EDIT` is both label and key. Every other
  // answer leads to deletion, so a third row would need a branch of its own here.
  const openMore = useLatest((item: CompanyTemplate) =>
    openSheet([EDIT, '删除合同模板'], undefined, (action) =>
      action === EDIT
        ? openForm('contractTemplateEditClick', { type: 'edit', item })
        : askToRemove(item),
    ),
  );
  const openPreview = useLatest(({ lqTemplateId }: CompanyTemplate) => {
    umeng.onEventWithMap('contractTemplatePreviewClick', {});
    pageTool.navigate(navigation, 'ElectronicContactTplPreview', {
      lqTemplateId: lqTemplateId!,
      isFromSettingContractMoudle: true,
    });
  });

  // A shop with `isGrant` 1 gets no upload button, while a company gets one whatever `isGrant`
  // says. On the system tab nobody gets one.
  const mayUpload = !isSystem && !(isShop && isGrant === 1);
  return (
    <PagedSectionList
      pages={pages}
      header={header}
      bar={
        <View style={styles.bar}>
          {tabs}
          {mayUpload && (
            <Button
              outlined
              title="上传合同模板"
              glyph={glyphs.addPicture}
              style={styles.upload}
              onPress={() => openForm('upContractTemplateClick')}
            />
          )}
        </View>
      }
      renderItem={(template) => (
        <ContractTemplateCard
          template={template}
          isSystem={isSystem}
          isShop={isShop}
          onMore={openMore}
          onPreview={openPreview}
        />
      )}
      onRefresh={() => {
        // Reloads only the list on display; the other tab keeps the rows it has.
        pages.refresh();
        onRefresh();
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: viewStyle.background.white },
  upload: { marginHorizontal: viewStyle.space.edge, marginVertical: viewStyle.space.gap },
});
