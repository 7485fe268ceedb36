/*
 * Turns the time of the last battle against this hero into a mark in the menu: AskForNews sends
 * the request, Compare judges the reply and sets isNoti, and HasNews reads it.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Tells the player when others have fought his hero.</summary>
public sealed partial class ServerModuleFriend
{
    static UserDuelMode Duels => Hub.dataAccount!.duelMode;

    [Dot(ArenaMode)]
    static bool HasNews() => Built.Has(DuelMode) && Duels.isNoti;

    public void AskForNews()
    {
        var id = Me;
        if (id != "" && ModeManager.Instance.CanPlayDuelMode)
            GetTimeLastBattle(id, (code, last) =>
            {
                if (code == ErrorCode.Success && TimeText.TryRead(last!.ti, out var time)) Compare(id, last.ss, time);
            });
    }

    static void Compare(string id, int season, DateTime last)
    {
        var isNewSeason = season != Duels.lastSeason;
        // Within one season only a later battle is news; a changed season is news by itself.
        if (!isNewSeason && last <= Duels.GetLastTimeBattle(id).DateTime) return;
        Duels.isNoti = true;
        if (isNewSeason) Duels.lastTimeBattle = [];
        Duels.lastSeason = season;
    }
}
