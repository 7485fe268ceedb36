/// <summary>Who has no mouse can press all that a window offers.</summary>
public class KeysReachEverything
{
    static readonly string[] Ways = [Controls.Left, Controls.Right, Controls.Up, Controls.Down];

    public static TheoryData<string> Windows => [.. Parts.Templates.Where(path => path.StartsWith("UI/"))];

    [Theory, MemberData(nameof(Windows))]
    public void Keys_reach_everything(string path)
    {
        using var player = new Player();
        var game = player.Game;
        var window = Assets.Make(path, Scenes.Root.Child("Interface"))!;
        // A template whose components include no IWindow passes here without a search.
        if (!window.Components.Any(component => component is IWindow)) return;
        // Unreached looks only at buttons that aren't hidden, so whatever a Reveal holds back is
        // shown first and has to be reachable as well.
        foreach (var body in window.AllBelow<Reveal>(hidden: true)) body.Show();
        game.Frames(30);
        Assert.Empty(Unreached(game, window));
    }

    [Fact]
    public void Keys_reach_all_ways_of_the_main_menu()
    {
        using var game = Headless.Start(1, [.. GameContent.Sources, new AllWindows()]);
        SceneLoadData.BringUpServices();
        Player.GiftsOpen(false);
        Hub.CreateHero(0, "Alden");
        Hub.SelectPlayerStartGame(0);
        Hub.dataAccount!.dataEventNewJourney.isAutoShow = false;
        game.Load("mainMenu");
        game.Run(1);
        Assert.Empty(Unreached(game, Scenes.Root.Child("Interface/Menu")!));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Keys_reach_all_of_the_camp(bool isNewHero)
    {
        using var player = new Player();
        player.Game.Load("SelectCharacter");
        player.Game.Run(1);
        var camp = SelectCharacterManager.Instance;
        if (isNewHero) camp.ShowCreate();
        player.Game.Run(1);
        Assert.Empty(Unreached(player.Game, isNewHero ? camp.createWindow : camp.selectWindow));
    }

    /// <summary>What can be pressed, but not by keys.</summary>
    static IEnumerable<string> Unreached(Headless game, SceneObject window)
    {
        // Searches outwards from the area that has the focus at first, and returns the buttons
        // that the search never met.
        var input = game.Application.Input;
        var focus = window.Below<Focus>()!;
        // Any key will do.
        if (focus.Get<TapArea>() is { Control: Controls.Any }) return [];
        // This list grows while the loop walks it: each newly focused area is appended and gets
        // its own turn with all four ways. If A leads to B and B to C, the loop ends after C has
        // led to nothing new.
        List<TapArea> reached = [focus.Target!];
        for (var i = 0; i < reached.Count; i++)
            foreach (var way in Ways)
            {
                // The key pressed before may have moved the focus, so each way has to start from
                // reached[i] again. The pointer goes to a far corner for one frame and then to the
                // middle of the area, which makes its arrival a fresh move.
                input.PointerMoved(Input.Mouse, -639, -359);
                game.Frames(1);
                var place = reached[i].Get<Widget>()!.BoxIn(Scenes.Root.Child("Interface")!);
                input.PointerMoved(Input.Mouse, (place.Low.X + place.High.X) / 2, (place.Low.Y + place.High.Y) / 2);
                game.Frames(1);
                Controls.Tap(way);
                game.Frames(1);
                if (!reached.Contains(focus.Target!)) reached.Add(focus.Target!);
            }
        // Buttons that are off needn't be reached. Focus works with tap areas, so a button is
        // compared by the TapArea beside it.
        return window.AllBelow<Button>().Where(button => button.On && !reached.Contains(button.Get<TapArea>()!))
            .Select(button => button.Object.ToString());
    }
}
