import { addTutor } from '../roles/lesson/introduction';
import type { Town } from '../town';
import { addMember, daysAgo, picture } from './build';

/** Has an account as a tutor, and nothing else yet. */
export function addNewTutor(town: Town) {
  const account = addMember(town, 'tutor', {
    id: '105',
    nickname: '새봄쌤',
    phoneNumber: '01000000105',
    gender: 'F',
    createdAt: daysAgo(0),
    authentications: [],
  });
  addTutor(town, account, { lessonRequirementState: 'not_needed' });
}

const drive = (id: string) => ({ storageUrl: `https://drive.example/${id}`, isAgree: true });

/** One video for each end that a review can come to, and one that is under review. */
export function addVideos(town: Town, tutorId: string) {
  town.tutors.get(tutorId)!.classInfo.videos = [
    { id: 9201, ...drive('debate'), managerName: '벨모 담당자' },
    {
      id: 9202,
      ...drive('first-lesson'),
      managerName: '벨모 담당자',
      rejectedAt: daysAgo(2),
      rejectComment: '교재의 사진이 화면에 그대로 나와요. 가린 뒤 다시 올려주세요.',
    },
    {
      id: 9203,
      ...drive('picture-book'),
      managerName: '벨모 담당자',
      publishedAt: daysAgo(20),
      title: '그림책으로 여는 첫 영어 수업',
      videoUrl: 'https://video.example/picture-book',
      thumbnailImageUrl: picture('note').fileUrl,
    },
  ];
}
