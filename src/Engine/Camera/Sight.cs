/*
 * Compares each watched component's visibility with `seen` once a step, after the cameras have
 * moved, and calls it only on a change. Watch takes components in; LookAround drops them once they
 * are hidden.
 */
namespace Engine;

/// <summary>Tells components when a picture or figure on their object comes into the world camera's view, and when it leaves.</summary>
sealed class Sight
{
    readonly List<Component> watched = [], asked = [];
    readonly HashSet<Component> seen = [];

    public void Watch(Component component)
    {
        if (!watched.Contains(component)) watched.Add(component);
    }

    public void LookAround()
    {
        if (watched.Count == 0) return;
        var view = View.Now;
        asked.AddRange(watched);
        foreach (var component in asked)
        {
            // Shown but not started: it stays watched and is asked again next time.
            if (!component.Started && component.Shown) continue;
            var inView = component.Shown && IsSeen(component.Object, view);
            // One that is gone is forgotten without a call. Otherwise Add and Remove return true
            // only on a change: ten frames in view give one OnSeen.
            if (component.Gone) seen.Remove(component);
            else if (inView ? seen.Add(component) : seen.Remove(component))
                Guard.Run(component, inView ? static c => c.OnSeen() : static c => c.OnUnseen());
            // Comes last, so that one hidden while in view still gets its OnUnseen.
            if (!component.Shown) watched.Remove(component);
        }
        asked.Clear();
    }

    static bool IsSeen(SceneObject target, in View view)
    {
        if (target.ScenePlace.Z < view.Nearest || target.InInterface) return false;
        var toScreen = view.Of(target, inInterface: false);
        foreach (var component in target.components)
            if (component is Drawable { On: true } drawable && view.Shows(drawable.Reach ?? default, toScreen)) return true;
        return false;
    }
}
