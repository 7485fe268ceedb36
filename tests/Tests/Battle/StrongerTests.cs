using static Game.TypeResourcesValue;
using static Game.TypeWindowInMainMenu;

/// <summary>What the end of a battle says about growing.</summary>
public class StrongerTests
{
    [Fact]
    public void Who_only_presses_Enter_is_led_once_to_what_he_can_raise()
    {
        using var player = new Player();
        TypeWindowInMainMenu[] ways = [TypeWindowInMainMenu.Skill, Update, MapSelect];
        for (var stage = 0; stage < ways.Length; stage++)
        {
            MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, stage, []);
            new StageFight(player).Win();
            player.Game.RunUntil(() =>
            {
                Controls.Tap(Controls.Confirm);
                return Scenes.Current == "mainMenu";
            }, 20);
            player.Game.Run(1.2);
            // His new level is celebrated first.
            if (PopupManager.Instance.currentPopup == PopupType.BonusLevelUp) player.Game.Keys("!");
            Assert.Equal(ways[stage], SceneMainMenu.Instance.controlsUI.controllerPanel.currentWindow);
            player.Game.Keys("!");
        }
        Assert.Equal((EquipmentStat.LevelsEachStep, 1), (player.Hero.itemWeapon.level, player.Hero.skillData.Single(skill => skill.isEquip).level));
    }

    [Fact]
    public void A_victory_speaks_only_of_what_can_be_paid()
    {
        using var fight = new StageFight();
        fight.Win();
        fight.Game.Run(2);
        var hints = Scenes.Find<ControlUIStronger>()!;
        Assert.Equal("skill! ", Told());
        Spend(Gold);
        Spend(Soul);
        Assert.Equal("", Told());
        fight.Battle.isWinGame = false;
        hints.InitStronger();
        Assert.Equal("gear skill ", Told());

        void Spend(TypeResourcesValue currency) =>
            fight.Player.Ledger.SubResource(TypeResources.Resources, (int)currency, fight.Player.Has(currency), "test", "", save: true);

        string Told() => Way("gear", hints.upgrade, hints.notiUpdate) + Way("skill", hints.skill, hints.notiSkill) + Way("jewels", hints.accessory);

        static string Way(string name, SceneObject way, SceneObject? mark = null) => way.Shown ? name + (mark is { Shown: true } ? "! " : " ") : "";
    }

    [Theory]
    [InlineData(true, 9, 9, 9, 9, 9, 9, 9, 9, 9)]
    [InlineData(false, 9, 9, 10, 9, 12, 9, 9, 9, 9, 9)]
    [InlineData(true, 9, 9, 10, 9, 12, 9, 9, 8, 9, 9)]
    public void Who_has_skills_to_raise_is_told(bool isTold, params int[] levels) =>
        Assert.Equal(isTold, ControlUIStronger.CanLearn([.. levels.SelectMany((level, i) => new[] { i * 100, level })]));
}
