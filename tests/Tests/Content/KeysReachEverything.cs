/// <summary>Who has no mouse can press all that a window offers.</summary>
public class KeysReachEverything
{
    static readonly string[] Ways = [Controls.Left, Controls.Right, Controls.Up, Controls.Down];

    public static TheoryData<string> Windows => [.. Parts.Templates.Where(path => path.StartsWith("UI/"))];

    [Theory, MemberData(nameof(Windows))]
    public void Keys_reach_everything(string path)
    {
        using var player = new Player();
        var (game, input) = (player.Game, player.Game.Application.Input);
        var window = Assets.Make(path, Scenes.Root.Child("Interface"))!;
        if (!window.Components.Any(component => component is IWindow)) return;
        foreach (var body in window.AllBelow<Reveal>(hidden: true)) body.Show();
        game.Frames(30);
        var focus = window.Below<Focus>()!;
        List<TapArea> reached = [focus.Target!];
        for (var i = 0; i < reached.Count; i++)
            foreach (var way in Ways)
            {
                input.PointerMoved(Input.Mouse, -639, -359);
                game.Frames(1);
                var place = reached[i].Get<Widget>()!.BoxIn(Scenes.Root.Child("Interface")!);
                input.PointerMoved(Input.Mouse, (place.Low.X + place.High.X) / 2, (place.Low.Y + place.High.Y) / 2);
                game.Frames(1);
                Controls.Tap(way);
                game.Frames(1);
                if (!reached.Contains(focus.Target!)) reached.Add(focus.Target!);
            }
        Assert.Empty(window.AllBelow<Button>().Where(button => button.On && !reached.Contains(button.Get<TapArea>()!)).Select(button => button.Object.ToString()));
    }
}
