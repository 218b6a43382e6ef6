import {StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import {MapView} from '@/components/MapView'
import {color, font, gap} from '@/components/theme'
import type {Point} from '@/core/device/map'
import {settings} from '@/core/settings'

interface PartnerMapProps<Partner> {
  partners: Partner[]
  /** What a partner's marker says once it is pressed. */
  factsOf: (partner: Partner) => [label: string, value: string | undefined][]
  onAdd: (partner: Partner) => void
  onMove?: (status: {center: Point}) => void
}

/** Agents or suppliers where they are. It opens on the same place everywhere. */
export const PartnerMap = <Partner extends Point & {id: Id}>(props: PartnerMapProps<Partner>) => (
  <MapView center={settings.partnerMapStart} zoomLevel={18} onStatusChange={props.onMove}>
    {props.partners.map(partner => {
      const facts = props.factsOf(partner)
      return (
        <MapView.Marker
          key={partner.id}
          coordinate={partner}
          color={color.brand}
          title={facts[0][1]}
          onCalloutPress={() => props.onAdd(partner)}
        >
          <MapView.Callout>
            <View style={styles.callout}>
              {facts.map(([label, value]) => (
                <Text key={label} style={styles.text}>
                  {label}
                  {value}
                </Text>
              ))}
              <Text style={styles.add}>点击添加</Text>
            </View>
          </MapView.Callout>
        </MapView.Marker>
      )
    })}
  </MapView>
)

const styles = StyleSheet.create({
  callout: {width: 240, padding: gap.m},
  text: {fontSize: font.m, lineHeight: 20, color: color.text},
  add: {marginTop: gap.xs, fontSize: font.m, fontWeight: 'bold', color: color.link},
})
