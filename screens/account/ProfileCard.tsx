import {Image, ImageBackground, StyleSheet, Text, View} from 'react-native'
import type {CustUser} from '@/api/auth'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {remoteImages, thumbnail} from '@/components/remoteImages'
import {font, gap, radius} from '@/components/theme'
import {maskPhone} from '@/core/texts'

interface ProfileCardProps {
  /** Missing while nobody is signed in. */
  custUser?: Partial<CustUser>
  /** What stands there instead. */
  invitation: string
  onPress: () => void
}

export function ProfileCard({custUser, invitation, onPress}: ProfileCardProps) {
  const avatar = custUser?.wechatAvastar
  return (
    <Button onPress={onPress}>
      <ImageBackground source={remoteImages.bg} style={styles.card}>
        <Image source={avatar ? thumbnail(avatar) : remoteImages.app} style={styles.avatar} />
        {custUser ? (
          <>
            <View style={styles.who}>
              <Text style={styles.name} numberOfLines={1}>
                {custUser.nickName || `筵络通-${String(custUser.id).slice(26)}`}
              </Text>
              <View style={styles.phone}>
                <Icon name="ios-call" size={16} color="#fff" />
                <Text style={styles.number}>{maskPhone(custUser.cellphone)}</Text>
              </View>
            </View>
            <Icon name="ios-arrow-forward" size={22} color="#fff" />
          </>
        ) : (
          <Text style={styles.name}>{invitation}</Text>
        )}
      </ImageBackground>
    </Button>
  )
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: gap.l,
    paddingTop: gap.l,
    paddingBottom: gap.l + gap.xl,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
  },
  avatar: {
    width: 64,
    height: 64,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: '#fff',
  },
  who: {flex: 1, gap: gap.xs},
  name: {fontSize: font.xl, fontWeight: 'bold', color: '#fff'},
  phone: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  number: {fontSize: font.m, color: '#fff'},
})
