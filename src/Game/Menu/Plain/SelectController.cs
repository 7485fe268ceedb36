namespace Game;

/// <summary>Knows which of a group is chosen, by its key; "" is none. Only the plain menu has it.</summary>
public sealed class SelectController(string key)
{
    public string currentKey { get; set; } = key;

    /// <summary>The one before.</summary>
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

    /// <summary>Told also when it was chosen already.</summary>
    public void ChangeSelect(string key)
    {
        lastKey = currentKey;
        currentKey = key;
        changeSelect.Send();
    }
}
