import { deviceDatabase, type RecordOf } from '@/platform/database';
import type { Id } from '@/utils/ids';

import { userFile, UserSchema } from './sessionFiles';
import { changeRecords, saveRecords } from './store';

export type DeviceUser = RecordOf<typeof UserSchema>;
type UserFields = Partial<Omit<DeviceUser, 'id'>>;

const getDatabaseInstance = () => deviceDatabase.open(userFile);

/** The member who is signed in on this device. */
export const UserService = {
  getDatabaseInstance,

  /** Fails when the device does not tell: that is not to say that nobody is signed in. */
  async getLoginUser(): Promise<DeviceUser | undefined> {
    const [user] = await (await getDatabaseInstance()).all(UserSchema);
    return user;
  },

  /** Fails when the device keeps the earlier user. */
  saveUser: (id: Id, fields: UserFields): Promise<void> =>
    changeRecords(getDatabaseInstance, async (records) => {
      await records.delete(UserSchema);
      await records.create(UserSchema, {
        id: String(id),
        nickname: fields.nickname ?? '',
        userRole: fields.userRole ?? '',
        primaryProfileImageUrl: fields.primaryProfileImageUrl,
        fcmToken: fields.fcmToken,
      });
    }),

  /**
   * Tells whether the device keeps the user. A busy one is asked once more, and nobody waits for
   * it.
   */
  async keepUser(id: Id, fields: UserFields): Promise<boolean> {
    const save = () => UserService.saveUser(id, fields);
    try {
      await save();
      return true;
    } catch (error) {
      console.log('device storage', error);
      void save().catch((again: unknown) => console.log('device storage', again));
      return false;
    }
  },

  /** Takes the fields that are not empty. */
  updateUser: (fields: UserFields): Promise<void> =>
    saveRecords(getDatabaseInstance, async (records) => {
      const [user] = await records.all(UserSchema);
      if (!user) return;
      await records.delete(UserSchema);
      await records.create(UserSchema, {
        id: user.id,
        nickname: fields.nickname || user.nickname,
        userRole: fields.userRole || user.userRole,
        primaryProfileImageUrl: fields.primaryProfileImageUrl || user.primaryProfileImageUrl,
        fcmToken: fields.fcmToken || user.fcmToken,
      });
    }),

  /** Fails when the device still holds the user; `deleteFile` is the last resort then. */
  deleteUser: (): Promise<void> =>
    changeRecords(getDatabaseInstance, (records) => records.delete(UserSchema)),

  deleteFile: (): Promise<void> => deviceDatabase.delete(userFile.name),
};
