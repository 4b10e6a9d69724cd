import { openAnswers } from '../call';

/** City, its middle, and the streets on which the bank stands there. */
const CITIES = [
  [
    'Hà Nội',
    21.0285,
    105.8542,
    ['Lý Thường Kiệt', 'Hàng Bài', 'Kim Mã', 'Cầu Giấy', 'Tây Sơn', 'Xuân Thủy', 'Nguyễn Trãi'],
  ],
  [
    'TP. Hồ Chí Minh',
    10.7769,
    106.7009,
    ['Lê Lợi', 'Nguyễn Huệ', 'Võ Văn Tần', 'Cộng Hòa', 'Phan Xích Long', 'Khánh Hội'],
  ],
  ['Đà Nẵng', 16.0544, 108.2022, ['Bạch Đằng', 'Lê Duẩn', 'Điện Biên Phủ', 'Ngô Quyền']],
  ['Hải Phòng', 20.8449, 106.6881, ['Điện Biên Phủ', 'Lạch Tray', 'Tô Hiệu']],
  ['Cần Thơ', 10.0452, 105.7469, ['Hòa Bình', 'Ba Tháng Hai', 'Nguyễn Văn Cừ']],
] as const;

const BRANCH = '1';
const PER_STREET = { branch: 1, atm: 15 };

/** Places spread evenly around the middle of their city, further out with every turn. */
const placesOf = (label: string, perStreet: number) =>
  CITIES.flatMap(([city, latitude, longitude, streets]) =>
    streets.flatMap((street, place) =>
      Array.from({ length: perStreet }, (_, index) => {
        const turn = place + index * streets.length + (perStreet > 1 ? 0.5 : 0);
        const away = 0.006 * Math.sqrt(turn + 1);
        return {
          name: `${label} ${street}${index ? ` ${index + 1}` : ''}`,
          comments: `${12 + 7 * index + place} ${street}, ${city}`,
          latitude: (latitude + away * Math.sin(2.4 * turn)).toFixed(5),
          longitude: (longitude + away * Math.cos(2.4 * turn)).toFixed(5),
        };
      }),
    ),
  );

const branches = placesOf('Chi nhánh', PER_STREET.branch);
const atms = placesOf('ATM', PER_STREET.atm);

export const atmOpenAnswers = openAnswers({
  getMarker: ({ text, english }) => {
    if (text('type') !== BRANCH) return atms;
    return english
      ? branches.map((one) => ({ ...one, name: one.name.replace(/^Chi nhánh (.+)$/, '$1 branch') }))
      : branches;
  },
});
