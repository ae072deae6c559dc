import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../../kit/Card';
import { LoadFailed } from '../../kit/loading/Loaded';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/loading/useLoad';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { appTool } from '../../services/publicTool/appTool';
import { queryTemplates } from './api';

/** Ready texts for one range. */
export function SmsTemplates({ navigation, route }: ScreenProps<'SmsTemplates'>) {
  const { typeId, userType, callback } = route.params;
  const shop = useLoad(appTool.getShopInfo, [], { failed: '获取店铺信息失败,请下拉刷新试试' });
  const [isNameless, setNameless] = useState(false);
  const pages = usePages(
    shop.value || isNameless
      ? { type: typeId, user: userType, companyName: shop.value?.name ?? undefined }
      : undefined,
    queryTemplates,
  );
  // The texts are worth having without the shop's name in them.
  if (shop.state === 'failed' && !isNameless) {
    const retry = () => {
      setNameless(true);
      shop.load();
    };
    return <LoadFailed retry={retry} />;
  }
  return (
    <PagedRows
      pages={pages}
      style={viewStyle.style.page}
      renderItem={(template, index) => (
        <Card onPress={() => leaveWith(navigation, () => callback?.(template))}>
          <Text style={styles.text}>{`${index + 1}、${template.content ?? ''}`}</Text>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({ text: viewStyle.text.body });
