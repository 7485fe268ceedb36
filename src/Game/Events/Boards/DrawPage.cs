/*
 * Ties the page of a draw to its window and live event. Init must run before Tell, which takes its
 * title from Window; derived pages supply ShowItem.
 */
namespace Game;

/// <summary>The page of a draw.</summary>
public abstract class DrawPage : Component, IControlLimitedEvent
{
    public Suspense suspense = null!;

    protected ControlUILimitedEvent Window { get; private set; } = null!;
    protected LiveEvent Row { get; private set; } = null!;

    public virtual void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        (Window, Row) = (control, row);
        // While the suspense holds, the window can't be closed; its end allows that again.
        suspense.Holds = isOn => Window.isCanClose = !isOn;
    }

    public void SetActive(bool isActive) => Object.On = isActive;

    public abstract void ShowItem();

    public virtual void Refresh() { }

    protected void Tell(ItemGroup gift) => this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
        gift, Window.title.Text, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
}
