/*
 * Samples of buttons, switches, steppers and the two dialogs that a button opens. Components that
 * leave their value to their owner are wrapped in Held, which keeps one value and hands it to a
 * render function along with its setter; those without it stay as first given or look after
 * themselves. Short pieces are laid out by row, taller ones in a column. Nothing is stored
 * outside, so leaving the area resets the samples.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddSubtractChooseBtn } from '../../../published/AddSubtractChooseBtn';
import { InlineAddSubtractChooseBtn } from '../../../kit/buttons/InlineAddSubtractChooseBtn';
import { InlineSwitchBtn } from '../../../kit/buttons/InlineSwitchBtn';
import { PrizeTipModal } from '../../../kit/dialogs/PrizeTipModal';
import { PublicButton } from '../../../kit/buttons/PublicButton';
import { PublicChooseBtn } from '../../../kit/buttons/PublicChooseBtn';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { ShareModal } from '../../../published/ShareModal';
import { SingleChooseBtn } from '../../../kit/buttons/SingleChooseBtn';
import { SwitchBtn } from '../../../kit/buttons/SwitchBtn';
import { Icon } from '../../../look/Icon';
import { Text } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import type { Sample } from './sample';

/** Gives a sample the value that a screen would keep for the component. */
function Held<T>({
  first,
  children,
}: {
  /**
   * Read at mount only. It should not be a function, since useState would call it and keep the
   * result.
   */
  first: T;
  /**
   * The setter replaces the whole value and merges nothing, so a caller that holds an object must
   * spread the old one.
   */
  children: (value: T, change: (value: T) => void) => ReactNode;
}) {
  const [value, change] = useState(first);
  return children(value, change);
}

/**
 * The parts reach React as an array, not as separate children, so each needs a key that is unique
 * within its row.
 */
const row = (...parts: ReactNode[]) => <View style={styles.row}>{parts}</View>;

