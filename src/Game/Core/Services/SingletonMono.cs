namespace Game;

/// <summary>A service of one scene: found in it or made bare on first use, and gone with it.</summary>
public abstract class SingletonMono<T> : Component where T : Component, new()
{
    sealed class Holder
    {
        public T? Instance;
    }

    static Holder Held => Application.State<Holder>();

    public static T Instance
    {
        get
        {
            var held = Held;
            if (held.Instance.IsAlive()) return held.Instance;
            // While the game quits, the new one is destroyed at once. Callers still get an object, not null.
            return held.Instance = Scenes.Find<T>() ?? SceneObject.Make(new SceneObject(typeof(T).Name).With(new T())).Get<T>()!;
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
