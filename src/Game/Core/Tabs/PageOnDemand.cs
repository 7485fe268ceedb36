namespace Game;

/// <summary>A tab whose page is a template of its own, made when it is first asked for.</summary>
public abstract class PageOnDemand : ITabUi
{
    public Toggle button = null!;
    public SceneObject contentGroup = null!;
    public SceneObject? content;

    /// <summary>Its template.</summary>
    protected abstract string Page { get; }

    public override void Open()
    {
        button.Value = true;
        content ??= Assets.Make(Page, contentGroup);
        content?.On = true;
    }

    public override void Close()
    {
        button.Value = false;
        content?.On = false;
    }
}
