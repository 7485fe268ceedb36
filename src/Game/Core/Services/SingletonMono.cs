namespace Game;

/// <summary>A service of one scene: placed in it, and gone with it.</summary>
public abstract class SingletonMono<T> : Component where T : Component, new()
{
    sealed class Holder
    {
        public T? Instance;
    }

    static readonly bool makesItself = typeof(T).IsDefined(typeof(MakesItselfAttribute), false);

    static Holder Held => Application.State<Holder>();

    /// <summary>Throws in a scene without one: ask <see cref="IsNull"/> where that may be.</summary>
    public static T Instance
    {
        get
        {
            var held = Held;
            if (held.Instance.IsAlive()) return held.Instance;
            return held.Instance = Scenes.Find<T>() ?? (makesItself
                // While the game quits, the new one is destroyed at once. Callers still get an object, not null.
                ? SceneObject.Make(new SceneObject(typeof(T).Name).With(new T())).Get<T>()!
                : throw new NotHereException($"The scene \"{Scenes.Current}\" has no {typeof(T).Name}."));
        }
    }

    /// <summary>True when there is none; never makes one.</summary>
    public static bool IsNull => !Held.Instance.IsAlive();

    /// <summary>The first one stays, later ones go with their whole object.</summary>
    protected override void OnCreated()
    {
        if (!IsNull && Held.Instance != this) Object.Destroy();
        else Held.Instance = this as T;
    }
}
