import {useState} from 'react'
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {Dialog} from '@/components/Dialog'
import {Icon, type IconName} from '@/components/Icon'
import {bottomInset, px2dp, topInset} from '@/components/metrics'
import {remoteImages} from '@/components/remoteImages'
import {Stepper} from '@/components/Stepper'
import {Struck} from '@/components/Struck'
import {color, font, gap, radius} from '@/components/theme'
import type {ScreenProps} from '../routes'

const name = '农家土鸡 现宰现发'
const specification = '净重 1.5kg 左右'

const places: {label: string; icon: IconName}[] = [
  {label: '首页', icon: 'md-home'},
  {label: '购物车', icon: 'ios-cart'},
  {label: '分享', icon: 'ios-share-alt'},
]

/** The draft of a flash sale's page. Only the way back and the choice of a specification work. */
export default function GoodsDetail({navigation}: ScreenProps<'GoodsDetail'>) {
  const [isChoosing, setChoosing] = useState(false)
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={remoteImages.ad1} style={styles.banner} />
        <View style={[styles.band, styles.ends]}>
          <Text style={styles.price}>
            ￥68.00 <Struck>￥98.00</Struck>
          </Text>
          <Text style={styles.fact}>
            限售：<Text style={styles.red}>200份</Text> | 每人限购：
            <Text style={styles.red}>5份</Text>
          </Text>
        </View>
        <Text style={styles.period}>预售时间：2018-06-01 08:00 - 截止时间：2018-06-30 20:00</Text>
        <View style={styles.band}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.fact}>满两只包邮，坏单包赔</Text>
        </View>
        <View style={[styles.band, styles.columns]}>
          <Column title="产品规格" text={specification} />
          <Column title="销售单位" text="只" />
        </View>
        <Text style={styles.heading}>商品详情</Text>
      </ScrollView>
      <Button style={styles.back} onPress={() => navigation.goBack()} aria-label="返回" hitSlop={8}>
        <Icon name="ios-arrow-back" size={18} color="#fff" />
      </Button>
      <View style={styles.foot}>
        {places.map(({label, icon}) => (
          <View key={label} style={styles.place}>
            <Icon name={icon} size={20} color={color.soft} />
            <Text style={styles.placeText}>{label}</Text>
          </View>
        ))}
        <Button style={[styles.verb, styles.add]} onPress={() => setChoosing(true)}>
          <Text style={styles.verbText}>加入购物车</Text>
        </Button>
        <View style={[styles.verb, styles.buy]}>
          <Text style={styles.verbText}>立即购买</Text>
        </View>
      </View>
      <Choice visible={isChoosing} onClose={() => setChoosing(false)} />
    </View>
  )
}

const Column = ({title, text}: {title: string; text: string}) => (
  <View style={styles.column}>
    <Text style={styles.fact}>{title}</Text>
    <Text style={styles.columnText}>{text}</Text>
  </View>
)

const promotions = ['满 100 元减 10 元', '第二件半价']

function Choice({visible, onClose}: {visible: boolean; onClose: () => void}) {
  const [count, setCount] = useState<number | undefined>(1)
  return (
    <Dialog
      visible={visible}
      position="bottom"
      onClose={onClose}
      actions={[{text: '确定', onPress: onClose}]}
    >
      <View style={styles.sheet}>
        <View style={styles.chosen}>
          <Image source={remoteImages.ad1} style={styles.thumbnail} />
          <View style={styles.column}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.price}>￥68.00/只</Text>
          </View>
          <Button onPress={onClose} aria-label="关闭" hitSlop={10}>
            <Icon name="ios-close-circle-outline" size={24} color={color.faint} />
          </Button>
        </View>
        <Text style={styles.label}>规格</Text>
        <View style={styles.ends}>
          <Text style={styles.fact}>{specification}</Text>
          <Stepper value={count} min={1} max={10} isWhole onChange={setCount} />
        </View>
        <Text style={styles.label}>选择促销</Text>
        {promotions.map((text, index) => (
          <View key={text} style={styles.promotion}>
            <Icon
              name={index === 0 ? 'ios-radio-button-on' : 'ios-radio-button-off'}
              size={18}
              color={color.brand}
            />
            <Text style={styles.fact}>{text}</Text>
          </View>
        ))}
      </View>
    </Dialog>
  )
}

const barHeight = 44

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
  page: {paddingBottom: barHeight + bottomInset + gap.m},
  banner: {width: '100%', height: px2dp(250)},
  back: {
    position: 'absolute',
    top: topInset + px2dp(10),
    left: px2dp(10),
    width: px2dp(28),
    height: px2dp(28),
    borderRadius: px2dp(14),
    backgroundColor: 'rgba(0,0,0,0.4)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  band: {padding: gap.m, gap: gap.xs, backgroundColor: color.card},
  ends: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  price: {fontSize: font.xl, fontWeight: 'bold', color: color.price},
  red: {color: color.price},
  fact: {fontSize: font.s, lineHeight: 18, color: color.soft},
  period: {
    height: px2dp(27),
    paddingHorizontal: gap.m,
    backgroundColor: '#ffecec',
    fontSize: font.xs,
    lineHeight: px2dp(27),
    color: color.price,
  },
  name: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  columns: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  column: {flex: 1, gap: gap.xs},
  columnText: {fontSize: font.m, color: color.text},
  heading: {
    marginTop: gap.m,
    padding: gap.m,
    backgroundColor: color.card,
    fontSize: font.m,
    fontWeight: 'bold',
    color: color.text,
  },
  foot: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: barHeight + bottomInset,
    paddingBottom: bottomInset,
    flexDirection: 'row',
    backgroundColor: color.card,
  },
  place: {width: 48, alignItems: 'center', justifyContent: 'center'},
  placeText: {fontSize: font.xs, color: color.soft},
  verb: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  add: {backgroundColor: '#ff9500'},
  buy: {backgroundColor: color.brand},
  verbText: {fontSize: font.m, fontWeight: 'bold', color: '#fff'},
  sheet: {padding: gap.m},
  chosen: {flexDirection: 'row', gap: gap.m},
  thumbnail: {width: px2dp(100), height: px2dp(100), borderRadius: radius.s},
  label: {marginTop: gap.m, fontSize: font.m, fontWeight: 'bold', color: color.text},
  promotion: {marginTop: gap.s, flexDirection: 'row', alignItems: 'center', gap: gap.s},
})
