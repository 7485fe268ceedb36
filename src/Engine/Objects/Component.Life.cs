/*
 * Takes a component through creation, showing, hiding and its end; flags set before the hooks make
 * a nested or repeated call return early instead of calling a hook twice.
 */
namespace Engine;

public abstract partial class Component
{
    internal bool Awaiting, Ending;

    internal void Create()
    {
        if (Created || Gone) return;
        Created = true;
        var life = Application.Current.Life;
        Age = life.NextAge();
        Guard.Run(this, static c => c.OnCreated());
    }

    /// <summary>Tells the component whether it is shown, if it doesn't know yet.</summary>
    internal void TellShown()
    {
        if (!Created || Told == Shown) return;
        Told = Shown;
        if (!Told) { Guard.Run(this, static c => c.OnHidden()); return; }
        if (!Started && !Awaiting)
        {
            Awaiting = true;
            Application.Current.Life.AwaitStart(this);
        }
        if (Hooks.Sees) Application.State<Sight>().Watch(this);
        Guard.Run(this, static c => c.OnShown());
    }

    internal void End()
    {
        if (Ending) return;
        // From here `Shown` is false, so `TellShown` below sends `OnHidden` before `OnDestroyed`
        // to a component that was told it is shown.
        Ending = true;
        TellShown();        // whoever hides it may still be telling others
        if (Created) Guard.Run(this, static c => c.OnDestroyed());
        Gone = true;
        Quiet();
    }
}
