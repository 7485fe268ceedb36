/*
 * Moves between pages by index and leaves the scrolling to the pager. The pager reports the page
 * that came to the middle, and OnCenter then takes over its index and sets the arrows. The pages
 * are counted once, in OnCreated, so allChildren must be complete by then.
 */
namespace Game;

/// <summary>Pages side by side, one of them in the middle. Only the plain menu has it.</summary>
public sealed class ControlUIPage : Component
{
    public Pager controlCenterChildren = null!;
    public Grid gridAllStep = null!;
    public Button nextBtn = null!, backbtn = null!;
    public List<SceneObject> allChildren = [];
    public int numberChild, indexCurrentChild;

    protected override void OnCreated()
    {
        controlCenterChildren.Centred.Add(this, OnCenter);
        indexCurrentChild = 0;
        numberChild = allChildren.Count;
    }

    public void Next() => CenterIndex(indexCurrentChild + 1);
    public void Back() => CenterIndex(indexCurrentChild - 1);
    public void OpenLast() => CenterIndex(indexCurrentChild);

    /// <summary>
    /// An index past either end stops at the last page there: with 3 pages, Next on page 2 asks for
    /// 3 and gets 2. Without pages it returns early, because Clamp throws when the upper bound is
    /// -1.
    /// </summary>
    public void CenterIndex(int index)
    {
        if (numberChild == 0) return;
        indexCurrentChild = Math.Clamp(index, 0, numberChild - 1);
        controlCenterChildren.CentreOn(allChildren[indexCurrentChild]);
    }

    void OnCenter(SceneObject page)
    {
        // A page that isn't in the list gives -1 and leaves the index alone.
        if (allChildren.IndexOf(page) is >= 0 and var index) indexCurrentChild = index;
        backbtn.Object.On = indexCurrentChild > 0;
        nextBtn.Object.On = indexCurrentChild == 0 || indexCurrentChild < numberChild - 1;
    }
}
