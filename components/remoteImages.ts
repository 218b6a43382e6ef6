import {settings} from '@/core/settings'

/** A picture of the app's own on the image server. */
export const remoteImage = (file: string) => ({uri: `${settings.imageUrl}vezizazaz/images/${file}`})

/** A picture in the platform's object storage. */
export const storedImage = (path: string) => ({uri: settings.storageUrl + path})

/** A picture of the server's in the small form for lists. */
export const thumbnail = (url: string | null | undefined) => ({
  uri: url ? `${url}?x-oss-process=style/wh_100` : undefined,
})

const numbered = <Name extends string>(name: Name, prefix: string, count: number) =>
  Object.fromEntries(
    Array.from({length: count}, (_, i) => [`${name}${i}`, remoteImage(`${prefix}_${i}.png`)]),
  ) as Record<`${Name}${number}`, {uri: string}>

// A spread would forget the type of the numbered ones.
export const remoteImages = Object.assign(
  numbered('h', 'h', 16),
  numbered('hot', 'hot', 4),
  numbered('sale', 'sale', 4),
  numbered('nice', 'nice', 8),
  numbered('coupon', 'coupon', 2),
  {
    ad1: remoteImage('ad1.png'),
    avatar: remoteImage('avatar.jpg'),
    noData: remoteImage('no_log.png'),
    bg: remoteImage('bg.jpg'),
    star1: remoteImage('star.png'),
    star2: remoteImage('star-1.png'),
    logo: remoteImage('logo.png'),
    tit: remoteImage('tit.png'),
    app: remoteImage('ic_launcher.png'),
    icon01: remoteImage('indexicon01.png'),
    icon02: remoteImage('indexicon02.png'),
    icon03: remoteImage('indexicon03.png'),
    icon04: remoteImage('indexicon04.png'),
    icon05: remoteImage('indexicon05.png'),
    icon06: remoteImage('indexicon06.png'),
    icon07: remoteImage('indexicon07.png'),
    icon08: remoteImage('indexicon08.png'),
    topbg: remoteImage('tobg.jpg'),
    noservice: remoteImage('noservice.jpg'),
    phone: remoteImage('phone.png'),
    cart: remoteImage('cart.png'),
    wechat: remoteImage('wechat.jpg'),
  },
)
