using System.Text.RegularExpressions;
using static Game.TypeMode;

/// <summary>Whenever the window is closed after the last blow, the next start finds all that the result would have told.</summary>
public partial class LastBlowTests
{
    const int SlowMotion = 100, ResultShown = 410;

    static readonly DateTime nextStart = new(2026, 1, 5, 12, 5, 0, DateTimeKind.Utc);

    public static readonly MatrixTheoryData<TypeMode, bool> Ends =
        new([PVEMode, RaidMode, SurvivalMode, TrickMode, PVPMode, Ladder, AutoDuelMode, AutoEventRaid], [true, false]);

    [Theory, MemberData(nameof(Ends))]
    public void What_it_brings_is_there_at_the_next_start(TypeMode mode, bool isWin)
    {
        var whole = Saved(mode, isWin, null);
        foreach (var frames in (ReadOnlySpan<int>)[1, SlowMotion, ResultShown]) Assert.Equal(whole, Saved(mode, isWin, frames));
    }

    /// <summary>The whole save, as the next visit to the menu leaves it.</summary>
    /// <param name="closed">So many frames after the last blow; nothing for who goes home from the result.</param>
    static List<string> Saved(TypeMode mode, bool isWin, int? closed)
    {
        using var player = Player.InMenu();
        (player.Device.slotReviveGem, player.Device.timeAutoTotal) = (1, 600);
        FightServer.Instance.GetTimeEndLadder(static (_, _) => { });
        AnyFight.Begin(mode);
        AnyFight.End(isWin);
        if (closed is { } frames) player.Game.Frames(frames);
        else AnyFight.GoHome();
        player.Game.Later(nextStart - Clock.Utc);
        player.ReturnKilled();
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        return [.. Preferences.Keys("").Select(key => $"{key}: {SeenDuels().Replace(Preferences.Text(key), "")}{Preferences.Whole(key)}")];
    }

    /// <summary>The fallen is asked whether he stands up again. What he has gathered is his, whatever he answers, and once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_the_fallen_has_gathered_is_his(bool answers)
    {
        using var player = Player.InMenu();
        player.Device.slotReviveGem = 2;
        AnyFight.Begin(PVEMode);
        var gold = player.Has(TypeResourcesValue.Gold);
        AnyFight.End(isWin: false);
        player.Game.Frames(ResultShown);
        Assert.True(ManagerModeBase.Instance.controlUI!.controlUIContinue!.IsOpened);
        if (answers)
        {
            ManagerModeBase.Instance.NoRevive();
            player.Game.Run(1);
        }
        player.ReturnKilled();
        Assert.Equal(gold + 40, player.Has(TypeResourcesValue.Gold));
    }

    /// <summary>Who hasn't seen the score of a duel finds it among the news.</summary>
    [GeneratedRegex("""(?<="duelMode":.*)"lastTimeBattle":\[.*?\],(?="isNoti")""")]
    private static partial Regex SeenDuels();
}
