import { observer } from 'mobx-react';
import type { StyleProp, TextStyle } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { Text } from '@/ui/Text';

/** "Version 1.4.2(v7)": the installed version, and the update that runs in its place. */
export const VersionText = observer(function VersionText({ style }: { style?: StyleProp<TextStyle> }) {
  const { versionName, codePushVersion } = AppModel;
  return (
    <Text style={style}>
      {I18n.t('my.version')} {versionName}
      {codePushVersion && `(${codePushVersion})`}
    </Text>
  );
});
