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
}
