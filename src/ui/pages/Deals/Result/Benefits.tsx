/*
 * Lists the rewards of a completed deal as panels, with amounts read from the matching record. The
 * ranking and cash panels are shown for every lesson type, the career panel for normal and
 * short-term lessons only. Two of the panels lead to other pages and close the current one on the
 * way.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { Panel } from '@/ui/components/layout/Panel';
import { introductionTab } from '@/utils/tabs';

const { _60: pictures } = AppAssets.images.illustration;

/**
 * The scores arrive as text. "1200" is read as 1200 and then given its commas, and "12.7" loses
 * its decimals. Missing or unreadable text parses to NaN, which the || turns into 0.
 */
const points = (text: string | undefined) =>
  Parser.numberWithCommas(Number.parseInt(text ?? '', 10) || 0);

/** What the tutor has got for the deal. */
export function Benefits({ matching }: { matching: LessonMatching }) {
  const navigation = useAppNavigation();
  // The cash is shown as the record holds it; the 5% in the panel is wording and nothing here
  // calculates it. A record without the amount shows zero won.
  const { giftLevel, giftRank, learningContentCash = 0, lessonType } = matching;
  return (
    <>
      <Panel
        image={pictures.trophyup}
        title="선생님 랭킹 점수 및 벨모과외 멤버십 점수 상승"
        description={
          '벨모과외 멤버십 레벨이 오르면\n다양한 멤버십 혜택을 받으실 수 있어요.\n선생님 랭킹이 상승하면\n선생님 목록의 상위에 노출될 확률이 높아져요.'
        }
      >
        <Text style={styles.points}>
          벨모과외 멤버십 점수 <Text style={styles.number}>{points(giftLevel)}점</Text> 적립{'\n'}
          랭킹 점수 <Text style={styles.number}>{points(giftRank)}점 + a</Text> 상승
        </Text>
      </Panel>
      {(lessonType === 'normal' || lessonType === 'short_term') && (
        <Panel
          image={pictures.careercard}
          title="벨모과외 경력 업데이트"
          description={
            '과외 경력이 많을수록 문의율이 올라요.\n내 소개서 관리에서 벨모과외 경력을 관리하여 더 많은\n과외 문의를 받아보세요!'
          }
          button={{
            title: '내 경력 관리 바로가기',
            onPress() {
              // Going back comes first, so that the result page is off the stack and returning
              // from the career page does not land on it again. In the reverse order, goBack would
              // close the page just opened.
              navigation.goBack();
              navigation.navigate('MyLessonTutorDetailPage', {
                initialTabIndex: introductionTab.careers,
              });
            },
          }}
        />
      )}
      <Panel
        image={pictures.bookcash}
        title="학습자료실 캐시 5% 적립"
        description={
          <>
            이용요금의 5%인 <Text style={styles.number}>{Parser.won(learningContentCash)}</Text>이
            캐시로 지급됐어요.{'\n'}벨모과외 멤버십 자료로 수업을 더 효율적으로 준비해보세요.
          </>
        }
        button={{
          title: '학습자료 찾기 바로가기',
          onPress() {
            // The same order as for the career page: leave the result, then open the materials.
            navigation.goBack();
            navigation.navigate('LearningContentMainPage');
          },
        }}
      />
    </>
  );
}

const styles = {
  points: Style({
    t: 'b2-r',
    tx: 'center',
    px: 12,
    py: 8,
    r: 8,
    tColor: Color.Grayscale_8,
    bgColor: Color.ZuzodiRizuz_L3,
  }),
  number: { color: Color.ZuzodiRizuz_D1 },
};
