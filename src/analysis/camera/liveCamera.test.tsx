import { act, fireEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Text } from 'react-native';
import { Camera, cameras, startCameras } from 'testing/phone/expo-camera';
import { renderApp } from 'testing/renderApp';
import { showDialog } from '@/device/dialog';
import { navigateByName, navigationRef } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { CustomCamera } from '../CustomCamera';
import { useShutter } from '../useShutter';

jest.mock('@/device/dialog', () => ({ showDialog: jest.fn(), DialogHost: () => null }));
jest.mock('@/device/photoPicker', () => ({ pickPhoto: jest.fn(async () => ({ uri: 'file:///chosen.jpg' })) }));

const photos: string[] = [];
const startCamera = () => act(async () => startCameras());

function Page() {
  const [isGiven, setIsGiven] = useState(false);
  const { cameraRef, takePhoto } = useShutter({ onPhoto: (photo) => photos.push(photo), onError() {} });
  return (
    <>
      <CustomCamera cameraRef={cameraRef} isPermissionGiven={isGiven} setIsPermissionGiven={setIsGiven} />
      <Text onPress={takePhoto}>Shutter</Text>
    </>
  );
}

async function open() {
  photos.length = 0;
  const app = await renderApp(<Page />, { screen: 'bodyCamera' });
  return { ...app, shutter: app.getByText('Shutter') };
}
const press = (shutter: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => {
    fireEvent.press(shutter); // not awaited: the photo may take longer
  });

test('who presses the shutter before the camera runs gets their photo once it does', async () => {
  const { shutter } = await open();
  await press(shutter);
  expect(photos).toEqual([]);
  await startCamera();
  expect(photos).toEqual(['file:///photo.jpg']);
});

test('under a later page the camera is off; back there it takes photos, also if it had just been taking one', async () => {
  const { shutter } = await open();
  await startCamera();
  await act(async () => {
    fireEvent.press(shutter);
    navigateByName(ScreenNames.landingScreen);
  });
  expect(cameras.open.size).toBe(0);
  await act(async () => navigationRef.goBack());
  await startCamera();
  await press(shutter);
  expect(photos).toEqual(['file:///photo.jpg']);
});

test('where the camera cannot be opened, of which Android says nothing, the shutter offers the photo library', async () => {
  jest.useFakeTimers();
  const { shutter } = await open();
  await press(shutter);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await press(shutter);
  expect(photos).toEqual(['file:///chosen.jpg']);
  jest.useRealTimers();
});

test('the camera works after the user has left the app while it was starting', async () => {
  jest.useFakeTimers();
  const hear = jest.spyOn(AppState, 'addEventListener');
  const { shutter } = await open();
  const tell = (state: string) =>
    act(async () => hear.mock.calls.forEach(([event, listener]) => event === 'change' && listener(state as 'active')));
  await tell('background');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await tell('active');
  await startCamera();
  await press(shutter);
  expect(photos).toEqual(['file:///photo.jpg']);
  jest.useRealTimers();
});

test('users who have only closed Android’s question about the camera are asked again', async () => {
  cameras.isAllowed = false;
  jest.spyOn(Camera, 'requestCameraPermissionsAsync').mockResolvedValueOnce({ granted: true, canAskAgain: true });
  const { shutter } = await open();
  await startCamera();
  await press(shutter);
  expect(photos).toEqual(['file:///photo.jpg']);
});

test('who allows the camera in the phone’s settings finds it running when they come back', async () => {
  cameras.isAllowed = false;
  const hear = jest.spyOn(AppState, 'addEventListener');
  const { shutter } = await open();
  await act(async () => jest.mocked(showDialog).mock.calls[0][2]?.[0].onPress?.()); // the "Cancel" button
  cameras.isAllowed = true;
  await act(async () => hear.mock.calls.forEach(([event, listener]) => event === 'change' && listener('active')));
  await startCamera();
  await press(shutter);
  expect(photos).toEqual(['file:///photo.jpg']);
});
