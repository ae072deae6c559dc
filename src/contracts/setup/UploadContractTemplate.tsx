/*
 * Gathers a name, the service types and a Word document, and sends them as a new contract template
 * or as a change to an existing one. For a change, the form starts from the template passed by the
 * opener, while a stored copy is looked up in the background. A chosen document goes through
 * `choose`, which checks the app version, and `pickDocument`, which checks the file, before its
 * address enters the form. On submit, `refusal` looks for gaps and `send` picks the request.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChipsRow, TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { useTaking } from '../../kit/form/useTaking';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { useTimeOnScreen } from '../../kit/time/useTimeOnScreen';
import { FileType } from '../../services/enums';
import { Failure } from '../../services/failure';
import { hostVersions } from '../../services/nativeAPI/hostVersions';
import { MessageTips } from '../../services/feedback/MessageTips';
import { file } from '../../services/nativeAPI/file';
import { type ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { isSame } from '../../services/values/isSame';
import { reasonOr } from '../../services/request/reasonOr';
import { isWebAddress } from '../../services/request/envelope';
import type { Id } from '../../services/request/sent';
import { told } from '../../services/feedback/tellFailure';
import { CONTRACT_MOUDLE_TYPE_USE } from './records';
import { createTemplate, queryCompanyTemplates, queryServiceItems, updateTemplate } from './api';

/**
 * Offered as the first chip. Nothing here turns -1 into the ids of the other services: the form
 * stores and sends what the chips report.
 */
const ALL_SERVICES = { text: '全部', value: -1 as Id };

