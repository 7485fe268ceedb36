namespace Game;

/// <summary>The page of a draw. What was drawn is the player's before he sees it, so any key ends the wait.</summary>
public abstract class DrawPage : Component, IControlLimitedEvent
{
    /// <summary>Lies over all else meanwhile, and ends it when it is pressed.</summary>
    public SceneObject block = null!;

    Action? then;
    Routine? show;

    protected ControlUILimitedEvent Window { get; private set; } = null!;
    protected LiveEvent Row { get; private set; } = null!;

    public virtual void Init(ControlUILimitedEvent control, LiveEvent row) => (Window, Row) = (control, row);

    public void SetActive(bool isActive) => Object.On = isActive;

    public abstract void ShowItem();

    public virtual void Refresh() { }

    protected void Play(IEnumerator<Wait> steps, Action then)
    {
        this.then = then;
        Hold(true);
        show = Run(ToTheEnd(steps));
    }

    IEnumerator<Wait> ToTheEnd(IEnumerator<Wait> steps)
    {
        while (steps.MoveNext()) yield return steps.Current;
        EndShow();
    }

    public void EndShow()
    {
        show?.Stop();
        Hold(false);
        var next = then;
        then = null;
        next?.Invoke();
    }

    protected override void OnHidden()
    {
        then = null;
        Hold(false);
    }

    void Hold(bool on)
    {
        block.On = on;
        Window?.isCanClose = !on;
    }

    protected void Tell(ItemGroup gift) => this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
        gift, Window.title.Text, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
}
