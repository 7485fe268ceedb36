namespace Game;

/// <summary>Shows how long a frame takes, in all scenes.</summary>
public sealed class ShowFPS : SingletonMonoDontDestroy<ShowFPS>
{
    /// <summary>How much the latest frame counts in the average.</summary>
    const float Newest = 0.1f;

    public Label label = null!;

    float deltaTime;

    protected override void OnFrame(float dt)
    {
        deltaTime += (Application.Current.Host.PictureTime - deltaTime) * Newest;
        label.Text = FormattableString.Invariant($"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)");
    }
}
