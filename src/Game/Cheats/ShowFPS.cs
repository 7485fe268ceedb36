namespace Game;

/// <summary>How long a picture takes, over all scenes.</summary>
public sealed class ShowFPS : SingletonMonoDontDestroy<ShowFPS>
{
    /// <summary>How much the newest picture counts.</summary>
    const float Newest = 0.1f;

    public Label label = null!;

    float deltaTime;

    protected override void OnFrame(float dt)
    {
        deltaTime += (Application.Current.Host.PictureTime - deltaTime) * Newest;
        label.Text = FormattableString.Invariant($"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)");
    }
}
