namespace Game;

/// <summary>Opens a hit box some time after its effect has appeared, so that everybody saw it coming.</summary>
public class StrikeInTime : Component
{
    public Shape box = null!;
    public float after, lasts = 0.2f;
    public Sound? sound;

    Action open => field ??= Open;
    Action close => field ??= Close;

    protected override void OnShown()
    {
        CancelAll();
        box.On = false;
        After(after, open);
    }

    protected override void OnHidden() => CancelAll();

    void Open()
    {
        box.On = true;
        SoundManager.Instance.PlayAudioFile(sound);
        After(lasts, close);
    }

    void Close() => box.On = false;
}
