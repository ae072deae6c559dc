/*
 * Lets an owner edit and save an alliance, invite and remove members, and lets anyone else read it
 * and leave. The form starts from the loaded record and appears only once that is read; the member
 * list loads apart from it. One dialog serves both removing and leaving: a row or the leave button
 * sets the question, and confirming sends the matching request. A removal trims the shown list and
 * stays here, while leaving closes this screen and the one below.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { usePicture } from '../../kit/form/usePicture';
import { Icon } from '../../look/Icon';
import { WhyEmpty } from '../../kit/loading/Loaded';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { RowArrow } from '../../kit/RowArrow';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { MessageTips } from '../../services/feedback/MessageTips';
import { umeng } from '../../services/nativeAPI/umeng';
import { isSame } from '../../services/values/isSame';
import { whenShown, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { me } from '../../services/login/session';
import { graphemesOf } from '../../services/values/graphemes';
import { stillAs } from '../../services/request/stillAs';
import { useLatest } from '../../kit/useLatest';
import { useSend } from '../../kit/sending/useSend';
import {
  leaveUnion,
  MOST_MEMBERS,
  queryUnion,
  queryUnionMembers,
  removeMember,
  updateUnion,
} from '../api';
import { ConfirmDialog } from '../../kit/dialogs/ConfirmDialog';
import type { UnionMemberRecord, UnionRecord } from '../records';
import { ConventionBox } from './ConventionBox';
import { inviteToUnion } from './inviteToUnion';
import { MemberRow } from './MemberRow';

/**
 * Counted in graphemes, as a reader sees signs; the refusal below spells out the same 10 in its
 * text.
 */
const LONGEST_NAME = 10;

/** What the dialog asks about: a member to be removed, or the user's own leaving. */
type Question = UnionMemberRecord | 'leave';

