namespace Game;

/// <summary>Of all that a monster's hit box strikes, the blows of one clip are harder.</summary>
public sealed class HardBlow : Component
{
    public Figure figure = null!;
    public DamageController box = null!;
    public string clip = "";
    /// <summary>As hard as so many of its other blows.</summary>
    public float times = 1;

    protected override void OnCreated()
    {
        box.isChilds = true;
        figure.Marked.Add(this, Weigh);
    }

    void Weigh(TrackEntry playing, string mark) => box.reduceDamge = playing.Clip == clip ? 1 / times : 1;
}
