import { useEffect, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { TopBar } from '../kit/bars/TopBar';
import { WhyEmpty } from '../kit/loading/Loaded';
import { useLoad } from '../kit/loading/useLoad';
import { viewStyle } from '../look/viewStyle';
import { message } from '../services/eventChannel';
import { appTool } from '../services/publicTool/appTool';
import { isUserKnown } from '../services/login/session';

const watchUser = (watcher: () => void) => message.subscribe('userKnown', watcher);

interface UserAwaitedProps {
  begin: () => void;
  /** For a screen that draws its header itself: the arrow back is there before it. */
  goBack?: () => void;
}

/**
 * Stands in place of a screen whose user is not known yet: a host may have signed him in without
 * saying who he is. The phone may still have his record, and the back end is asked for it.
 */
export function UserAwaited({ begin, goBack }: UserAwaitedProps) {
  const user = useLoad(appTool.getUserInfo);
  const isFound = useSyncExternalStore(watchUser, isUserKnown) || !!user.value;
  useEffect(() => {
    if (isFound) begin();
  }, [isFound, begin]);
  return (
    <View style={viewStyle.style.page}>
      {goBack && <TopBar isWhite onBack={goBack} />}
      {!isFound && <WhyEmpty from={user} />}
    </View>
  );
}
