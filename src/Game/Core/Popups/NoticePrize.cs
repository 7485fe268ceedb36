namespace Game;

/// <summary>Shows above a notice what was bought.</summary>
public abstract class NoticePrize : Component
{
    /// <summary>Answers its name, with the amount where there are several.</summary>
    public abstract string Show(Item item);

    public abstract void Hide();
}
