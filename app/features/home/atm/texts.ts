export const atmTexts = {
  'product.atm.action_search': ['Tìm theo tên', 'Search by name'],
  'product.atm.branch_title': ['Chi nhánh, phòng giao dịch', 'Branches'],
  'product.atm.empty_branch': ['Không tìm thấy địa điểm nào', 'No places found'],
  'product.atm.failed': ['Chưa tải được danh sách địa điểm', 'The places could not be loaded'],
  'product.atm.location_blocked': [
    'Bạn đã chọn "Never ask again", vui lòng cấp quyền truy cập vị trí trong cài đặt ứng dụng của bạn.',
    'You chose "Never ask again". Please allow the app to use your location in its settings.',
  ],
  'product.atm.my_location': ['Vị trí của tôi', 'My location'],
  'product.atm.open_map': ['Mở bản đồ', 'Open the map'],
  'product.atm.open_outside': ['Mở bằng ứng dụng bản đồ', 'Open in your maps app'],
  'product.atm.title': ['ATM & Chi nhánh', 'ATMs and branches'],
} satisfies Record<string, readonly [string, string]>;
