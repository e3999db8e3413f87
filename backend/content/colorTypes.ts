/** The sixteen color types and their eight main colors, "RRGGBB". The ids are fixed: the app has texts and pictures for them. */
export const colorTypes = [
  { id: 29, title: 'True Winter', palette: 'FFFFFF 0B1F4B C4002F 00693E 1C39BB 8B0A50 5A5F66 B0E0F0'.split(' ') },
  { id: 30, title: 'Deep Winter', palette: '1B1B1E 4B0F1E 0F3D3E 2A1A5E 7A0019 123C69 3B3B3F E8E4E1'.split(' ') },
  { id: 31, title: 'Bright Winter', palette: 'FF0050 0047FF 00B3A6 FFE600 7F00FF 111111 FFFFFF FF3FA4'.split(' ') },
  { id: 32, title: 'Cold Winter', palette: '2E4A9E 6A1B9A B3005E 0077A8 4A4E69 C9D6EA E6F0FA 1F2A44'.split(' ') },
  { id: 33, title: 'True Summer', palette: '6C8EBF 9A7AA0 B5677E 5F9EA0 8799A8 D8C4D9 3F5F7F E9EEF2'.split(' ') },
  { id: 34, title: 'Soft Summer', palette: '8E8C9B A68A96 7F9A94 9AA5B1 B7A6AD 6E7B85 C9C3C6 7A6A78'.split(' ') },
  { id: 35, title: 'Light Summer', palette: 'A9C7E8 E6BFD0 BFD8D2 C9C3E6 F2D6DC 9CB7C9 DDE6EE B8A9C9'.split(' ') },
  { id: 36, title: 'Cold Summer', palette: '4F7CAC 8A5A83 C06C84 5B8E9B 6B7A99 BFCDE0 9C4A6B E4E9F2'.split(' ') },
  { id: 37, title: 'True Spring', palette: 'FF7F50 FFB347 7BC043 2AA198 F4C430 E2725B FFF3D6 5AA9E6'.split(' ') },
  { id: 38, title: 'Light Spring', palette: 'FFD3B6 FFE5A0 B8E0A8 A8E0D8 F9B4AB FFF6E0 9FD3F0 F6C6A7'.split(' ') },
  { id: 39, title: 'Warm Spring', palette: 'F28C28 E2A11B 8DB600 C65D21 F7C873 3F9C7A D9822B FFE9C4'.split(' ') },
  { id: 40, title: 'Bright Spring', palette: 'FF5733 FFD300 00C2A8 00A3E0 9BE000 FF6FA3 FFF8E7 7A3FF2'.split(' ') },
  { id: 41, title: 'True Autumn', palette: 'A0522D C77B30 6B7A2A 8B3A1E D4A55A 2F6F62 5C3A21 F0DFC0'.split(' ') },
  { id: 42, title: 'Warm Autumn', palette: 'B5651D D98E04 7A6A16 A63C06 E0B15E 4F6D3A 6E3B1A F3E0BE'.split(' ') },
  { id: 43, title: 'Soft Autumn', palette: 'A89078 B59A6A 8A8F6A B08070 7F8F86 CDBBA0 8C6E5A E6DBC8'.split(' ') },
  { id: 44, title: 'Deep Autumn', palette: '4A2C1A 6B1F1A 3B4A1F 7A4A12 1F4A44 8C5A2B 2B211C D8C3A0'.split(' ') },
];
