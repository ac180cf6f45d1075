/*
 * Lets the member change photo, nickname, gender and town, and shows the login id and phone number
 * without letting them be typed over. The stored user and the edits stay apart: useProfileForm
 * keeps what has been changed, and each field shows its edit or else the stored value. Fields
 * report through change, and the button at the bottom calls save. A nickname that is not good only
 * pales that button; it can still be pressed, so save is reached in that case too.
 */
import { useRef } from 'react';
import { type ScrollViewInstance, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { TextWithButton } from '@/ui/components/buttons/TextWithButton';
import { ShowAlertDialog } from '@/ui/components/dialogs/ShowDialog';
import { FormTitle } from '@/ui/components/forms/FormTitle';
import { NicknameField } from '@/ui/components/forms/NicknameField';
import { ProfileFormInput } from '@/ui/components/forms/ProfileFormInput';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { useIsCramped } from '@/ui/components/layout/useIsCramped';
import { ScrollView } from '@/ui/components/native';
import { AddPhotoButton } from '@/ui/components/photos/AddPhotoButton';
import { RadioButtonItem } from '@/ui/components/selectors/RadioButtonItem';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { OpenURL } from '@/utils/openUrl';
import { Parser } from '@/utils/Parser';

import { isGoodNickname } from './profileForm';
import { useProfileForm } from './useProfileForm';

/**
 * The code is what gets compared with the member's gender and stored as the edit; the name is only
 * shown.
 */
const genders = [
  { code: 'F', name: '여자' },
  { code: 'M', name: '남자' },
] as const;

/**
 * Waits for the user before the form mounts, so useProfileForm has one from its first render.
 * Until then an empty page with the same title stands in.
 */
export default function ModifyMyProfilePage() {
  const { user } = useLoginUser({ needFetch: true, required: true });
  return user ? <ProfileForm user={user} /> : <PageView title="내 정보 수정" />;
}

function ProfileForm({ user }: { user: LoginUser }) {
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();
  const { edits, change, save } = useProfileForm(user, showToast);
  // The defaults apply only to undefined. A nickname cleared to '' therefore stays empty in the
  // field and does not jump back to the stored one.
  const { nickname = user.nickname ?? '', gender = user.gender, address = user.address } = edits;
  // Setting the edit back to undefined, as the delete button does, brings the stored picture back.
  const photo = edits.photo ?? user.primaryProfileImage;
  // Tutors see no town field, and their nickname is not marked as required.
  const isTutor = user.userRole === 'tutor';
  // Held so that a fault in the nickname can scroll the page: on a cramped screen it moves to 100,
  // which pushes the photo up and makes room for the message under the field.
  const page = useRef<ScrollViewInstance>(null);
  const isCramped = useIsCramped();

  // Used for the text and its button alike, so a press on either opens the choice, starting from
  // the town now shown.
  const pickTown = () =>
    navigation.navigate('SelectSingleTownAddressPage', {
      initialValue: address,
      // The choice becomes an edit like any other field's.
      onComplete: (chosen) => change({ address: chosen }),
    });
  // The phone number cannot be changed in this form; the dialog explains that and leads to the
  // customer centre.
  const askForOtherPhone = () =>
    ShowAlertDialog(navigation, {
      title: '휴대폰 번호 변경이 필요하신가요?',
      description: '카카오톡 고객센터로 연결됩니다.',
      buttonTitle: '고객센터 연결',
      buttonColor: Color.ZuzodiRizuz,
      onButtonPress: () => OpenURL(settings.customerCentre),
    });

  return (
    <PageView
      withKeyboard
      title="내 정보 수정"
      style={Layout.noPadding}
      toast={toast}
      toastPosition={ABOVE_BUTTON}
    >
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <AddPhotoButton
          imageUrl={photo?.fileUrl}
          onPhotoSelected={(picked) => change({ photo: picked })}
          // Only a new photo can be taken away again.
          onPressDelete={edits.photo && (() => change({ photo: undefined }))}
          style={styles.photo}
        />
        <View style={styles.field}>
          <FormTitle isRequired={!isTutor}>닉네임</FormTitle>
          <NicknameField
            value={nickname}
            known={user.nickname}
            onChange={(text) => change({ nickname: text })}
            showToast={showToast}
            onFaultShown={() => isCramped && page.current?.scrollTo({ y: PHOTO })}
          />
        </View>
        <View role="radiogroup" aria-label="성별" style={styles.field}>
          <FormTitle>성별</FormTitle>
          <Row style={styles.genders}>
            {genders.map(({ code, name }) => (
              <Row
                key={code}
                role="radio"
                aria-checked={gender === code}
                aria-disabled={!!user.gender}
                style={Layout.fit}
                onPress={user.gender ? undefined : () => change({ gender: code })}
              >
                <RadioButtonItem disabled name={name} selected={gender === code} />
              </Row>
            ))}
          </Row>
        </View>
        {!isTutor && (
          <View style={styles.field}>
            <FormTitle isRequired>거주지역</FormTitle>
            <TextWithButton
              {...quiet}
              buttonText="수정"
              onPress={pickTown}
              onButtonPress={pickTown}
            >
              {Parser.townText(address)}
            </TextWithButton>
          </View>
        )}
        {!!user.loginId && (
          <View style={styles.field}>
            <FormTitle>아이디</FormTitle>
            <ProfileFormInput disabled label="아이디" value={user.loginId} />
          </View>
        )}
        <View style={styles.field}>
          <FormTitle>휴대폰 번호</FormTitle>
          <ProfileFormInput disabled label="휴대폰 번호" value={user.phoneNumber}>
            <TextButton {...quiet} isSmall title="변경" onPress={askForOtherPhone} />
          </ProfileFormInput>
        </View>
      </ScrollView>
      <TextButton
        title="저장"
        style={styles.save}
        buttonColor={
          isGoodNickname(nickname, user.nickname) ? Color.ZuzodiRizuz : Color.ZuzodiRizuz_L1
        }
        onPress={save}
      />
    </PageView>
  );
}

/**
 * Keeps the toast 60 above the bottom, where the save button stands.
 */
const ABOVE_BUTTON = { b: 60 };
/** What small screens can do without, so that the reason below the nickname shows. */
const PHOTO = 100;

const styles = {
  content: Style({ px: 16, py: 12, g: 24 }),
  photo: Style({ self: 'center' }),
  field: Style({ g: 8 }),
  genders: Style({ g: 8 }),
  save: Style({ m: 16 }),
};