/** An alliance's name, promise and members. Its founder changes them, the others may leave. */
export function AlliancesInfos({ navigation, route }: ScreenProps<'AlliancesInfos'>) {
  const { id, isOwn = false } = route.params;
  const union = useLoad(queryUnion, [id]);
  const members = useLoad(queryUnionMembers, [id], { onlyAfterChange: true });
  const { id: userId } = me();
  const [question, setQuestion] = useState<Question>();
  // Empty as long as the members are unread, so code that concludes something from a person's
  // absence must look at members.value too.
  const listed = members.value ?? [];
  // A member may be gone although the answer was lost.
  const isOpenQuestion = question === 'leave' || listed.some(({ id: own }) => own === question?.id);
  // The values begin with the whole record, so fields without an input here, such as companyName,
  // go back with the update. Before the record is read they hold the id alone, and no save button
  // is shown then.
  const { values, enter, submit, hold } = useForm(navigation, {
    start: union.value ?? ({ id } as UnionRecord),
    record: union,
    labels: { unionName: '联盟名称', convention: '联盟公约', headImgUrl: () => '头像换了' },
    // Returns the tip that stops the sending, or undefined to let it go. The length is judged only
    // for a changed name: a stored name of 12 signs passes while just the convention is edited,
    // but retyped to 11 it is refused.
    refusal: ({ unionName: name }) => {
      if (!name) return '请输入联盟名称~';
      const isTyped = name !== union.value?.unionName;
      return isTyped && graphemesOf(name).length > LONGEST_NAME
        ? '联盟名称不能超过10个字符哦~'
        : undefined;
    },
    send: updateUnion,
    done: '更新成功~',
  });
  const { unionName = '', headImgUrl, convention } = values;
  // Reads the members afresh before deleting and compares memberUserId, so that the row's id still
  // means the same person; if that check throws, removeMember is not reached. On failure the
  // question stays, and the same dialog can be confirmed again.
  const { send: remove } = useSend({
    send: async (member: UnionMemberRecord) => {
      const ask = async () =>
        (await queryUnionMembers(id)).find((each) => isSame(each.id, member.id));
      await stillAs(member, ask, ({ memberUserId }) => memberUserId, '该成员已不在联盟中');
      await removeMember(member.id);
    },
    stays: true,
    // Runs once the removal has gone through: closes the dialog and takes the row out of the shown
    // list, so the heading and the room for invitations follow at once.
    next: (_, member) => {
      setQuestion(undefined);
      members.setValue(listed.filter((each) => each.id !== member.id));
    },
  });
  // Shared by a leaving that succeeds and by the effect below. The 2 fits a stack where the
  // alliance's own screen opened this one; another way in would need another number.
  const openSquare = useLatest(() => {
    setQuestion(undefined);
    // The alliance's own screen lies below.
    navigation.dispatch(StackActions.pop(2));
  });
  const { send: leave } = useSend({ send: () => leaveUnion(id), next: openSquare });
  /** Leaving has failed, maybe because he is no member any more. */
  const [hasTried, setTried] = useState(false);
  // True only after a failed try, with a member list at hand that lacks the user. An unread list
  // proves nothing and leaves him here, as does a list that still has him, for then he can try
  // again.
  const isOut =
    hasTried && !!members.value && !listed.some(({ memberUserId }) => isSame(memberUserId, userId));
  // An effect, because the failed try and the list without the user may come in either order.
  useEffect(() => {
    if (isOut) whenShown(navigation, openSquare);
  }, [isOut, navigation, openSquare]);

  // Passes the form's values and not the stored record, so the invitation carries a name that is
  // typed but not yet saved; an empty name ends it with a tip.
  const invite = () => {
    if (!unionName) {
      MessageTips.showTips('联盟名称不能为空～');
      return;
    }
    inviteToUnion(id, values);
    umeng.onEventWithMap('inviteMembersClick', {});
  };
  const choosePicture = usePicture((address) => enter({ headImgUrl: address }), {
    shape: [300, 300],
    hold,
  });
  // A member without a memberUserId opens nothing.
  const openOrders = ({ memberUserId }: UnionMemberRecord) =>
    memberUserId && pageTool.navigate(navigation, 'HisContract', { memberUserId });

  return (
    <FormPage>
      {union.value ? (
        <FormRows>
          <Text style={styles.title}>联盟信息</Text>
          <TouchableOpacity
            accessibilityRole="button"
            disabled={!isOwn}
            style={styles.picture}
            onPress={choosePicture}
          >
            <Text style={text.label}>修改头像</Text>
            {!!headImgUrl && <Image source={{ uri: headImgUrl }} style={styles.avatar} />}
            <RowArrow />
          </TouchableOpacity>
          <TextRow
            required
            label="联盟名称"
            placeholder="请输入联盟名称"
            editable={isOwn}
            value={unionName}
            onChange={(name) => enter({ unionName: name })}
          />
          <ConventionBox
            placeholder="请描述联盟公约"
            editable={isOwn}
            value={convention ?? ''}
            refusal="不能输入更多了哦～"
            onChange={(text) => enter({ convention: text })}
          />
          {isOwn && (
            <View style={styles.save}>
              <SubmitButton title="保存资料" onPress={submit} />
            </View>
          )}
        </FormRows>
      ) : (
        <View style={styles.members}>
          <WhyEmpty from={union} />
        </View>
      )}
      <View style={styles.members}>
        <View style={viewStyle.style.flexSpaceBetween}>
          <Text style={text.title}>联盟成员({members.value?.length ?? '--'})人</Text>
          {isOwn && !!union.value && !!members.value && listed.length < MOST_MEMBERS && (
            <TouchableOpacity accessibilityRole="button" style={styles.invite} onPress={invite}>
              <Icon iconCode={glyphs.plus} style={styles.inviteText} />
              <Text style={styles.inviteText}>邀请成员</Text>
            </TouchableOpacity>
          )}
        </View>
        {!members.value && <WhyEmpty from={members} />}
        {listed.map((member) => (
          <MemberRow
            key={member.id}
            member={member}
            isOwner={isOwn}
            userId={userId}
            onRemove={() => setQuestion(member)}
            onOpen={() => openOrders(member)}
          />
        ))}
      </View>
      {!isOwn && (
        <Button
          outlined
          size="form"
          title="退出联盟"
          color={font.color.c666}
          style={styles.leave}
          onPress={() => setQuestion('leave')}
        />
      )}
      <ConfirmDialog
        visible={isOpenQuestion}
        msg={
          question === 'leave'
            ? '退出联盟后，将无法查看联盟内容的合单信息，是否退出？'
            : '是否从联盟中移除该成员？'
        }
        onCancel={() => setQuestion(undefined)}
        onSubmit={() => {
          // The promise tells whether the leaving went through. Success is handled by next; only a
          // failure turns on the watch for a user who is already out.
          if (question === 'leave') void leave().then((isDone) => setTried(!isDone));
          else if (question) void remove(question);
        }}
      />
    </FormPage>
  );
}

const { text, space, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  title: { ...text.page, padding: space.edge, fontWeight: '500' },
  picture: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.gap,
    height: height.formRow,
    paddingHorizontal: space.edge,
  },
  avatar: { width: 32, height: 32, marginLeft: 'auto', borderRadius: 16 },
  save: { padding: space.edge },
  members: {
    marginTop: space.block,
    padding: space.edge,
    rowGap: space.gap,
    backgroundColor: background.white,
  },
  invite: { flexDirection: 'row', alignItems: 'center', columnGap: space.line, minHeight: 32 },
  inviteText: { fontSize: 14, color: font.color.main },
  leave: { marginTop: 40, marginHorizontal: space.edge },
});
