/// <summary>The menu in its plainest form.</summary>
public class PlainMenuTests
{
    static string Open => string.Join(' ', ControlWindow.currentWindows.Select(window => $"{window.window}:{window.state}"));
    static string Pages => string.Join(' ', Scenes.FindAll<PanelInMainMenuSelect>().Where(page => page.isSelect).Select(page => page.key));

    static Player Enter()
    {
        var player = Player.InMenu(level: 10);
        Content.Developer.Open("UI/PlainMenu");
        player.Game.Run(0.5);
        return player;
    }

    [Fact]
    public void One_page_is_open()
    {
        using var player = Enter();
        Assert.Equal("shop", Pages);
        Scenes.FindAll<TabBottonMainMenu>().Find(tab => tab.key == "upgrade")!.ButtonSelect();
        Assert.Equal("upgrade", Pages);
        player.Game.Press("Gear");
        Assert.True(SceneMainMenu.Instance.controlsUI.controlUpgradeEquipment!.IsOpened);
    }

    [Fact]
    public void The_way_back_leads_through_the_small_windows_first()
    {
        using var player = Enter();
        var menu = Scenes.Find<ControlUIPlainMenu>()!;
        menu.AboutSurvival();
        menu.AboutArena();
        Assert.Equal("Survival:Hide Arena:Show", Open);
        List<string> steps = [];
        while (menu.IsOpened && steps.Count < 5)
        {
            player.Game.Keys("x");
            player.Game.Run(0.5);
            steps.Add(Open);
        }
        Assert.Equal(["Survival:Show", "", ""], steps);
    }

    /// <summary>It looks again every other second.</summary>
    [Fact]
    public void The_way_to_the_videos_opens_with_the_first_of_them()
    {
        using var player = Enter();
        var videos = Scenes.Find<ControlButtonUIMM>()!;
        player.Game.Run(5);
        Assert.False(videos.button.On);
        AdvertisementManager.Instance.Videos = new Videos();
        player.Game.Run(2.1);
        Assert.True(videos.button.On && videos.notification.On);
    }
}
