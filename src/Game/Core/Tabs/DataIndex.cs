namespace Game;

/// <summary>The chosen place of a group. All who show the group share it.</summary>
public sealed class DataIndex : Component
{
    [Stored] int index, lastIndex;

    public readonly Notice changeIndex = new();

    public int Index
    {
        get => index;
        set
        {
            if (index == value) return;
            lastIndex = index;
            index = value;
            changeIndex.Send();
        }
    }

    public int LastIndex => lastIndex;
}
