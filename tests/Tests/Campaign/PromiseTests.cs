/*
 * Compares what the game tells of a stage with what it then gives: the rewards on the card, the
 * stars lit during the fight and the words on the result screen. The stars depend on the time
 * left, so the tests place the clock by setting TotalTimePlay to timeToFinish minus the seconds
 * that shall remain, and then end the fight. Those that call CheckToWin themselves set isWinGame
 * first and wait for canBackToMenu before they read the result.
 */
using static Game.TypeResourcesValue;

/// <summary>What is told about a stage before, during and after the fight, and what it gives.</summary>
public class PromiseTests
{
    /// <summary>Frames from before the second in which the third star is lost until after it.</summary>
    public static TheoryData<int, bool> Moments => [.. from frame in Enumerable.Range(0, 10) from hurries in (bool[])[false, true] select (20 + 9 * frame, hurries)];

    [Theory]
    [InlineData(TypeLevelMap.Normal, 3)]
    [InlineData(TypeLevelMap.Normal, 2)]
    [InlineData(TypeLevelMap.Hard, 1)]
    public void The_card_names_what_three_stars_bring_and_the_result_what_has_come(TypeLevelMap difficulty, int stars)
    {
        using var player = Player.InMenu(20);
        // Three stars on Normal open the same stage on Hard, which the last row needs.
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 0, 3, 60, 60, 0, 0);
        var menu = SceneMainMenu.Instance.controlsUI;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.MapSelect);
        menu.controlRequestMap!.RequestSelectMap(difficulty, 0, 0);
        var (gold, exp) = (Number(menu.controlRequestMap.txtRewardGold), Number(menu.controlRequestMap.txtRewardExp));
        player.Game.Press("Fight");
        using var fight = new StageFight(player);
        var (battle, before) = (fight.Battle, player.Has(Gold));
        // The clock is set only when one enemy is left, so the length of the real fight has no say
        // in the number of stars.
        fight.FightUntil(() => battle.TotalEnemyRemaining == 1);
        // The inner choice is the time left. All of it gives three stars; exactly timeTo3Star
        // gives two already, and exactly timeTo2Star gives one, so a star needs more time than its
        // limit.
        battle.TotalTimePlay = battle.timeToFinish - (stars == 3 ? battle.timeToFinish : stars == 2 ? battle.timeTo3Star : battle.timeTo2Star);
        fight.Win();

        // Three stars bring the whole reward, two a half and one a third: 4 - 3 = 1, 4 - 2 = 2, 4
        // - 1 = 3. The integer division rounds down.
        var share = 4 - stars;
        Assert.Equal(before + battle.goldEndGame + gold / share, player.Has(Gold));
        var result = (ControlUIPVEWinLose)fight.Screen.controlUIWinLose;
        Assert.Equal((Told(gold), Told(exp)), (result.prizeGold.Text, result.prizeExp.Text));
        Assert.Equal(stars < 3, result.lbTooSlow.Shown);
        if (stars == 3) return;
        var left = battle.timeToFinish - battle.TotalTimePlay + Number(result.lbTooSlow);
        // The label tells by how many seconds the next star was missed. Added to the time left,
        // they must reach one second above the limit, since the limit itself is too late.
        Assert.Equal((stars == 2 ? battle.timeTo3Star : battle.timeTo2Star) + 1, left);

        string Told(int all) => stars == 3 ? $"{all}" : $"{UtilityGame.ConvertKMT(all / share)}/{UtilityGame.ConvertKMT(all)}";
    }

    /// <summary>
    /// Ten moments, from 20 to 101 frames, each with and without hurrying through the result:
    /// twenty cases.
    /// </summary>
    [Theory, MemberData(nameof(Moments))]
    public void A_star_that_is_lit_at_the_last_blow_is_won_and_no_other(int frames, bool hurries)
    {
        using var fight = new StageFight();
        var (battle, game) = (fight.Battle, fight.Game);
        game.Run(1);
        // Starts six seconds above the limit of the third star, so the earlier moments fall before
        // its loss and the later ones after it.
        battle.TotalTimePlay = battle.timeToFinish - battle.timeTo3Star - 6;
        game.Frames(frames);
        // Has to be counted before the last blow, as this is what the player saw when he won.
        var lit = fight.Screen.starsLeft!.lit.Count(star => star.Shown);
        // The flag and CheckToWin together end the fight as a victory without anybody having to be
        // felled.
        battle.isWinGame = true;
        battle.CheckToWin();
        // Hurrying is possible once the key prompt is shown. The extra frames let more time pass
        // after the victory, which must not cost a star.
        if (hurries) game.RunUntil(() => fight.Screen.anyKey!.On, 10);
        if (hurries) game.Frames(frames);
        if (hurries) battle.Hurry();
        game.RunUntil(() => battle.canBackToMenu, 10);
        Assert.Equal(lit, battle.Stars);
        // So near its limit the result has something to say about the third star, won or not.
        Assert.True(fight.Screen.controlUIWinLose is ControlUIPVEWinLose { lbTooSlow.Object.On: true });
    }

    /// <summary>It stood below half of all quick victories.</summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void Only_a_star_of_the_very_last_second_is_called_so(int left, bool isLast)
    {
        using var fight = new StageFight();
        var battle = fight.Battle;
        // Runs before the clock is set, so this second takes nothing from the margin under test.
        fight.Game.Run(1);
        battle.TotalTimePlay = battle.timeToFinish - battle.timeTo3Star - left;
        battle.isWinGame = true;
        battle.CheckToWin();
        fight.Game.RunUntil(() => battle.canBackToMenu, 10);
        // Both rows win three stars; only the label differs. It appears with 5 seconds to spare
        // and is gone with 6.
        Assert.Equal((3, isLast), (battle.Stars, ((ControlUIPVEWinLose)fight.Screen.controlUIWinLose).lbTooSlow.Shown));
    }

    /// <summary>Survival was open for twenty minutes before anybody heard of it.</summary>
    [Fact]
    public void A_victory_says_once_what_it_has_opened()
    {
        using var player = Player.InMenu(20);
        // Both rounds use the same player, so the second is a repeated win of the same stage and
        // must keep silent about Survival.
        foreach (var isFirst in (bool[])[true, false])
        {
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 9, []);
            StageFight fight = new(player);
            fight.Win();
            Assert.Equal(isFirst, fight.Screen.controlUIWinLose is ControlUIPVEWinLose { lbTooSlow: { Shown: true, Text: "Open now: Survival" } });
            // The next round starts its stage from the menu, so the player has to be back there
            // first.
            player.EnterMenu();
        }
    }

    [Fact]
    public void A_star_shines_for_as_long_as_stands_below_it()
    {
        using var fight = new StageFight();
        var (battle, game) = (fight.Battle, fight.Game);
        battle.TotalTimePlay = battle.timeToFinish - battle.timeTo3Star - 10;
        // Gives the screen a second to show the countdown for the clock just set; the label is
        // read only afterwards.
        game.Run(1);
        // Stops one second short of the announced time, where the third star must still be in
        // reach. The next second has to take it.
        game.Run(Number(fight.Screen.starsLeft.nextFor) - 1);
        Assert.Equal(3, battle.StarsInReach);
        game.Run(1);
        Assert.Equal(2, battle.StarsInReach);
    }

    /// <summary>Also of "12.9K".</summary>
    static int Number(Label label)
    {
        // Drops all but digits and dots, so "12.9K" becomes 12.9 and then 12900, and a number
        // inside a sentence can be read too. Two numbers in one label would run together, and a
        // label without digits makes Parse throw. Rounding removes the small error of the
        // multiplication.
        var digits = string.Concat(label.Text.Where(static sign => char.IsDigit(sign) || sign == '.'));
        return (int)Math.Round(double.Parse(digits, System.Globalization.CultureInfo.InvariantCulture) * (label.Text.EndsWith('K') ? 1000 : 1));
    }
}
