import {StyleSheet, Text, View} from 'react-native'
import {ShelfStatus, type SuppliedProduct} from '@/api/factoryProducts'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'
import {parseDate} from '@/core/dates'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import {urlOf} from '@/parts/photos/urlOf'
import {tiersOf} from './tiers'

interface SuppliedRowProps {
  product: SuppliedProduct
  onPicture: (url: string) => void
  /** Puts it on the shelf or takes it off. */
  onStatus: (status: number) => void
  onDelete: () => void
  onEdit: () => void
}

/** A product as its supplier sees it; a green name says that it has just been changed. */
export function SuppliedRow(props: SuppliedRowProps) {
  const {product, onPicture, onStatus, onDelete, onEdit} = props
  const {name, specification, startBatchUnitName: unit, updateTime, status} = product
  const url = urlOf(product.imgs?.[0])
  return (
    <View style={styles.row}>
      <GoodsLine
        picture={
          <GoodsPicture url={url} size={90} onPress={url ? () => onPicture(url) : undefined} />
        }
        name={<Text style={isFresh(updateTime) && styles.fresh}>{name}</Text>}
        specification={specification}
        facts={[
          `销售单位 ${unit}`,
          ...tiersOf(product)
            .filter(({count, price}) => Number(count) && Number(price))
            .map(({count, price}) => (
              <Text key={count}>
                {`>=${count} ${unit} `}
                <Text style={styles.price}>￥{price}</Text>
              </Text>
            )),
        ]}
        foot={
          <View style={styles.buttons}>
            {status === ShelfStatus.offShelf ? (
              <>
                <OutlineButton text="删除" tint={color.price} onPress={onDelete} />
                <OutlineButton
                  text="上架商品"
                  tint={color.ok}
                  onPress={() => onStatus(ShelfStatus.onShelf)}
                />
              </>
            ) : (
              <OutlineButton text="下架" onPress={() => onStatus(ShelfStatus.offShelf)} />
            )}
            <OutlineButton text="编辑" tint={color.link} onPress={onEdit} />
          </View>
        }
      />
    </View>
  )
}

const sixHours = 6 * 3_600_000

const isFresh = (updateTime: string) =>
  (parseDate(updateTime)?.getTime() ?? 0) > Date.now() - sixHours

const styles = StyleSheet.create({
  row: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: color.line},
  fresh: {color: color.ok},
  price: {fontWeight: 'bold', color: color.price},
  buttons: {
    marginTop: gap.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: gap.s,
  },
})
