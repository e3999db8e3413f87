import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { settings } from '@/settings';
import { ErrorBox } from './ErrorBox';
import { shown } from './gallery/shown';
import { Icon } from './icons/Icon';
import { Input } from './inputs/Input';
import { LargeButton } from './LargeButton';
import { type ModalDescription, ModalType, ModalWrapper, useModal } from './ModalProvider';
import { useNotification } from './NotificationHost';
import { PhoneTilt } from './PhoneTilt';
import { RetryableImage } from './RetryableImage';
import { Body, Header } from './Text';
import { ClickableToastContent, ToastContent, ToastContentWithSvg } from './ToastContent';
import { type ToastRequest, useToastContext } from './ToastProvider';

const picture = `${settings.staticMediaUrl}/hardcoded/mobile_resource/1/colortype-results/colorParameters.png`;

/** Sheets, toasts, banners, remote pictures and the tilt gauge. Only the gallery screen may import it, on first use. */
export const overlays = [
  shown('Bottom sheet', {
    plain: <OpenSheet modalType="default" element={<Content />} />,
    'with a close button': (
      <OpenSheet element={<Content height={400} />} modalHeight={400} closeButton closeButtonColor="black" />
    ),
    'in the middle': (
      <OpenSheet modalType="levelUp" element={<Content />} styles={{ justifyContent: 'center', padding: 20 }} />
    ),
    'closed by its content alone': <OpenSheet modalType="newPalette" element={<Content />} disableLayoutControl />,
    'with a list': <OpenSheet element={<Content height={500} rows={40} />} />,
    'with an input': (
      <OpenSheet
        element={
          <Content>
            <Input placeholder="Name" />
          </Content>
        }
      />
    ),
    "a feature's own": <OwnSheet />,
  }),
  shown('Toasts', {
    text: (
      <AddToast toastKey="text" text="Your Season filters have been saved" textColor="white" backgroundColor="black" />
    ),
    'text at the top': <AddToast toastKey="message" text="Your Season filters have been saved" textColor="white" />,
    picture: (
      <AddToast
        toastKey="picture"
        component={<ToastContent imageSource={picture} message="Added to your wardrobe" />}
      />
    ),
    drawing: (
      <AddToast
        toastKey="drawing"
        time={3000}
        component={<ToastContentWithSvg svgIcon={<Icon name="bin" color="white" />} message="Outfit removed" />}
      />
    ),
    pressable: (
      <AddToast
        toastKey="pressable"
        component={<ClickableToastContent title="Wardrobe" message="Two new items" onPress={() => {}} />}
      />
    ),
  }),
  shown('Banner', { error: <ShowBanner />, 'from a screen': <FailingScreen /> }),
  shown('RetryableImage', {
    plain: <RetryableImage source={{ uri: picture }} style={{ width: 200, height: 120 }} contentFit="contain" />,
    'never found': (
      <RetryableImage source={{ uri: `${settings.staticMediaUrl}/none.jpg` }} style={{ width: 200, height: 40 }} />
    ),
    'never answered': (
      <RetryableImage source={{ uri: 'http://10.255.255.1/slow.jpg' }} style={{ width: 200, height: 40 }} />
    ),
  }),
  shown('PhoneTilt', { 'over a preview': <Tilt /> }),
];

function OpenSheet(description: ModalDescription) {
  const { setupModal } = useModal();
  return <LargeButton text="Open" secondary onPress={() => setupModal(description)} />;
}

type ContentProps = { height?: number; rows?: number; children?: ReactNode; onClose?: () => void };

function Content({ height, rows = 0, children, onClose }: ContentProps) {
  const { setModalVisible } = useModal();
  return (
    <View style={[styles.content, { height }]}>
      <Header role="heading">Change your color type?</Header>
      <Body>Your palette and your outfits will follow it.</Body>
      {children}
      {rows > 0 && (
        <ScrollView>
          {Array.from({ length: rows }, (_, row) => (
            <Body key={row} style={styles.row}>{`Row ${row + 1}`}</Body>
          ))}
        </ScrollView>
      )}
      <LargeButton text="Close it" onPress={onClose ?? (() => setModalVisible(false))} />
    </View>
  );
}

function OwnSheet() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <LargeButton text="Open" secondary onPress={() => setIsVisible(true)} />
      <ModalWrapper visible={isVisible} setVisible={setIsVisible} modal={{ modalType: ModalType.askToRate }}>
        <Content onClose={() => setIsVisible(false)} />
      </ModalWrapper>
    </>
  );
}

function AddToast(request: ToastRequest) {
  const toasts = useToastContext();
  const add = () => {
    const toastKey = `${request.toastKey}-${Math.random()}`;
    if ('component' in request) toasts.showToastWithComponent({ ...request, toastKey });
    else toasts.showToastWithText({ ...request, toastKey });
  };
  return <LargeButton text="Add" secondary onPress={add} />;
}

function ShowBanner() {
  const { showNotification } = useNotification();
  const show = () =>
    showNotification({ title: 'ALERT', message: `No connection since ${new Date().toLocaleTimeString()}` });
  return <LargeButton text="Show" secondary onPress={show} />;
}

function FailingScreen() {
  const [attempt, setAttempt] = useState(0);
  return (
    <>
      <LargeButton text="Fail" secondary onPress={() => setAttempt(attempt + 1)} />
      <ErrorBox errorText="The photo could not be sent. Please try again." random={attempt} />
    </>
  );
}

function Tilt() {
  const [isUpright, setIsUpright] = useState(false);
  return (
    <View style={styles.preview}>
      <PhoneTilt onGood={() => setIsUpright(true)} onBad={() => setIsUpright(false)} />
      <Body style={styles.verdict}>{isUpright ? 'upright' : 'tilted'}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { backgroundColor: 'white', padding: 24, gap: 16, borderRadius: 24 },
  row: { paddingVertical: 12 },
  preview: { flexDirection: 'row', gap: 16, padding: 16, backgroundColor: '#333' },
  verdict: { color: 'white' },
});
