import {distance} from '@/core/geo'

/** BD-09 degrees. */
export interface Point {
  latitude: number
  longitude: number
}

export interface Place extends Point {
  uid: string
  name: string
  category: string
  province: string
  city: string
  district: string
  town: string
  /** The street and number, or the village group. */
  street: string
}

type Row = [
  name: string,
  category: string,
  latitude: number,
  longitude: number,
  town: string,
  street: string,
]

/** Invented places where there could well be such, by city and district. */
const table: [city: string, district: string, rows: Row[]][] = [
  [
    '衡阳市',
    '衡南县',
    [
      ['筵络通服务中心', '公司企业', 26.889, 112.6185, '云集街道', '云集大道88号'],
      ['云集中心市场', '购物', 26.8898, 112.6197, '云集街道', '云集大道66号'],
      ['清泉大酒店', '酒店', 26.8876, 112.6171, '云集街道', '清泉路12号'],
      ['云集中心小学', '教育培训', 26.8913, 112.6179, '云集街道', '学府路5号'],
      ['云集街道卫生院', '医疗', 26.8869, 112.6204, '云集街道', '康宁路9号'],
      ['衡南县政务服务中心', '政府机构', 26.8921, 112.6212, '云集街道', '新城路1号'],
      ['清泉花园', '房地产', 26.8862, 112.6158, '云集街道', '清泉路36号'],
      ['湘南土菜馆', '美食', 26.8903, 112.6153, '云集街道', '云集大道129号'],
      ['红喜婚庆用品店', '生活服务', 26.8884, 112.6222, '云集街道', '和美路17号'],
      ['云集汽车站', '交通设施', 26.8847, 112.6193, '云集街道', '车站路2号'],
      ['江畔公园', '旅游景点', 26.8941, 112.6241, '云集街道', '滨江路'],
      ['大桥村村民委员会', '政府机构', 26.8799, 112.6102, '云集街道', '大桥村3组'],
      ['新塘村卫生室', '医疗', 26.9012, 112.6081, '云集街道', '新塘村6组'],
      ['车江农贸市场', '购物', 26.8521, 112.6433, '车江街道', '车江正街21号'],
      ['车江中学', '教育培训', 26.8493, 112.6467, '车江街道', '育才路3号'],
      ['三塘镇人民政府', '政府机构', 26.8462, 112.5377, '三塘镇', '三塘大道10号'],
      ['三塘福满楼宴会厅', '美食', 26.8451, 112.5404, '三塘镇', '三塘大道45号'],
    ],
  ],
  [
    '衡阳市',
    '蒸湘区',
    [
      ['蒸湘万家广场', '购物', 26.9046, 112.5668, '红湘街道', '蒸湘南路120号'],
      ['雁城宾馆', '酒店', 26.9061, 112.5689, '红湘街道', '解放大道31号'],
      ['红湘小学', '教育培训', 26.9032, 112.5641, '红湘街道', '红湘路8号'],
      ['蒸湘区社区卫生中心', '医疗', 26.9083, 112.5652, '蒸湘街道', '延安路15号'],
      ['联合新村', '房地产', 26.9008, 112.5711, '联合街道', '联合路50号'],
    ],
  ],
  [
    '衡阳市',
    '祁东县',
    [
      ['祁东县中心市场', '购物', 26.8003, 112.0905, '洪桥街道', '县正西路18号'],
      ['祁丰大酒店', '酒店', 26.8021, 112.0882, '洪桥街道', '祁丰大道77号'],
      ['洪桥中学', '教育培训', 26.7985, 112.0931, '洪桥街道', '文昌路6号'],
      ['祁东火车站', '交通设施', 26.7952, 112.0948, '洪桥街道', '站前路1号'],
      ['黄土铺镇卫生院', '医疗', 26.8725, 111.9641, '黄土铺镇', '正街33号'],
    ],
  ],
  [
    '长沙市',
    '岳麓区',
    [
      ['麓山文化广场', '旅游景点', 28.2352, 112.9314, '望月湖街道', '麓山路58号'],
      ['湘江假日酒店', '酒店', 28.2371, 112.9362, '望月湖街道', '潇湘中路200号'],
      ['望月湖小学', '教育培训', 28.2334, 112.9341, '望月湖街道', '望月路11号'],
      ['岳麓区政务大厅', '政府机构', 28.2391, 112.9287, '观沙岭街道', '金星北路1号'],
      ['咸嘉生鲜市场', '购物', 28.2299, 112.9183, '咸嘉湖街道', '咸嘉湖路90号'],
    ],
  ],
]

export const places: Place[] = table.flatMap(([city, district, rows]) =>
  rows.map(([name, category, latitude, longitude, town, street]) => ({
    uid: `${latitude * 1e4}-${longitude * 1e4}`,
    name,
    category,
    latitude,
    longitude,
    province: '湖南省',
    city,
    district,
    town,
    street,
  })),
)

/** Every place with its distance from a point, the nearest first. */
export const nearestTo = (point: Point) =>
  places
    .map(place => ({place, metres: Math.round(distance(point, place))}))
    .sort((a, b) => a.metres - b.metres)

export const streetOf = ({district, town, street}: Place) => district + town + street