export const buttonsSamples: Sample[] = [
  {
    title: 'PublicPageBtn [通用页面按钮]',
    desc: '一个、两个、红色删除、三个长文字',
    // None of these buttons has a click handler; they are here for layout and colour. The last set
    // uses titles of unequal length to show how three share the width.
    render: () => (
      <View style={styles.column}>
        <PublicPageBtn needWhiteBg btnConfig={[{ text: '保存' }]} />
        <PublicPageBtn needWhiteBg btnConfig={[{ text: '取消' }, { text: '确定' }]} />
        <PublicPageBtn
          btnConfig={[{ text: '删除档期', color: viewStyle.font.color.red }, { text: '确认档期' }]}
        />
        <PublicPageBtn
          needWhiteBg
          btnConfig={[{ text: '暂不提交' }, { text: '保存并预览' }, { text: '提交平台审核合同' }]}
        />
      </View>
    ),
  },
  {
    title: 'SwitchBtn [选择切换按钮]',
    desc: '不变、开、关、副标题、长标题',
    // The two switches in the middle have a Held each, so turning one leaves the other alone. The
    // first and last pass no handler and a constant status, which shows a switch whose owner does
    // not answer.
    render: () => (
      <View style={styles.column}>
        <SwitchBtn title="标题" switchStatus />
        <Held first={true}>
          {(on, change) => <SwitchBtn title="接收消息通知" switchStatus={on} switch={change} />}
        </Held>
        <Held first={false}>
          {(on, change) => (
            <SwitchBtn
              title="使用账户余额"
              viceTitle="账户余额：1280.50元"
              switchStatus={on}
              switch={change}
            />
          )}
        </Held>
        <SwitchBtn
          numberOfLines={2}
          title="在微网站、小程序和分享出去的简历里展示家政员的联系电话和身份信息"
          customViceTitle={<Text style={styles.hint}>点了也不会变：页面不接收新状态</Text>}
          switchStatus
        />
      </View>
    ),
  },
  {
    title: 'InlineSwitchBtn [行内切换按钮]',
    desc: '不变、两个说明、一个说明、无说明',
    // The last three share one value, and the fourth shows its opposite. With the value true it is
    // off; turning it on reports true, which is stored as false, so the fourth goes on while the
    // second and third go off. The first is bound to nothing.
    render: () => (
      <Held first={true}>
        {(on, change) =>
          row(
            <InlineSwitchBtn key={0} desc={['开启', '不开启']} switchStatus />,
            <InlineSwitchBtn key={1} desc={['开启', '不开启']} switchStatus={on} switch={change} />,
            <InlineSwitchBtn key={2} desc={['短信提醒']} switchStatus={on} switch={change} />,
            <InlineSwitchBtn key={3} switchStatus={!on} switch={(next) => change(!next)} />,
          )
        }
      </Held>
    ),
  },
  {
    title: 'AddSubtractChooseBtn [-+选择按钮]',
    desc: '从最小值开始、必填、输入、长标题',
    // No Held here: the steppers get starting values and limits but no handler, so any counting is
    // their own. The last has a four-digit value and a long title, to show how both fit on one
    // line's width.
    render: () => (
      <View style={styles.column}>
        <AddSubtractChooseBtn title="-+选择按钮" require max={99} initFlag={1} unitText="元" />
        <AddSubtractChooseBtn title="服务次数" require unitText="次" value={3} />
        <AddSubtractChooseBtn title="数量（2 到 20，可输入）" needInput min={2} max={20} />
        <AddSubtractChooseBtn
          title="每月上门服务的总次数（含节假日加班）"
          value={9999}
          unitText="次"
        />
      </View>
    ),
  },
  {
    title: 'InlineAddSubtractChooseBtn [行内-+选择按钮]',
    desc: '最小值、中间、最大值、从最小值开始、输入',
    // The third starts on its upper limit, 99 of 99, and the second lies between limits, at 10
    // with a minimum of 2. The keys only tell the parts apart and have no link to the values.
    render: () =>
      row(
        <InlineAddSubtractChooseBtn key={1} value={1} />,
        <InlineAddSubtractChooseBtn key={2} value={10} min={2} unitText="元" />,
        <InlineAddSubtractChooseBtn key={3} value={99} max={99} />,
        <InlineAddSubtractChooseBtn key={4} max={99} min={6} initFlag={10} unitText="元" />,
        <InlineAddSubtractChooseBtn key={5} max={99} initFlag={1} unitText="元" needInput />,
      ),
  },
  {
    title: 'PublicButton [通用行级按钮]',
    desc: '描边、填充、图标',
    // The same button with nothing but a value, then with its box and text restyled, then with an
    // icon put before the text.
    render: () =>
      row(
        <PublicButton key={1} value="详情" />,
        <PublicButton
          key={2}
          value="立即续保"
          viewStyle={styles.filled}
          fontStyle={styles.white}
        />,
        <PublicButton
          key={3}
          value="添加标签"
          leftIconRender={<Icon iconCode={glyphs.smallPlus} style={styles.plus} />}
        />,
      ),
  },
  {
    title: 'PublicChooseBtn [通用样式选择按钮]',
    desc: '选中、加粗、自定颜色、未选、长文字',
    // The held title makes the first four exclusive: choosing another changes the one comparison
    // that is true, and pressing the chosen one again leaves it chosen. The fifth is outside this
    // choice, always checked and without a handler, to show its own colours. Its key must differ
    // from the four titles, as they are spread into the same row.
    render: () => (
      <Held first="月嫂">
        {(chosen, choose) =>
          row(
            ...['月嫂', '育儿嫂', '住家保姆', '全天白班不住家做饭'].map((title) => (
              <PublicChooseBtn
                key={title}
                title={title}
                checked={chosen === title}
                checkedFontWeight
                style={styles.chip}
                click={() => choose(title)}
              />
            )),
            <PublicChooseBtn
              key="orange"
              title="急单"
              checked
              checkedStyle={{
                borderColor: viewStyle.border.color.orange,
                backgroundColor: viewStyle.background.white,
                fontColor: viewStyle.font.color.orange,
              }}
              style={styles.chip}
            />,
          )
        }
      </Held>
    ),
  },
  {
    title: 'SingleChooseBtn [单选按钮]',
    desc: '选中、不可用、未选',
    // Only the first button is tied to the held value and can be toggled. The second is fixed as
    // checked and disabled, and the third, with no handler, shows a title long enough to need
    // several lines.
    render: () => (
      <Held first={true}>
        {(checked, check) => (
          <View style={[styles.column, styles.padded]}>
            <SingleChooseBtn title="同意服务条款" checked={checked} click={() => check(!checked)} />
            <SingleChooseBtn title="我已线下参加培训" checked enable={false} />
            <SingleChooseBtn
              title="基础版，您还可以免费查询3次，用完以后单次查询扣除10积分，签到或分享热文即可获得"
              fontSize={14}
            />
          </View>
        )}
      </Held>
    ),
  },
  {
    title: 'PrizeTipModal',
    // The dialog stays in the tree and is shown by its visible property. The button sets the held
    // value to true and the dialog's confirmation sets it back, after which it can be opened
    // again.
    render: () => (
      <Held first={false}>
        {(visible, show) =>
          row(
            <PublicButton key={1} value="签到奖励" onPress={() => show(true)} />,
            <PrizeTipModal
              key={2}
              visible={visible}
              text1="签到成功！获得积分"
              text2="10分"
              hanleOk={() => show(false)}
            />,
          )
        }
      </Held>
    ),
  },
  {
    title: 'ShareModal',
    // Visibility and tick are held in one object, so each handler spreads the state and alters one
    // field; without the spread the other would be lost. The tick outlives closing: open, untick
    // and select gives visible false and check false, and the next opening shows it unticked.
    // Selecting a target does no more than close the panel, just as cancelling does.
    render: () => (
      <Held first={{ visible: false, check: true }}>
        {(state, change) =>
          row(
            <PublicButton
              key={1}
              value="分享面板"
              onPress={() => change({ ...state, visible: true })}
            />,
            <ShareModal
              key={2}
              visible={state.visible}
              titleText="分享到"
              checkBox={{ check: state.check, content: '同时展示家政员的联系电话' }}
              onChecked={() => change({ ...state, check: !state.check })}
              onSelect={() => change({ ...state, visible: false })}
              onCancle={() => change({ ...state, visible: false })}
            />,
          )
        }
      </Held>
    ),
  },
];

const { main, white, c999 } = viewStyle.font.color;

/**
 * The chip entry has a fixed size of 96 by 36, so the choice buttons line up whatever their
 * titles, and the longest title has to cope with that width.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 12,
    backgroundColor: white,
  },
  padded: { padding: 16, backgroundColor: white },
  hint: { marginTop: 4, fontSize: 12, color: c999 },
  filled: { backgroundColor: main },
  white: { color: white },
  plus: { marginRight: 4, fontSize: 12, color: main },
  chip: { width: 96, height: 36 },
});
