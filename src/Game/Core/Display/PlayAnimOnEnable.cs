namespace Game;

/// <summary>Plays a clip each time its object is shown. Nothing uses it yet.</summary>
public sealed class PlayAnimOnEnable : Component
{
    public string a_showTime = "";
    public Figure? skeletonAnimation;
    public bool loop;

    protected override void OnShown() => skeletonAnimation?.Play(0, a_showTime, loop);
}
