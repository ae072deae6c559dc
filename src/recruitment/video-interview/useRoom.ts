import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useLoad } from '../../kit/loading/useLoad';
import { silentFailure } from '../../services/failure';
import { isSame } from '../../services/values/isSame';
import type { Id } from '../../services/request/sent';
import { queryRooms, type VideoInterviewRecord } from './api';

/** The interview under way, if there is one. People come and go while WeChat covers the app. */
export function useRoom() {
  const [shown, setShown] = useState<{ room?: VideoInterviewRecord; roomId?: Id }>({});
  const { value, state, setValue, load, read } = useLoad(queryRooms, []);
  const room = value?.[0];
  // An answer without a room leaves the number.
  if (room?.roomId && room !== shown.room) setShown({ room, roomId: room.roomId });
  const { roomId } = shown;
  const setRoomId = (next?: Id) => setShown((held) => ({ ...held, roomId: next }));

  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') read()?.catch(() => {});
    });
    return () => listener.remove();
  }, [read]);

  return {
    roomId,
    room,
    /** Whether there is one is not known yet, or could not be read. */
    unknown: value === undefined ? state : undefined,
    load,
    setRoomId,
    /**
     * The room as it is now: it may have been ended elsewhere, and another one
     * opened. Tells whether it is still the one that was shown. A failure is silent.
     */
    async reread() {
      const rooms = await queryRooms().catch(() => {
        throw silentFailure();
      });
      setValue(rooms);
      const [current] = rooms;
      if (!current) setRoomId(undefined);
      return { current, isShown: !!current && isSame(current.roomId, roomId) };
    },
  };
}
