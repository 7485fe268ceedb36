namespace Content;

/// <summary>Lets a figure show off whenever it appears, and stand at ease then.</summary>
public class Greeting : Component
{
    protected override void OnShown()
    {
        var figure = Get<Figure>()!;
        figure.Play(0, "victory", false);
        figure.Queue(0, "idle", true, 0);
    }
}
