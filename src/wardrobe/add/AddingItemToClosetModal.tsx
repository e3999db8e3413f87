import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import { navigateByName } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { useExperiments } from '@/state/experiments';
import { Divider } from '@/ui/controls/Divider';
import { ModalHeadLine } from '@/ui/controls/ModalHeadLine';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { PhotosIcon } from '@/ui/icons/PhotosIcon';
import { useModal } from '@/ui/ModalProvider';
import { Text } from '@/ui/Text';
import { JitterTouchableOpacity } from '@/ui/Touchable';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { AddItemFlow, type AddItemParams } from '../addItem';
import { EmailParseFlow, setEmailParseFlow } from '../emailImport';
import { useTakePhoto } from '../parts/useTakePhoto';
import { UnsentGarments } from './UnsentGarments';

type Row = { icon: IconName; text: string; onPress: () => void };

/** The ways to add a garment, in the bottom sheet. */
export function AddingItemToClosetModal({ params }: { params: AddItemParams }) {
  const styles = useStyles(sheetStyles);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { setModalVisible } = useModal();
  const { wardrobeEmailParse } = useExperiments();
  const library = useTakePhoto({ ...params, flow: AddItemFlow.chooseFromPhotoLibrary });
  const camera = useTakePhoto({ ...params, flow: AddItemFlow.camera });
  const closeAnd = (open: () => void) => () => {
    setModalVisible(false);
    open();
  };

  const rows: Row[] = [
    // the sheet closes only after photos are chosen: users who cancel the picker are back in the sheet
    { icon: 'gallery', text: strings.chooseFromPhotoLibrary, onPress: () => library.onTakePhoto() },
    { icon: 'camera', text: strings.takeNewPhoto, onPress: closeAnd(() => camera.onTakePhoto()) },
    {
      icon: 'search',
      text: strings.searchInGoogle,
      onPress: closeAnd(() =>
        navigateByName(ScreenNames.wardrobeAddItemV2, { ...params, flow: AddItemFlow.textSearch }),
      ),
    },
  ];
  if (wardrobeEmailParse.value) {
    const openImport = closeAnd(() => {
      setEmailParseFlow(EmailParseFlow.addItem);
      navigateByName(ScreenNames.wardrobeEmailParse);
    });
    rows.push({ icon: 'email', text: strings.parseEmailTitle, onPress: openImport });
  }

  return (
    <View style={[styles.sheet, { paddingBottom: Math.max(bottom, styles.sheet.padding) }]}>
      <ModalHeadLine />
      <Text role="heading" style={styles.title}>
        {strings.addNewItem}
      </Text>
      <Text style={styles.subTitle}>{strings.addNewItem_subTitle}</Text>
      <UnsentGarments params={params} onRetry={() => setModalVisible(false)} />
      {rows.map(({ icon, text, onPress }, i) => (
        <Fragment key={text}>
          {i > 0 && <Divider />}
          <JitterTouchableOpacity onPress={onPress} style={[styles.row, { height: 0.09 * height }]}>
            {icon === 'gallery' ? (
              <PhotosIcon color={styles.rowText.color} />
            ) : (
              <Icon name={icon} color={styles.rowText.color} />
            )}
            <Text style={styles.rowText}>{text}</Text>
            <Icon name="forward" size={20} color={styles.chevron.color} />
          </JitterTouchableOpacity>
        </Fragment>
      ))}
    </View>
  );
}

const sheetStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    sheet: {
      width: '100%',
      padding: spacing.large,
      paddingTop: 0,
      borderTopLeftRadius: 32,
      borderTopRightRadius: 32,
      backgroundColor: colors.white,
    },
    title: { ...text.header2.bold, marginTop: spacing.large },
    subTitle: { ...text.header4.normal, marginTop: spacing.ultraSmall, marginBottom: spacing.small },
    row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.medium },
    rowText: { ...text.header4.normal, flex: 1, fontWeight: '500', color: colors.black2 },
    chevron: { color: colors.gray5 },
  });
