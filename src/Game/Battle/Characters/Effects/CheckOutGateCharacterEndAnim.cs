namespace Game;

/// <summary>Some clips carry the body away from the hero. At a mark near their end he follows it, but never past a gate.</summary>
public class CheckOutGateCharacterEndAnim : Component
{
    public PlayerController? player;
    public Figure? animation;
    /// <summary>The clips that do.</summary>
    public List<string> nameAnim = [];
    public string e_SavePos = "";

    protected override void OnStarted()
    {
        player ??= Get<PlayerController>();
        animation ??= Get<Figure>();
        animation?.Marked.Add(this, HandleEvent);
    }

    void HandleEvent(TrackEntry playing, string mark)
    {
        if (mark == e_SavePos && nameAnim.Contains(playing.Clip)) player?.CheckOutOfGate();
    }
}
