using StandIns;

/// <summary>Gems for small tasks: what others owe the player reaches him once.</summary>
public class OfferwallTests
{
    /// <summary>Keeps its count while the game starts again.</summary>
    sealed class Wall : IOfferwall
    {
        public int Credits, Total;
        public string Fault = "", Player = "";
        string IOfferwall.Player => Player;
        public bool Ready => true;
        public void Show(string place, Action closed) => closed();
        public void AskCredits(Action<int, int> told, Action<string> failed)
        {
            if (Fault != "") failed(Fault);
            else told(Credits, Total);
        }
    }

    /// <summary>The wall for practice, as testers find it in the menu.</summary>
    [Fact]
    public void The_practice_wall_pays_once()
    {
        using var player = Player.InMenu();
        AdvertisementManager.Instance.Offerwall = new PracticeWall();
        player.EnterMenu();
        Assert.DoesNotContain(Scenes.FindAll<Label>(), static label => label.Text == "Free gems");
        player.Hub.isTest = true;
        player.EnterMenu();
        var gems = player.Has(TypeResourcesValue.Soul);
        player.Game.PressInSatchel("Free gems");
        player.Game.Press("Yes");
        player.Game.Run(1);
        Assert.Equal("You receive 5 :soul: free", PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Press("OK");
        player.EnterMenu();
        player.Game.Run(3);
        Assert.Equal(gems + 5, player.Has(TypeResourcesValue.Soul));
        Assert.False(PopupManager.Instance.IsNotificationOpening());
    }

    /// <summary>
    /// It says it twice; it forgets that it has said it while the game was killed; it doesn't answer; it counts anew; it knows him by another
    /// name at his second computer, between two evenings at the first.
    /// </summary>
    [Theory]
    [InlineData("5/105 5/105", 5)]
    [InlineData("0/100 0/105", 5)]
    [InlineData("0/100 ? 5/105 7/112", 12)]
    [InlineData("5/105 3/8", 8)]
    [InlineData("0/100 -5/95", 0)]
    [InlineData("5/105 3/8/second 0/105 0/8/second", 8)]
    public void What_was_earned_comes_once(string answers, int gems)
    {
        using var player = Player.InMenu();
        var (wall, before) = (new Wall(), player.Has(TypeResourcesValue.Soul));
        foreach (var answer in answers.Split(' '))
        {
            AdvertisementManager.Instance.Offerwall = wall;
            wall.Fault = answer == "?" ? "It sleeps." : "";
            if (answer.Split('/') is [var credits, var total, .. var name])
                (wall.Credits, wall.Total, wall.Player) = (int.Parse(credits), int.Parse(total), string.Concat(name));
            player.EnterMenu();
            player.Game.Frames(2);
            player.ReturnKilled();
        }
        Assert.Equal(before + gems, player.Has(TypeResourcesValue.Soul));
    }
}
