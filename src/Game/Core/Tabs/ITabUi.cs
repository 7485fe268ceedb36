namespace Game;

/// <summary>A tab whose group shares one notice: the name that it tells is the tab that opens, and all others close.</summary>
public abstract class ITabUi : Component
{
    public string tabName = "";

    /// <summary>It is open; in a template: from the start.</summary>
    public bool isSelect;

    protected Notice<string>? currentTab;

    protected abstract Notice<string>? GetcCurrentTab();
    public abstract void Open();
    public abstract void Close();

    protected override void OnCreated()
    {
        currentTab = GetcCurrentTab();
        currentTab?.Add(this, Turn);
        if (isSelect) Open();
        else Close();
    }

    void Turn(string name)
    {
        if (isSelect == (name == tabName)) return;
        isSelect = !isSelect;
        if (isSelect) Open();
        else Close();
    }

    public void OnSelectTab() => currentTab?.Send(tabName);
}
