using Desktop;

/// <summary>Friends, and what the game asks of and gives to who brings some.</summary>
public sealed class CommunityTests : IDisposable
{
    readonly Player player = Player.InMenu();

    static FBManager Community => FBManager.Instance;
    static FacebookManager Network => FacebookManager.Instance;
    static ControlUINotification Notice => PopupManager.Instance.controlNotification;

    public void Dispose() => player.Dispose();

    /// <summary>Signed out he signs in first; a no is heard, and leaves all as it was.</summary>
    [Theory]
    [InlineData(true, true, false)]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    public void Sharing_asks_before_each_step(bool signsIn, bool shares, bool hearsOfIt)
    {
        Network.Service = new PracticeNetwork();
        Community.ShareFB();
        Answer(signsIn);
        Assert.Equal(signsIn, Network.IsLogin);
        if (signsIn) Answer(shares);
        Assert.Equal(hearsOfIt, Notice.IsOpen);
    }

    void Answer(bool yes)
    {
        player.Game.Run(1.5);
        Assert.True(Notice.IsOpen);
        if (yes) player.Game.Press("Yes");
        else player.Game.Press("No");
        player.Game.Run(1.5);
    }

    [Fact]
    public void A_thank_you_waits_for_the_menu_and_comes_once()
    {
        var gems = player.Has(TypeResourcesValue.Soul);
        Community.SetFacebookCacheReward("{1} {0}", new() { reward = new(TypeResources.Resources, 1, 50) }, TypeFacebookAction.Like);
        player.Game.Frames(1);
        player.ReturnKilled();
        Assert.True(Community.IsCanReceive);
        for (var visit = 0; visit < 2; visit++)
        {
            player.EnterMenu();
            Assert.Equal((gems + 50, true), (player.Has(TypeResourcesValue.Soul), Community.IsLike));
        }
    }

    /// <summary>Five stars lead to the page, and end the question for good.</summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(4, false)]
    public void Only_who_likes_it_is_led_to_the_page(int stars, bool rated)
    {
        Community.StorePage = "https://example.org/duskroad";
        player.Hub.isShowRate = true;
        player.EnterMenu();
        player.Game.Run(4);
        var window = Scenes.Find<ControlUIPopupRating>()!;
        Assert.True(window.IsOpened);
        window.ratings[stars - 1].ChooseStar();
        window.SendStar();
        player.Game.Run(1);
        Assert.Equal((rated, rated), (Preferences.Has("RatedGame"), Notice.txtDes.Text.Contains("example.org")));
    }
}
