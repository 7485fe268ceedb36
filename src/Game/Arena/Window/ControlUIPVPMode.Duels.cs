namespace Game;

/// <summary>The way to the duels, and how long their scores last.</summary>
public sealed partial class ControlUIPVPMode
{
    DateTime timeReset;

    static UserDuelMode Duels => GameManager.Instance.dataAccount!.duelMode;
    static ServerManager Server => ServerManager.Instance;

    void ShowDuels()
    {
        friendMode.SetNoti(Modes.CanPlayDuelMode && !Hero.isPlayedDuel || Duels.isNoti);
        Duels.isNoti = false;
        if (timeReset < SceneMainMenu.CurrentTimeServerNowTimeZoneZero) GetTimeReset();
    }

    /// <summary>While the server doesn't tell, the next visit asks again.</summary>
    void GetTimeReset() => Server.ModuleFriend.GetTimeReset((code, time) =>
    {
        if (code != ErrorCode.Success || !UtilityGame.TryReadTime(time, out timeReset) || !this.IsAlive()) return;
        SceneMainMenu.Instance.controlsTimes.RegisterOrOverrideTime(KeyCountTime.TimeResetFriend,
            new(TypeCountTime.Server_GMT_0, timeReset, null, timeRepeatCall: 1), isCallInit: true, id: 0);
    });

    public void PlayAutoMode()
    {
        Hero.isPlayedDuel = true;
        JoinHandshake.Try(Modes.RequireLevelToUnlockDuelMode, PlayAutoMode, StartPlayMode);
    }

    void StartPlayMode() => Server.StopWaiting(() =>
    {
        Duels.SetLastTimeBattle(Hero.GetPVPId(), new(SceneMainMenu.CurrentTimeServerNowTimeZoneZero));
        friendMode.SetNoti(false);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DuelMode);
    });
}
