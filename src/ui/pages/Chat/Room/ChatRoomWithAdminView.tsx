import { ChattingView } from './ChattingView';

/** The room with the service's own account: nothing but the conversation. */
export const ChatRoomWithAdminView = () => <ChattingView moduleType="lesson" />;
