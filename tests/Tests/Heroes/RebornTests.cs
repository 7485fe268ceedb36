/*
 * Opens the rebirth window in the menu and checks it from both sides. One test goes through a
 * rebirth and reads the popup that celebrates it; the other sets how often the hero was reborn and
 * reads the gifts listed. Both enter the menu and give the window a second before they look for
 * ControlUIRebirth in the scene.
 */
using System.Text.RegularExpressions;

/// <summary>A hero begins anew.</summary>
public class RebornTests
{
    [Fact]
    public void The_new_hero_is_celebrated_with_his_title_and_any_key_leads_on()
    {
        using var player = new Player();
        LanguageManager.Instance.InitLanguage();
        player.EnterMenu();
        Hub.isTest = true;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Rebirth);
        player.Game.Run(1);
        // The stored level is one lower than the one shown: 499 reads "500" in the popup.
        Hub.currentDataPlayer!.Level = 499;
        Scenes.Find<ControlUIRebirth>()!.Rebirth();
        player.Game.Run(0.5);
        player.Game.Press("Yes");
        player.Game.Run(1.5);
        var reborn = PopupManager.Instance.GetPoup<Reborn>(PopupType.Reborn)!;
        Assert.Equal((true, "Twice Born", "500", "1"), (reborn.IsOpen, reborn.title.Text, reborn.levelBefore.Text, reborn.levelAfter.Text));
        player.Game.Keys("!");
        Assert.True(PopupManager.Instance.IsAllPopupClose());
    }

    /// <summary>Nobody could tell what another rebirth would add to what the hero has.</summary>
    [Theory]
    [InlineData(0, "00001100")]
    [InlineData(1, "11002210")]
    [InlineData(4, "44325543")]
    [InlineData(5, "5543")]
    public void What_the_gods_give_stands_beside_what_they_have_given(int rebirths, string levels)
    {
        using var player = new Player();
        LanguageManager.Instance.InitLanguage();
        player.EnterMenu();
        // Set before the window opens, since the gifts are read from what it shows then.
        Hub.currentDataPlayer!.rebirthLevel = rebirths;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Rebirth);
        player.Game.Run(1);
        var gifts = Scenes.Find<ControlUIRebirth>()!.Object.AllBelow<GodSkillView>();
        // One digit stands for one gift. The first four are what he has, the last four what the
        // next rebirth would make of it: 4432 becomes 5543 after the fourth. At five rebirths the
        // second group is gone.
        Assert.Equal(levels.Select(static level => $"Level {level}"), gifts.Select(static gift => Regex.Match(gift.description.Text, @"Level \d").Value));
        // A description that ends in "???" goes with a lock in place of the icon; a gift with a
        // readable one must not look like that.
        Assert.All(gifts, static gift => Assert.Equal(gift.description.Text.EndsWith("???"), gift.lockSkill.On && !gift.iconSkill.On));
    }
}
