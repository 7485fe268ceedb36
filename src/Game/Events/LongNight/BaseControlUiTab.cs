namespace Game;

/// <summary>Tabs whose pages are made when they are first looked at, and then stay.</summary>
public abstract class BaseControlUiTab : Component
{
    public List<BaseTabNoel> allTabButton = [];

    public virtual void Init()
    {
        foreach (var button in allTabButton) button.Init(this);
    }

    public virtual void Focus(BaseTabNoel tab)
    {
        foreach (var button in allTabButton)
            if (button == tab) button.Focus();
            else button.UnFocus();
    }

    public void Refresh()
    {
        foreach (var button in allTabButton) button.content?.Refresh();
    }
}

/// <summary>One of the tabs.</summary>
public abstract class BaseTabNoel : Component
{
    public UiTabNoel tab;

    /// <summary>The text key of what the host says about the page.</summary>
    public string says = "";

    /// <summary>The page. Nothing until it was first opened.</summary>
    public BaseTabContent? content { get; protected set; }

    protected BaseControlUiTab controlTab = null!;

    public void Init(BaseControlUiTab control) => controlTab = control;

    public abstract void Focus();
    public abstract void UnFocus();
    public abstract void SetNotification(bool isOn);

    public void ClickButton()
    {
        controlTab.Focus(this);
        content?.Refresh();
    }
}
