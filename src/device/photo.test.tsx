import { fitPhoto, insideOf, photoSize } from './photo';

const mockEdits: object[] = [];
const mockOpen = new Set<object>();
const mockSave = jest.fn(async () => ({ uri: 'file:///small.jpg', width: 900, height: 1200 }));

/** As phones hand out their pictures: width and height belong to the class, and each takes memory until it is released. */
jest.mock('expo-image-manipulator', () => {
  class Native {
    constructor() {
      mockOpen.add(this);
    }
    release() {
      mockOpen.delete(this);
    }
  }
  class Picture extends Native {
    get width() {
      return mockOpen.has(this) ? 3000 : undefined;
    }
    get height() {
      return mockOpen.has(this) ? 4000 : undefined;
    }
    saveAsync = mockSave;
  }
  class Edit extends Native {
    crop(box: object) {
      mockEdits.push(box);
      return this;
    }
    resize(size: object) {
      mockEdits.push(size);
      return this;
    }
    renderAsync = async () => new Picture();
  }
  return { SaveFormat: { JPEG: 'jpeg' }, ImageManipulator: { manipulate: () => new Edit() } };
});

test('a whole photo is made smaller', async () => {
  await fitPhoto('file:///selfie.jpg', { max: 1200, quality: 0.87 });
  expect(mockEdits).toEqual([
    { originX: 0, originY: 0, width: 3000, height: 4000 },
    { width: 900, height: 1200 },
  ]);
});

test('no photo stays in memory, whether it could be saved or not', async () => {
  expect(await photoSize('file:///selfie.jpg')).toEqual({ width: 3000, height: 4000 });
  mockSave.mockRejectedValueOnce(new Error('The phone is full'));
  await expect(fitPhoto('file:///selfie.jpg', { max: 1200, quality: 0.87 })).rejects.toThrow('full');
  expect(mockOpen.size).toBe(0);
});

test.each([
  ['over the upper edge', { x: 0, y: -20, width: 60, height: 101 }, { x: 0, y: 0, width: 60, height: 80 }],
  ['between pixels', { x: 10.4, y: 0.5, width: 49.8, height: 49.8 }, { x: 10, y: 1, width: 50, height: 49 }],
])('a box %s is cut where the photo is', (_, box, part) => {
  expect(insideOf({ width: 60, height: 80 }, box)).toEqual(part);
});
