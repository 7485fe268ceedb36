namespace Game;

/// <summary>Knows which of a group is chosen, by its key; "" is none. Only the plain menu has it.</summary>
public sealed class SelectController(string key)
{
    public string currentKey { get; set; } = key;

    /// <summary>The key that was chosen before.</summary>
    public string lastKey { get; set; } = "";

    public readonly Notice changeSelect = new();

    public void Select(string key)
    {
        if (key != currentKey) ChangeSelect(key);
    }

    public void UnSelect(string key)
    {
        if (key == currentKey) UnSelectCurrent();
    }

    public void UnSelectCurrent() => ChangeSelect("");

    /// <summary>Sends its message even when the key was chosen already.</summary>
    public void ChangeSelect(string key)
    {
        lastKey = currentKey;
        currentKey = key;
        changeSelect.Send();
    }
}
