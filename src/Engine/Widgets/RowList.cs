using System.Numerics;

namespace Engine;

/// <summary>
/// Shows many entries with few rows, its children, which move on to the next entries while their scroll area moves.
/// Down a list the index runs 0, -1, -2 …; sideways, or with a range from 0 up, it runs 0, 1, 2 …
/// </summary>
public partial class RowList : Component, ILaidOut
{
    sealed class Row(SceneObject shown)
    {
        public readonly SceneObject Object = shown;
        public int? Entry;
        public bool Blank;
    }

    /// <summary>From one row to the next.</summary>
    public float Size = 100;

    /// <summary>
    /// Fills a row, given its place among the rows and the index of its entry.
    /// One that it switches off stays so until it is filled again.
    /// </summary>
    public Action<SceneObject, int, int>? Fill;

    readonly List<Row> rows = [];
    ScrollArea? area;
    [Stored] int min = int.MinValue, max = int.MaxValue;

    ScrollArea? Area => area ??= Object.Above<ScrollArea>(hidden: true);

    protected internal override void OnCreated() => Area?.Get<Panel>()?.ClipMoved.Add(this, _ => Arrange());

    protected internal override void OnShown() => Arrange();

    /// <summary>
    /// Lowest and highest index; equal ends are one row. Before the first call the list is endless.
    /// New entries are filled with the next `Reload()`, or when the rules of this frame are done.
    /// </summary>
    public void Range(int min, int max)
    {
        this.min = min;
        this.max = max;
        Area?.ContentChanged();
        Layouts.Add(this);
    }

    void ILaidOut.LayOutAgain() => Arrange();

    /// <summary>Fills all rows again.</summary>
    public void Reload()
    {
        rows.Clear();
        Arrange();
    }

    /// <summary>Fills the row at this place again.</summary>
    public void Reload(int place)
    {
        if (place < 0 || place >= rows.Count) return;
        rows[place].Entry = null;
        Arrange();
    }

    public void ToStart() => Area?.ToStart();

    /// <summary>Scrolls so that the n-th entry, counted from 0, is the first in view, as far as the end allows.</summary>
    public void GoTo(int n)
    {
        Area?.JumpTo(n * Size);
        Arrange();
    }
}
