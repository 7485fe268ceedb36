namespace Game;

/// <summary>The page of a live event. The window makes it when it is first opened, and keeps it.</summary>
public interface IControlLimitedEvent
{
    void Init(ControlUILimitedEvent control, LiveEvent row);

    /// <summary>Fills the page each time it opens.</summary>
    void ShowItem();

    /// <summary>Runs each second while the page is open.</summary>
    void Refresh();

    void SetActive(bool isActive);

    /// <summary>How many things it has room for.</summary>
    int Places => int.MaxValue;
}
