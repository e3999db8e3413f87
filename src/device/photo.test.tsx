import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
import { disk } from 'testing/phone/expo-file-system';
import { pictures } from 'testing/phone/expo-image-manipulator';
import { dropPhotos, fitPhoto, forgetPhotos, insideOf, keepPhoto, openPhotos, photoSize } from './photo';

beforeEach(() => disk.files.clear());

test('a whole photo is made smaller', async () => {
  await fitPhoto('file:///selfie.jpg', { max: 1200, quality: 0.87 });
  expect(pictures.steps).toEqual([{ width: 900, height: 1200 }]);
});

test('no photo stays in memory, whether it could be saved or not', async () => {
  expect(await photoSize('file:///selfie.jpg')).toEqual({ width: 3000, height: 4000 });
  pictures.isPhoneFull = true;
  await expect(fitPhoto('file:///selfie.jpg', { max: 1200, quality: 0.87 })).rejects.toThrow('full');
  expect(pictures.held).toBe(0);
});

test('a photo on the web is fetched before it is opened', async () => {
  const fetched = jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (_url, to) => to as File);
  const opened = jest.spyOn(ImageManipulator, 'manipulate');
  await photoSize('https://example.com/a|b%20c.jpg');
  expect(fetched).toHaveBeenCalledWith('https://example.com/a%7Cb%20c.jpg', expect.any(File));
  expect(opened).toHaveBeenCalledWith(expect.stringMatching(/^file:/));
});

test.each([
  ['over the upper edge', { x: 0, y: -20, width: 60, height: 101 }, { x: 0, y: 0, width: 60, height: 80 }],
  ['between pixels', { x: 10.4, y: 0.5, width: 49.8, height: 49.8 }, { x: 10, y: 1, width: 50, height: 49 }],
])('a box %s is cut where the photo is', (_, box, part) => {
  expect(insideOf({ width: 60, height: 80 }, box)).toEqual(part);
});

test('kept photos outlast the camera’s files and an update, and can still be shown once they are dropped', async () => {
  disk.files.set('Caches/Camera/1.jpg', 'coat').set('Caches/ImagePicker/2.jpg', 'shoes');
  await keepPhoto('garment-0', `${disk.home}Caches/Camera/1.jpg`);
  await keepPhoto('garment-1', `${disk.home}Caches/ImagePicker/2.jpg`);
  new Directory(Paths.cache).delete();
  disk.home = 'file:///app-2/';

  const photos = await openPhotos('garment-');
  const contents = () => photos.map(({ uri }) => disk.files.get(uri.slice(disk.home.length)));
  expect([photos.map(({ name }) => name), contents()]).toEqual([
    ['garment-0', 'garment-1'],
    ['coat', 'shoes'],
  ]);
  await dropPhotos(['garment-0']);
  expect(await openPhotos('garment-')).toEqual([expect.objectContaining({ name: 'garment-1' })]);
  expect(contents()).toEqual(['coat', 'shoes']);
  await forgetPhotos();
  expect(contents()).toEqual([undefined, undefined]);
});

test('copies that earlier runs have opened don’t pile up', async () => {
  disk.files.set('Documents/photos/garment-0@1.jpg', 'coat');
  for (let run = 1; run <= 3; run++)
    await jest.isolateModulesAsync(async () => {
      Object.assign((await import('testing/phone/expo-file-system')).disk, disk);
      await (await import('./photo')).openPhotos('garment-');
    });
  expect([...disk.files.values()]).toEqual(['coat', 'coat']);
});

test('a photo of an iPhone’s library, which is no file, can be kept', async () => {
  pictures.isPhoneFull = false;
  disk.home = 'file:///';
  disk.files.set('saved.jpg', 'coat'); // where the image manipulator saves photos
  await keepPhoto('garment-0', 'ph://26687849/L0/001');
  expect(await openPhotos('garment-')).toHaveLength(1);
});

test('a folder that can’t be deleted keeps no other photo on the phone', async () => {
  disk.files.set('Documents/photos/selfie@1.jpg', 'selfie').set('Caches/Camera/1.jpg', 'coat');
  jest.spyOn(File.prototype, 'delete').mockImplementationOnce(() => {
    throw new Error('in use');
  });
  await forgetPhotos();
  expect([...disk.files.values()]).toEqual(['selfie']);
});
