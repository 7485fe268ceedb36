namespace Engine;

/// <summary>A widget that holds a value.</summary>
public abstract class Valued<T> : Component where T : notnull
{
    [Stored] T value;
    bool telling;

    protected Valued(T first) => value = first;

    /// <summary>Told once for every real change, also by code, but not for a change from inside it.</summary>
    public readonly Notice Changed = new();

    public T Value
    {
        get => value;
        set
        {
            value = Fit(value);
            if (EqualityComparer<T>.Default.Equals(value, this.value)) return;
            this.value = value;
            Refresh();
            if (telling) return;
            telling = true;
            Changed.Send();
            telling = false;
        }
    }

    protected internal override void OnCreated() => Refresh();

    protected virtual T Fit(T value) => value;

    /// <summary>Shows the value.</summary>
    protected abstract void Refresh();
}
