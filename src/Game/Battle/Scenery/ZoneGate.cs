namespace Game;

/// <summary>A gate between two zones: nobody passes while it is closed.</summary>
public class ZoneGate : Component
{
    public SceneObject wall = null!, light = null!;

    /// <summary>What is seen of it, with the states "Close" and "Open".</summary>
    public Motion motion = null!;

    public Sound? closing, opening;

    protected override void OnCreated() => wall.On = light.On = false;

    public void Close()
    {
        if (wall.On) return;
        wall.On = light.On = true;
        motion.Play("Close");
        SoundManager.Instance.PlayAudioFile(closing);
    }

    public void Open()
    {
        if (!wall.On) return;
        wall.On = false;
        motion.Play("Open");
        SoundManager.Instance.PlayAudioFile(opening);
    }
}
