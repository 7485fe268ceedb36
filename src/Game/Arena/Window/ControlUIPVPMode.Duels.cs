/*
 * Runs the card of the duels in three steps. ShowDuels sets the mark and asks the server for the
 * reset time if the known one has passed. The answer registers a countdown that calls
 * RemainingTimeReset, which asks again at zero. PlayAutoMode is the way into the duels and passes
 * through several checks before StartPlayMode opens them.
 */
namespace Game;

/// <summary>The card of the duels, and how long their scores last.</summary>
public sealed partial class ControlUIPVPMode
{
    /// <summary>When the scores begin anew, and for which of these times the server was asked again.</summary>
    DateTime timeReset, asked;

    static UserDuelMode Duels => Hub.dataAccount!.duelMode;
    static ServerManager Server => ServerManager.Instance;

    void ShowDuels()
    {
        // A waiting isNoti shows the mark even on a locked or played mode. It is read before the
        // next line clears it, so it counts once.
        friendMode.SetNoti(Modes.CanPlayDuelMode && !Hero.isPlayedDuel || Duels.isNoti);
        Duels.isNoti = false;
        if (timeReset < Today.Now) GetTimeReset();
    }

    /// <summary>Without an answer the next visit asks again.</summary>
    void GetTimeReset() => Server.ModuleFriend.GetTimeReset((code, time) =>
    {
        if (code != ErrorCode.Success || !TimeText.TryRead(time, out timeReset) || !this.IsAlive() || SceneMainMenu.IsNull) return;
        SceneMainMenu.Instance.controlsTimes.RegisterOrOverrideTime(KeyCountTime.TimeResetFriend,
            new(TypeCountTime.Server_GMT_0, timeReset, RemainingTimeReset, timeRepeatCall: 1), isCallInit: true, id: 0);
    });

    void RemainingTimeReset(TimeSpan remaining)
    {
        timeResetFriend.Text = remaining > TimeSpan.Zero ? Localize.Text("remaining_reset", TimeText.Left(remaining)) : "";
        // The countdown may call this again after zero. Remembering the time in asked allows one
        // request for each reset time, even if the server repeats the same one.
        if (remaining > TimeSpan.Zero || asked == timeReset) return;
        asked = timeReset;
        GetTimeReset();
    }

    public void PlayAutoMode()
    {
        if (Hub.NotLogged())
        {
            JoinHandshake.AskForProfile(PlayAutoMode);
            return;
        }
        Hero.isPlayedDuel = true;
        JoinHandshake.Try(Modes.RequireLevelToUnlockDuelMode, PlayAutoMode, StartPlayMode, isForAll: true);
    }

    void StartPlayMode() => Server.StopWaiting(() => JoinHandshake.Dare(() =>
    {
        Duels.SetLastTimeBattle(Hero.GetPVPId(), new(Today.Now));
        friendMode.SetNoti(false);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DuelMode);
    }));
}
