using static Game.ErrorCode;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The way to the duels, and how long their scores last.</summary>
public sealed partial class ControlUIPVPMode
{
    DateTime timeReset;

    static GameManager Hub => GameManager.Instance;
    static PopupManager Popups => PopupManager.Instance;

    void ShowDuels()
    {
        var news = Hub.dataAccount!.duelMode;
        friendMode.SetNoti(Modes.CanPlayDuelMode && !Hero.isPlayedDuel || news.isNoti);
        news.isNoti = false;
        if (timeReset < SceneMainMenu.CurrentTimeServerNowTimeZoneZero) GetTimeReset();
    }

    /// <summary>While the server doesn't tell, the next visit asks again.</summary>
    void GetTimeReset() => ServerManager.Instance.ModuleFriend.GetTimeReset((code, time) =>
    {
        if (code != Success || !UtilityGame.TryReadTime(time, out timeReset)) return;
        SceneMainMenu.Instance.controlsTimes.RegisterOrOverrideTime(KeyCountTime.TimeResetFriend,
            new(TypeCountTime.Server_GMT_0, timeReset, null, timeRepeatCall: 1), isCallInit: true, id: 0);
    });

    public void PlayAutoMode()
    {
        if (Hub.NotLogged())
        {
            LoginRequired();
            return;
        }
        Hero.isPlayedDuel = true;
        var required = Modes.RequireLevelToUnlockDuelMode;
        if (!Hub.HeroLv.IsUnlockRequiredLevel(required - 1))
        {
            Popups.OpenNotification($"{UtilityGame.ModeNeedsLevel} {required}");
            return;
        }
        Popups.OpenWaiting(UtilityGame.Waiting);
        ServerManager.Instance.CheckValidJoinPVP(Hero.GetPVPId(), Hero.namePVP, code => Popups.CloseWaiting(() => Enter((ErrorCode)code)));
    }

    void Enter(ErrorCode code)
    {
        if (code == Version_Old) Popups.OpenNotification(UtilityGame.UpdateVersion);
        else if (code == Change_Name || Hero.namePVP == "") Navigator.OpenPopupAndCloseParent(InputNamePVP);
        else if (code == Success) StartPlayMode();
        else if (code == Login_Required) LoginRequired();
        else Popups.OpenNotification(code == Maintain ? UtilityGame.ServerMaintain : UtilityGame.DisconnectServer);
    }

    void LoginRequired() => Popups.OpenNotification(UtilityGame.LoginGoogle, actionClose: () => Navigator.OpenPopupAndCloseParent(Login));

    void StartPlayMode()
    {
        Hub.dataAccount!.duelMode.SetLastTimeBattle(Hero.GetPVPId(), new(SceneMainMenu.CurrentTimeServerNowTimeZoneZero));
        friendMode.SetNoti(false);
        Navigator.OpenPopupAndCloseParent(DuelMode);
    }
}
