namespace Game;

/// <summary>The page of a live event. The window makes it when it is first looked at, and keeps it.</summary>
public interface IControlLimitedEvent
{
    void Init(ControlUILimitedEvent control, LiveEvent row);

    /// <summary>Fills the page each time it opens.</summary>
    void ShowItem();

    /// <summary>Another second is over.</summary>
    void Refresh();

    void SetActive(bool isActive);

    /// <summary>As many things as it has room for.</summary>
    int Places => int.MaxValue;
}
