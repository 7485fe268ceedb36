/*
 * Checks what the end of a battle offers a hero who could grow: which doors ControlUIStronger
 * shows, when a mark hangs on one, and where pressing confirm alone leads. The tests with a scene
 * win a fight through StageFight first, then change the purse, the progress or the levels, and
 * have the hints worked out again before reading them. The last test needs no scene, since it
 * hands plain numbers to CanLearn.
 */
using static Game.TypeResourcesValue;
using static Game.TypeWindowInMainMenu;

/// <summary>What the end of a battle says about growing.</summary>
public class StrongerTests
{
    /// <summary>Whatever could be raised.</summary>
    [Fact]
    public void Who_only_presses_Enter_goes_on_from_stage_to_stage()
    {
        using var player = new Player();
        for (var stage = 0; stage < 2; stage++)
        {
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, stage, []);
            new StageFight(player).Win();
            player.Game.RunUntil(() =>
            {
                // The tap is part of the condition, so confirm is pressed again at each check
                // until the main menu is there.
                Controls.Tap(Controls.Confirm);
                return Scenes.Current == "mainMenu";
            }, 20);
            player.Game.Run(1.2);
            // His new level is celebrated first.
            if (PopupManager.Instance.currentPopup == PopupType.BonusLevelUp) player.Game.Keys("!");
            Assert.Equal(MapSelect, Navigator.currentWindow);
        }
    }

    /// <summary>A mark says what can be paid now.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_doors_are_the_same_after_victory_and_defeat(bool isWin)
    {
        using var fight = new StageFight();
        fight.Win();
        fight.Game.Run(2);
        // The fight was won in both cases; turning only this flag keeps scene, purse and progress
        // the same for the two.
        fight.Battle.isWinGame = isWin;
        var hints = Scenes.Find<ControlUIStronger>()!;
        hints.InitStronger();
        Assert.Equal("gear skill! ", Told());
        Spend(Gold);
        Spend(Soul);
        Assert.Equal("gear skill ", Told());
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 4, 3, 60, 60, 0, 0);
        hints.InitStronger();
        Assert.Equal("gear skill jewels ", Told());

        // Takes the whole amount he holds, so nothing can be paid afterwards and the marks must go
        // while the doors stay.
        void Spend(TypeResourcesValue currency) =>
            fight.Player.Ledger.SubResource(TypeResources.Resources, (int)currency, fight.Player.Has(currency), "test", "");

        string Told() => Way("gear", hints.upgrade, hints.notiUpdate) + Way("skill", hints.skill, hints.notiSkill) + Way("jewels", hints.accessory);

        // A hidden door adds nothing, a marked one its name and "!". So "gear skill! " means two
        // doors, with the mark on the second only.
        static string Way(string name, SceneObject way, SceneObject? mark = null) => way.Shown ? name + (mark is { Shown: true } ? "! " : " ") : "";
    }

    /// <summary>From level 50 on each fight paid for one step of some piece, and the mark led him off the road for it.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(8, true)]
    public void Gear_calls_once_it_will_be_felt(int steps, bool isCalled)
    {
        const int level = 50;
        using var fight = new StageFight();
        fight.Win();
        fight.Game.Run(2);
        fight.Player.SetLevel(2 * level);
        var gear = new HeroGrowth().Gear;
        foreach (var piece in gear.Values) piece.LevelEquip.SetLevel(level);
        // The gold is the weapon's price from level 50 to 50 + steps: enough to reach 51 brings no
        // mark, enough to reach 58 does.
        fight.Player.Put(Gold, gear[EquipmentType.Weapon].PriceTo(level + steps)[0].value);
        var hints = Scenes.Find<ControlUIStronger>()!;
        // Switching the object off and on makes the hints look at the new gold without a call to
        // InitStronger.
        hints.Object.On = false;
        hints.Object.On = true;
        Assert.Equal(isCalled, hints.notiUpdate.On);
    }

    /// <summary>
    /// CanLearn takes a flat list of pairs, so levels 9, 9, 10 become 0, 9, 100, 9, 200, 10. The
    /// second and third rows differ only in the 8 at index 7, and that alone turns the answer.
    /// </summary>
    [Theory]
    [InlineData(true, 9, 9, 9, 9, 9, 9, 9, 9, 9)]
    [InlineData(false, 9, 9, 10, 9, 12, 9, 9, 9, 9, 9)]
    [InlineData(true, 9, 9, 10, 9, 12, 9, 9, 8, 9, 9)]
    public void Who_has_skills_to_raise_is_told(bool isTold, params int[] levels) =>
        Assert.Equal(isTold, ControlUIStronger.CanLearn([.. levels.SelectMany((level, i) => new[] { i * 100, level })]));
}
