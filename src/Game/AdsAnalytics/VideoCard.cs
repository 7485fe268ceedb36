namespace Game;

/// <summary>Takes the place of a video: a few quiet seconds, a lamp for each. They are real ones, since battles stand meanwhile.</summary>
public sealed class VideoCard : BasePopup
{
    public List<SceneObject> lamps = [];

    /// <summary>Comes a little later: whoever presses on shall not send his gift away.</summary>
    public SceneObject leave = null!;

    Action<VideoEnd>? ended;
    int lit;

    public void Show(Action<VideoEnd> ended)
    {
        this.ended = ended;
        Light(0);
        leave.On = false;
        Cancel(LightNext);
        Every(1, 1, LightNext, real: true);
        Open();
    }

    void LightNext()
    {
        leave.On = true;
        Light(lit + 1);
        if (lit == lamps.Count) Close();
    }

    void Light(int count)
    {
        lit = count;
        for (var i = 0; i < lamps.Count; i++) lamps[i].On = i < count;
    }

    /// <summary>Before all lamps burn it pays nothing.</summary>
    public override void Close(bool isImidiate = false)
    {
        if (!IsOpen) return;
        Cancel(LightNext);
        base.Close(isImidiate);
        ended?.Invoke(lit == lamps.Count ? VideoEnd.Seen : VideoEnd.Left);
    }
}
