import Constants from 'expo-constants'
import {Platform} from 'react-native'

/** Where the local server answers: the page's own origin, or the machine that serves the bundle. */
const local =
  Platform.OS === 'web'
    ? location.origin
    : `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}`

/**
 * The settings of a build. Each is an `EXPO_PUBLIC_…` variable with a working default; without
 * `EXPO_PUBLIC_API_URL` the app talks to the local server for everything.
 */
export const settings = {
  apiUrl: process.env.EXPO_PUBLIC_API_URL ?? `${local}/api`,
  /** Pictures of the app itself: tab icons, logos, backgrounds. */
  imageUrl: process.env.EXPO_PUBLIC_IMAGE_URL ?? `${local}/pictures/`,
  /** The platform's object storage: stamps, posters, placeholders. */
  storageUrl: process.env.EXPO_PUBLIC_STORAGE_URL ?? `${local}/pictures/`,
  /** Static pages such as the user agreement. */
  pagesUrl: process.env.EXPO_PUBLIC_PAGES_URL ?? `${local}/pages`,
  platformId: 'vezizazaz',
  /** How other apps on the phone know this one. */
  packageId: 'com.vezizazaz.app',

  map: {
    serviceUrl: process.env.EXPO_PUBLIC_MAP_SERVICE_URL ?? `${local}/map`,
    serviceKey: process.env.EXPO_PUBLIC_MAP_SERVICE_KEY ?? 'Qw7RbLx2Ha9KmTc4VzPe1YsU',
    iosKey: process.env.EXPO_PUBLIC_MAP_IOS_KEY ?? 'Fh3kPz8QaW1nVb6TsY2cRe9JuXo4GmLd',
  },
  wechat: {
    appId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? 'wx7b2e91c4d05fa6e8',
    miniProgramId: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM_ID ?? 'gh_5d2c81f0a3b7',
    /** Where a card leads in a WeChat too old for mini-programs: the platform's web site. */
    webpageUrl: process.env.EXPO_PUBLIC_WECHAT_WEBPAGE_URL ?? local,
  },

  /** The service place of a phone that can't be located or stands where nobody serves. */
  defaultPlace: {
    locationStr: '筵络通服务中心',
    latitude: 26.889,
    longitude: 112.6185,
    cityName: '衡阳市',
    districtName: '衡南县',
  },
  /** Where the maps open on which agents and suppliers look for each other. */
  partnerMapStart: {latitude: 26.8892, longitude: 112.6188},
  defaultProvinceCity: '湖南省衡阳市',

  /** The partners' own web servers, opened by the legacy pages. */
  partnerWeb: {
    merchant: process.env.EXPO_PUBLIC_MERCHANT_WEB_URL ?? `${local}/partner/merchant`,
    agent: process.env.EXPO_PUBLIC_AGENT_WEB_URL ?? `${local}/partner/agent`,
    factory: process.env.EXPO_PUBLIC_FACTORY_WEB_URL ?? `${local}/partner/factory`,
  },
  servicePhone: process.env.EXPO_PUBLIC_SERVICE_PHONE ?? '400-800-6100',
  /** Answers those who want to become partners. */
  joinUsPhone: process.env.EXPO_PUBLIC_JOIN_US_PHONE ?? '400-800-6101',
  /** Who answers for the app, as its privacy policy names it. */
  operator: {
    name: process.env.EXPO_PUBLIC_OPERATOR_NAME ?? '筵络通平台运营方',
    filing: process.env.EXPO_PUBLIC_OPERATOR_FILING ?? '湘ICP备00000000号',
  },
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID ?? '1480061000',
}
