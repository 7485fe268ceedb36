/*
 * Drives the running game with keys, taps and button names, then reads what its widgets show. The
 * page tests start from AtThePages, which opens the hero window at a chosen hero and hands the
 * player over for the caller to dispose. The last test begins in a fight instead and goes from the
 * win to the unlock popup, then to the menu or to the trial scene. Pages looks its window up in
 * the current menu scene, so AtThePages has to run first.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Heroes introduce themselves.</summary>
public class HeroPageTests
{
    static ControlUICharacterCollection Pages => SceneMainMenu.Instance.controlsUI.characterInfo!.pages;

    static Player AtThePages(int hero)
    {
        var player = new Player();
        player.Game.Run(1);
        Navigator.OpenPopupAndCloseParent(CharacterInfomation);
        SceneMainMenu.Instance.controlsUI.characterInfo!.OnSelectHero(hero);
        return player;
    }

    /// <summary>
    /// Heroes run from 0 to 5. An opened number beyond that lands on the last page (9 shows 5), and
    /// turning stops at both ends: "Next Next" from 4 stays at 5.
    /// </summary>
    [Theory]
    [InlineData(0, "Previous", 0, false, true)]
    [InlineData(0, "Next", 1, true, true)]
    [InlineData(4, "Next Next", 5, true, false)]
    [InlineData(3, "", 3, true, true)]
    [InlineData(9, "", 5, true, false)]
    public void Pages_turn_as_far_as_there_are_heroes(int opened, string keys, int hero, bool hasBefore, bool hasNext)
    {
        using var player = AtThePages(opened);
        player.Game.Keys(keys);
        Assert.Equal((hero, hasBefore, hasNext), (Pages.skin.heroId, Pages.backCharacter.Object.On, Pages.nextCharacter.Object.On));
        Assert.Equal(ObjectDataManager.Instance.GetHero(hero).Name, Pages.nameCharacter.Text);
    }

    /// <summary>The plain attack in the middle turns nothing.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(6)]
    public void The_wheel_turns_until_the_chosen_skill_is_at_its_foot(int place)
    {
        using var player = AtThePages(1);
        var wheel = Pages.controlUISkillCharacter;
        player.Game.Run(0.5);
        player.Game.Tap(wheel.ItemSkill[place].Get<Widget>()!);
        player.Game.Run(1);
        Assert.Equal(wheel.ItemSkill[place], wheel.ItemSkill.MinBy(item => item.Object.ScenePlace.Y));
        Assert.Equal(wheel.ItemSkill[place].skill!.Name, wheel.nameSkill.Text);
        // The turn is kept from before the tap, because slot 0 has to change the skill's name and
        // leave the wheel where it stands.
        var turned = wheel.content.Turn;
        player.Game.Tap(wheel.ItemSkill[0].Get<Widget>()!);
        player.Game.Run(1);
        Assert.Equal((turned, wheel.ItemSkill[0].skill!.Name), (wheel.content.Turn, wheel.nameSkill.Text));
    }

    /// <summary>The fifth stage opens the way to the second hero, once. His window covered the first champion's stars and loot before they were read.</summary>
    [Theory]
    [InlineData("! !", "Try", None)]
    [InlineData("! !", "x", MapRequest)]
    [InlineData("x", "x", None)]
    public void A_won_stage_brings_a_hero_to_try_once_its_result_was_seen(string goesOn, string answer, TypeWindowInMainMenu window)
    {
        using var fight = new StageFight(4);
        var popups = PopupManager.Instance;
        fight.Win();
        fight.Game.Run(6);
        // Six seconds after the win the result still waits to be dismissed, so the popup must not
        // have come yet.
        Assert.NotEqual(PopupType.UnlockHero, popups.currentPopup);
        fight.Game.Keys(goesOn);
        Assert.Equal(PopupType.UnlockHero, popups.currentPopup);
        Assert.DoesNotContain(1, fight.Player.Hub.listLockHero);
        fight.Game.Run(1);
        // The window is compared in this branch alone; the row with "Try" gives None just to fill
        // the parameter.
        if (answer == "x")
        {
            fight.Game.Keys("x");
            fight.Game.RunUntil(() => Scenes.Current == "mainMenu" && Navigator.currentWindow == window, 5);
            return;
        }
        fight.Game.Press(answer);
        // The pattern fails on a null instance or controller too, so the next line can use
        // mController without a check.
        fight.Game.RunUntil(() => Scenes.Current == "gameplayHeroTryingMode" && ManagerModeBase.Instance is { mController.isControl: true }, 10);
        Assert.Equal(1, ManagerModeBase.Instance.mController!.id);
        ManagerModeBase.Instance.BackMenu();
        fight.Game.RunUntil(() => Scenes.Current == "mainMenu", 5);
        // The trial must not leave the tried hero selected: number 0 is back.
        Assert.Equal((false, 0), (fight.Player.Hub.isTryingHero, fight.Player.Hub.selectedHeroId));
    }
}
