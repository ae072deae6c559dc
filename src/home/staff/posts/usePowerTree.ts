/*
 * Loads one record when the screen opens and again whenever `id` changes, with the loading
 * indicator shown meanwhile. `post` is undefined until an answer comes and null when that answer
 * is empty. A failure sets `hasFailed` and leaves `post` as it was; `retry` clears the flag before
 * it asks again.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useNewest } from '../../../kit/useNewest';
import { failureText } from '../../../services/hostCall';
import { MessageTips } from '../../../services/MessageTips';
import { request } from '../../../services/request/request';
import type { PostAuthRecord } from '../records';

/** A post with the tree of all permissions; without an id the tree alone, held by no post. */
export function usePowerTree(id?: PostAuthRecord['id']) {
  const [post, setPost] = useState<PostAuthRecord | null>();
  const [hasFailed, setFailed] = useState(false);
  const isLoading = useRef(false);
  const newest = useNewest();

  // The indicator ends with the screen.
  const end = useCallback(() => {
    // Runs after an answer and again on unmount; the flag keeps the later run from hiding an
    // indicator that this hook no longer shows.
    if (isLoading.current) MessageTips.hideLoading();
    isLoading.current = false;
  }, []);
  useEffect(() => end, [end]);

  const load = useCallback(() => {
    isLoading.current = true;
    MessageTips.showLoading();
    newest(
      request.post<PostAuthRecord | null>('/b/powergroup/queryTreeById', id ? { id } : {}),
    ).then(
      (answer) => {
        end();
        setPost(answer ?? null);
      },
      (failure) => {
        end();
        setFailed(true);
        MessageTips.showTips(failureText(failure));
      },
    );
  }, [id, newest, end]);
  useEffect(load, [load]);

  const retry = () => {
    setFailed(false);
    load();
  };
  return { post, hasFailed, retry };
}
