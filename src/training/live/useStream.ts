/*
 * Starts and stops the broadcast of a course's present lesson. Starting asks the backend first,
 * and its answer holds the address that the host's streaming page needs; stopping involves the
 * backend alone. After either one the owner is told to refresh the course.
 */
import { viewStyle } from '../../look/viewStyle';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { me } from '../../services/login/session';
import { callHost } from '../../services/host/hostCall';
import { MessageTips } from '../../services/feedback/MessageTips';
import { useSend } from '../../kit/sending/useSend';
import type { CourseRecord } from '../records';
import { startLive, stopLive, type Stream } from './api';
import { currentLesson } from './liveStates';

const broadcastOf = (course: CourseRecord) => {
  const lessonId = currentLesson(course)?.id;
  // A course without lessons sends no lessonId at all.
  return { courseId: course.id!, ...(lessonId && { lessonId }) };
};

/** The host's own page streams what the camera sees. */
async function openStreaming({ id, name }: CourseRecord, stream: Stream | null): Promise<void> {
  const { pushUrl, roomNo, token, uid } = stream ?? {};
  if (!pushUrl) {
    MessageTips.showTips('没有获取到推流地址');
    return;
  }
  // An empty photo address is replaced by the default picture as well, which is why it uses || and
  // the others ??.
  const handOver = {
    AppId: globalValueConfig.agoraAppId,
    roomId: id,
    channelName: roomNo ?? '',
    publishUrl: pushUrl,
    liveStreamingName: name,
    nickName: me().name ?? '',
    userPhoto: me().headImgUrl || viewStyle.defaultHeader.defaultCustomer,
    userId: uid,
    token: token ?? '',
  };
  MessageTips.showTips(
    await callHost('extra', 'liveStreaming', handOver).then(
      () => '打开直播成功',
      () => '打开直播失败',
    ),
  );
}

/** Begins or goes on with the present lesson of a course, and ends it. Both change the course. */
export function useStream(course: CourseRecord | null | undefined, onChanged: () => void) {
  const { send: start } = useSend({
    send: (streamed: CourseRecord) => startLive(broadcastOf(streamed)),
    loading: '',
    done: '开始直播',
    stays: true,
    // The course comes back as the argument that was sent, so the host gets the one that was
    // started even if another render has changed `course`. The lesson has begun by now, so
    // onChanged does not wait for the host, whose failure only shows a toast.
    next: (stream, streamed) => {
      onChanged();
      void openStreaming(streamed, stream);
    },
  });
  const { send: stop } = useSend({
    send: (streamed: CourseRecord) => stopLive(broadcastOf(streamed)),
    loading: '结束直播中',
    done: '结束直播成功',
    stays: true,
    next: onChanged,
  });
  // Both do nothing until the course is there.
  return {
    start: () => course && void start(course),
    stop: () => course && void stop(course),
  };
}
