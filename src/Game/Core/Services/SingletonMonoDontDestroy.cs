namespace Game;

/// <summary>A service for the whole run: made from its template "Managers/" + type name on first use, and kept.</summary>
public abstract class SingletonMonoDontDestroy<T> : Component where T : Component
{
    sealed class Holder
    {
        public T? Instance;
    }

    /// <summary>Nothing while the application quits, or when the service has no template.</summary>
    public static T Instance
    {
        get
        {
            var holder = Application.State<Holder>();
            if (holder.Instance.IsAlive()) return holder.Instance;
            if (Application.Current.Quitting) return null!;
            holder.Instance = Scenes.Find<T>(hidden: true) ?? Make();
            return holder.Instance!;
        }
    }

    static T? Make()
    {
        var template = Assets.Get<SceneObject>("Managers/" + typeof(T).Name);
        if (template == null) return null;
        // Kept before its first hook runs, so that a hook which asks for the service finds it.
        return SceneObject.Make(template, Scenes.KeptRoot, copy => copy.Name = "(singleton) " + typeof(T).Name).Get<T>();
    }
}
