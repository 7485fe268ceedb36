namespace Game;

/// <summary>What the menu puts on for a feast. It remembers that, and wears it before the server has said what runs.</summary>
public abstract class FeastDress : Component
{
    /// <summary>What the feast hides, and what it shows instead.</summary>
    public List<SceneObject> hideObject = [], showObject = [];

    public bool isShow { get; private set; }

    protected abstract string Key { get; }

    /// <summary>The last visit of the feast that the account knows of isn't over.</summary>
    protected abstract bool IsInTime { get; }

    /// <summary>Whoever comes back after months finds no snow of last winter.</summary>
    protected override void OnCreated()
    {
        if (Preferences.Whole(Key) == 1 && IsInTime) EnableEvent(true);
    }

    /// <summary>When a feast ends, its dress stays until the menu is opened again.</summary>
    public void EnableEvent(bool isEnable)
    {
        if (Preferences.Whole(Key) != (isEnable ? 1 : 0)) Preferences.Set(Key, isEnable ? 1 : 0);
        if (!isEnable || isShow) return;
        // The dress of an earlier feast may still be on.
        foreach (var other in Scenes.FindAll<FeastDress>(hidden: true)) other.Wear(false);
        Wear(true);
    }

    void Wear(bool on)
    {
        if (isShow == on) return;
        isShow = on;
        foreach (var plain in hideObject) plain.On = !on;
        foreach (var festive in showObject) festive.On = on;
    }
}

public sealed class ShowUiHalloween : FeastDress
{
    protected override string Key => "EventHalloween";
    protected override bool IsInTime => Hub.dataAccount?.dataEventHalloween.timeEvent?.isInTime(Today.Now) == true;
}

public sealed class ShowUiNoel : FeastDress
{
    protected override string Key => "EventNoel";
    protected override bool IsInTime => Hub.dataAccount?.dataEventNoel.timeEvent?.isInTime(Today.Now) == true;
}
