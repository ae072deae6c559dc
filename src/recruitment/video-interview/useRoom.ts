import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useLoadAtFocus } from '../../kit/useLoad';
import { isSame } from '../../services/isSame';
import type { Id } from '../../services/request/sent';
import { queryRooms } from '../api';
import type { VideoInterviewRecord } from '../records';

/** The interview under way, if there is one. People come and go while WeChat covers the app. */
export function useRoom() {
  const [roomId, setRoomId] = useState<Id>();
  const take = useCallback((rooms: VideoInterviewRecord[]) => {
    const [room] = rooms;
    if (room?.roomId) setRoomId(room.roomId);
    return rooms;
  }, []);
  const { value, setValue, load } = useLoadAtFocus(
    useCallback(async () => take(await queryRooms()), [take]),
  );
  const room = value?.[0];

  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') load();
    });
    return () => listener.remove();
  }, [load]);

  return {
    roomId,
    room,
    load,
    setRoomId,
    /**
     * The room as it is now: it may have been ended elsewhere, and another one
     * opened. Tells whether it is still the one that was shown.
     */
    async reread() {
      const rooms = take(await queryRooms());
      setValue(rooms);
      const [current] = rooms;
      if (!current) setRoomId(undefined);
      return { current, isShown: !!current && isSame(current.roomId, roomId) };
    },
  };
}