/** A name whose escapes are not whole is shown as it is. */
function readable(name: string): string {
  // decodeURIComponent throws on a broken escape. '%E5%90%88.docx' becomes '合.docx', while
  // '100%.docx' would throw and is returned unchanged.
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/**
 * Throwing ends `pickDocument`, so a refused file never reaches the form. The return type `never`
 * tells TypeScript that nothing runs after a call.
 */
function refuse(why: string): never {
  throw told(new Failure(why));
}

/** Has the user choose a document. A save that waits for it goes out with no other in its place. */
async function pickDocument(onChosen: () => void) {
  const { fileName, filePath } = await file
    .selectSystemFile(FileType.DOC, true, onChosen)
    .catch((failure) => {
      throw told(failure);
    });
  // Looks only at the end of the name and ignores case: 'a.DOC' and 'b.docx' pass, 'c.docx.pdf'
  // does not.
  if (!/\.docx?$/i.test(fileName)) refuse('请选择Word文档格式文件');
  // The form sends an address and not the file itself, so the picker must have returned a web
  // address. A path on the phone is treated as a failed upload.
  if (!isWebAddress(filePath)) refuse('上传文件失败，请稍后重试！');
  return { wordUrl: filePath, fileName: readable(fileName) };
}

/** Hands in a document from which contracts are to be made, or changes one. */
export function UploadContractTemplate({
  navigation,
  route,
}: ScreenProps<'UploadContractTemplate'>) {
  const { type, item, organizationType, callback } = route.params;
  // An item counts only together with the type 'edit'; otherwise the form starts empty.
  const opened = type === 'edit' ? item : undefined;
  // The template is found by loading one page of up to 200 and searching it by id. One that is not
  // on that page gives null. For a new template there is no id, so no arguments are passed on to
  // load with.
  const stored = useLoad(
    async (id: Id) => {
      const templates = await queryCompanyTemplates({
        ...{ pageNum: 0, pageSize: 200 },
        type: CONTRACT_MOUDLE_TYPE_USE,
        organizationType,
      });
      return templates?.dataList?.find(({ lqTemplateId }) => isSame(lqTemplateId, id)) ?? null;
    },
    opened?.lqTemplateId && [opened.lqTemplateId],
    { quiet: true },
  );
  // The stored copy wins once it is there. Until then, or when it was not found, the template from
  // the opener fills the form.
  const edited = stored.value ?? opened;
  const offer = useLoad(queryServiceItems);
  // Stays without a value until the services have arrived, and the reload button below depends on
  // that: it shows only if they are missing and the load has failed.
  const services = offer.value && [
    ALL_SERVICES,
    ...offer.value.map(({ id, name }) => ({ text: name ?? '', value: id })),
  ];
  useTimeOnScreen('UploadContractTemplate');
  // `start` is worked out from `edited`, so it changes when the stored copy arrives; that load is
  // also passed on as `record`. The file name is only a status text here, because the template is
  // not asked for one. `hold` goes on to `useTaking` below.
  const { values, enter, submit, hold } = useForm(navigation, {
    start: {
      contractName: String(edited?.contractName ?? ''),
      itemIdList: edited?.itemIdList ?? [],
      wordUrl: edited?.wordUrl ?? '',
      fileName: edited?.wordUrl ? '文件已上传' : '文件未上传',
    },
    record: stored,
    labels: { contractName: '合同名称', wordUrl: () => '合同文件换了' },
    // Returns the first problem in the order name, types, file, and undefined when nothing is
    // missing. A name of spaces alone counts as empty.
    refusal({ contractName, itemIdList, wordUrl }) {
      if (!contractName.trim()) return '合同名称不能为空！';
      if (!itemIdList.length) return '请选择一个签约类型！';
      return wordUrl ? undefined : '请上传合同文件！';
    },
    // The id decides, not the route's `type`: with an id the template is updated, and without one
    // a new template is created.
    send({ contractName, itemIdList, wordUrl }) {
      const template = { contractName, itemIdList, wordUrl, organizationType };
      return edited?.lqTemplateId
        ? updateTemplate({ ...template, lqTemplateId: edited.lqTemplateId })
        : createTemplate(template);
    },
    loading: '保存中...',
    done: '操作成功！',
    failed: reasonOr('操作失败，请稍后重试！'),
    tell: () => callback?.('refresh', ''),
    pause: 0,
  });
  const { itemIdList } = values;

  // `picked` holds `wordUrl` and `fileName` together, so the name on screen changes along with the
  // address that will be sent.
  const pick = useTaking(pickDocument, (picked) => enter(picked), { hold, replaces: true });
  // The version is checked before the picker opens, because `selectSystemFile` needs a host app
  // that has it. Whatever makes the check fail, the user is asked to update and the form stays as
  // it was.
  async function choose() {
    try {
      await appTool.checkVersion(hostVersions.selectSystemFile);
    } catch {
      MessageTips.showTips('请联系客服升级APP版本到最新版本');
      return;
    }
    pick();
  }

  return (
    <FormPage
      footer={
        <View style={styles.foot}>
          <Text style={styles.wait}>电子合同模版内容审核及制作预计需要3-5个工作日</Text>
          <PublicPageBtn needWhiteBg btnConfig={[{ text: '提交审核', click: submit }]} />
        </View>
      }
    >
      <FormRows>
        <View style={styles.head}>
          <Text style={text.row}>上传合同文件</Text>
          <Text style={styles.kinds}>支持doc、docx文件</Text>
        </View>
        <View style={styles.upload}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="选择文件"
            style={styles.box}
            onPress={() => void choose()}
          >
            {values.wordUrl ? (
              <Icon iconCode={glyphs.contract} style={[styles.glyph, styles.held]} />
            ) : (
              <>
                <Icon iconCode={glyphs.plus} style={styles.glyph} />
                <Text style={text.hint}>点击上传</Text>
              </>
            )}
          </TouchableOpacity>
          <Text numberOfLines={1} ellipsizeMode="middle" style={styles.fileName}>
            {values.fileName}
          </Text>
        </View>
      </FormRows>
      <FormRows>
        <View style={styles.head}>
          <Text style={text.row}>合同信息</Text>
        </View>
        <TextRow
          label="合同名称"
          grows
          placeholder="请输入合同名称"
          value={values.contractName}
          onChange={(contractName) => enter({ contractName })}
        />
        <ChipsRow
          isBelow
          isMultiple
          label="设定合同可用于签约的类型"
          options={services}
          value={itemIdList}
          onChange={(chosen) => enter({ itemIdList: chosen })}
        />
        {!services && offer.state === 'failed' && (
          <Button outlined title="重新加载" style={styles.retry} onPress={offer.load} />
        )}
      </FormRows>
    </FormPage>
  );
}

const { text, space, colours, font, background } = viewStyle;
/**
 * Width and height of the square that opens the picker.
 */
const BOX = 116;

/**
 * `held` comes after `glyph` in the style array, so once there is a document its larger size and
 * main colour win, while the margin of `glyph` stays.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: viewStyle.height.listRow,
    paddingHorizontal: space.edge,
  },
  kinds: { marginLeft: space.gap, fontSize: 14, color: font.color.c999 },
  upload: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 170,
    paddingHorizontal: space.edge,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BOX,
    height: BOX,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colours.uploadFrame,
    borderRadius: viewStyle.radius.chip,
    backgroundColor: colours.uploadGround,
  },
  glyph: { marginBottom: space.line, fontSize: 32, color: font.color.c999 },
  held: { fontSize: 48, color: font.color.main },
  fileName: { marginTop: space.gap, fontSize: 11, color: font.color.c999 },
  retry: { alignSelf: 'flex-start', margin: space.edge },
  foot: { paddingTop: space.gap, backgroundColor: background.white },
  wait: { fontSize: 12, textAlign: 'center', color: font.color.main },
});
