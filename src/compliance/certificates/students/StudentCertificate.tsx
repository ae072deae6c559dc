import { useState } from 'react';
import { View } from 'react-native';
import { SearchBar } from '../../../kit/bars/SearchBar';
import { whiteSearchBar } from '../../../kit/bars/whiteSearchBar';
import { useLatest } from '../../../kit/useLatest';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useHeaderButton } from '../../../kit/bars/useHeaderButton';
import { confirm, inform } from '../../../services/feedback/confirm';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { type ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { Id } from '../../../services/request/sent';
import { stillAs } from '../../../services/request/stillAs';
import { isEmpty } from '../../../services/values/checks';
import { ORDER_STATE_WAIT_PAY } from '../orderStates';
import { useExamOrder } from '../useExamOrder';
import { CourseStudentCard } from './CourseStudentCard';
import type { CourseStudentRel } from '../../../shared/student/records';
import { queryClassStudentInfo } from '../../../shared/student/api';

const infoButton = { glyph: glyphs.alarm, label: '说明' };
const ENOUGH = 60;

/** Students of recorded courses whose certificate can be applied for. */
export function StudentCertificate({ navigation, route }: ScreenProps<'StudentCertificate'>) {
  const { loadSubmitState, courseId } = route.params;
  const [phone, setPhone] = useState('');
  const query = {
    buyFlag: 1 as const,
    certificateFlag: 0 as const,
    courseType: 1,
    pageSize: 10,
    loadSubmitState,
    courseId,
    phone: phone || undefined,
  };
  const pages = usePages(query, queryClassStudentInfo, { quiet: true });

  useHeaderButton(navigation, infoButton, viewStyle.font.color.c333, () =>
    inform(
      '未报证录播课订单是已购买录播课但还未上报证书的学员订单，目前线上售卖的部分录播课包含证书，当学员学习进度超过60%时，可以在此处上报证书。',
    ),
  );

  const open = (id: Id) => pageTool.navigate(navigation, 'ExamineDetail', { id });
  const order = useExamOrder(navigation, open, {
    async check(id) {
      const row = pages.rows.find((each) => isSame(each.id, id));
      // Once ordered, it may be missing among those that are still to be reported.
      const own = {
        ...query,
        ...{ pageNum: 0, loadSubmitState: undefined, phone: row?.studentPhone ?? query.phone },
      };
      const ask = async () =>
        (await queryClassStudentInfo(own))?.dataList?.find((each) => isSame(each.id, id)) ?? row;
      await stillAs(row, ask, ({ orderVO }) => orderVO?.id, '该学员刚刚已报证，请核对');
    },
    // Until the row is read again, a further tap must not order once more.
    note: (id, row) => pages.change(row, { orderVO: { id, certOrderSate: ORDER_STATE_WAIT_PAY } }),
  });
  const submit = (row: CourseStudentRel) => {
    const { aunt, productId } = row;
    if (!aunt) return;
    if (!productId) return MessageTips.showTips('该课程暂无可报的证书');
    const student = {
      auntId: aunt.id,
      // Without one the order asks for it.
      paperworkImgUrl: aunt.auntHeadPhoto ?? '',
      idCard: aunt.identity?.idcard ?? '',
      name: aunt.identity?.name ?? '',
      phone: aunt.phone ?? '',
    };
    void order(productId, [student], row.id);
  };
  const makeResume = (row: CourseStudentRel) =>
    pageTool.navigate(navigation, 'AuntEdit', {
      name: row.studentName ?? '',
      phone: row.studentPhone ?? '',
      type: 'add',
      goPrePage: true,
      // Called without a record when the wizard is left early.
      callBack(made) {
        if (!made?.id) return;
        const aunt = { ...made, id: made.id };
        pages.change(row.id, { aunt });
        submit({ ...row, aunt });
      },
    });

  const report = useLatest((row: CourseStudentRel) => {
    const { orderVO, learnProgress, aunt } = row;
    if (orderVO?.id) {
      open(orderVO.id);
    } else if (Number(learnProgress ?? ENOUGH) < ENOUGH) {
      inform('学习进度低于60%，暂不可报证');
    } else if (isEmpty(aunt?.id)) {
      confirm('未查询到阿姨简历，是否立即生成？', '确定', () => makeResume(row));
    } else {
      submit(row);
    }
  });

  return (
    <View style={viewStyle.style.page}>
      <SearchBar
        {...whiteSearchBar}
        value={phone}
        placeholder="请输入学员手机号码"
        searchCallback={setPhone}
        onRepeat={pages.refresh}
      />
      <PagedRows
        pages={pages}
        renderItem={(row) => <CourseStudentCard student={row} onReport={report} />}
      />
    </View>
  );
}
