/*
 * Gives a list of tournament players the viewer's friendships, and reports the outcome of a friend
 * request in a message box.
 */
import { useFriendships } from '@/components/chess/challenge/useFriendships';
import { failureText } from '@/services/logging/failureText';
import { tellInBox } from '@/services/messageBox';

/** The viewer's friends among the players, and the way to make more. Nobody for company accounts. */
export function useTournamentFriends(uid: string | null) {
  const { friendshipWith, askFriend } = useFriendships(uid);
  // Stands after the hook, which must be called on each render whether or not there is a uid.
  if (!uid) return undefined;
  return {
    friendshipWith,
    askFriend: (target: string, name: string) =>
      void askFriend(target, {
        // False is no failure here: the two are friends at once, with no confirmation to wait for.
        onAnswer: (isSent) =>
          isSent
            ? tellInBox('İstek Gönderildi', `${name} isteğini onaylayınca arkadaş listende görünecek.`)
            : tellInBox(
                'Arkadaş Oldunuz 🎉',
                `${name} ile artık arkadaşsınız — satranç merkezinden meydan okuyabilirsin.`,
              ),
        onFailure: (error) => tellInBox('Gönderilemedi', failureText(error, 'Bir hata oluştu.')),
      }),
  };
}
