namespace Content;

/// <summary>Lets a figure greet when it appears, and stand still after that.</summary>
public class Greeting : Component
{
    protected override void OnShown()
    {
        var figure = Get<Figure>()!;
        figure.Play(0, "victory", false);
        figure.Queue(0, "idle", true, 0);
    }
}
