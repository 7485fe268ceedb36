namespace Game;

/// <summary>Says over the road what a thing that lies there does, when one first sees it.</summary>
public sealed class FirstSight : Component
{
    /// <summary>The key of its line. Things that are answered alike share one.</summary>
    public string line = "";

    /// <summary>Nothing on roads where nobody explains anything, or once it was read.</summary>
    FirstMeetings? meetings;

    protected override void OnShown() => meetings = Preferences.Whole(line) == 0 ? Scenes.Find<FirstMeetings>() : null;

    protected override void OnFrame(float dt)
    {
        if (meetings == null || !ManagerStateCamera.Instance.Sees(Object.ScenePlace.X)) return;
        if (Preferences.Whole(line) == 0 && !meetings.Tell(Localize.Text(line))) return;
        Preferences.Set(line, UtilityGame.TRUE);
        meetings = null;
    }
}
