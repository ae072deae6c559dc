import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoosingBar } from '../../kit/bars/ChoosingBar';
import { Button } from '../../kit/buttons/Button';
import { useLatest } from '../../kit/useLatest';
import { PagedRows } from '../../kit/list/PagedRows';
import { NoDataView } from '../../kit/list/NoDataView';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryOfferedResumes } from '../api';
import { heDanPictures } from '../pictures';
import type { OfferedResume } from '../records';
import { FootBar, MarkButton } from './OrderBar';
import { OfferedResumeRow } from './OfferedResumeRow';

/** Which of the company's own workers are recommended for another company's order. */
export function SelectResume({ navigation, route }: ScreenProps<'SelectResume'>) {
  const { orderId, callBack } = route.params;
  const [nameLike, setNameLike] = useState('');
  const [chosen, setChosen] = useState<OfferedResume[]>([]);
  const pages = usePages({ pageSize: 10, nameLike, orderId }, queryOfferedResumes, {
    onlyAfterChange: true,
  });

  const flip = useLatest((resume: OfferedResume) => {
    const others = chosen.filter(({ id }) => id !== resume.id);
    setChosen(others.length < chosen.length ? others : [...chosen, resume]);
  });
  const open = useLatest(({ id }: OfferedResume) =>
    pageTool.navigate(navigation, 'AuntDetail', { id }),
  );
  const confirm = () => {
    if (!chosen.length) {
      MessageTips.showTips('请选择要推荐的阿姨');
      return;
    }
    const resumes = chosen.map((resume) => ({
      ...resume,
      resumeUserName: resume.name,
      resumeUserId: resume.id,
    }));
    leaveWith(navigation, () => {
      callBack?.(resumes);
      umeng.onEventWithMap('recommendedAuntSecondClick', {});
    });
  };

  return (
    <View style={viewStyle.style.page}>
      <Text style={styles.notice}>向对方推荐的家政员简历上，联系方式是您的手机号</Text>
      <ChoosingBar
        chosen={chosen}
        tileOf={({ id, name }) => ({ id, name })}
        onTakeOut={flip}
        placeholder="搜索家政员"
        value={nameLike}
        searchCallback={setNameLike}
      />
      <PagedRows
        pages={pages}
        gap={10}
        gapColor={viewStyle.grey.page}
        renderItem={(resume) => (
          <OfferedResumeRow
            resume={resume}
            isChosen={chosen.some(({ id }) => id === resume.id)}
            onPress={flip}
            onOpen={open}
          />
        )}
        empty={
          <NoDataView content="暂无家政员，快去添加吧～" hintImageUri={heDanPictures.noWorkers} />
        }
      />
      <FootBar>
        <MarkButton
          title="添加简历"
          glyph={glyphs.plus}
          onPress={() => pageTool.navigate(navigation, 'AuntEdit', { source: '合单' })}
        />
        <Button
          size="foot"
          title={`确定推荐(${chosen.length})位阿姨`}
          style={styles.confirm}
          onPress={confirm}
        />
      </FootBar>
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  notice: {
    ...text.note,
    paddingVertical: space.gap,
    paddingHorizontal: space.edge,
    color: font.color.hint,
    backgroundColor: background.hint,
  },
  confirm: { flex: 1 },
});
