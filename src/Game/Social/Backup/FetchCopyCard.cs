namespace Game;

/// <summary>For who comes from another computer: names the two numbers of his profile there, and where its copy lies.</summary>
public sealed class FetchCopyCard : BasePopup
{
    public TextBox number = null!, secret = null!;

    /// <summary>Only where copies are files.</summary>
    public SceneObject places = null!;
    public Label place = null!;

    public override void Open(Action? callbackClose = null)
    {
        base.Open(callbackClose);
        number.Value = secret.Value = "";
        number.Focus();
        ShowPlace();
    }

    void ShowPlace()
    {
        places.On = TravelFolder.Now != "";
        place.Text = TravelFolder.Shown;
    }

    public void ChooseFolder() => TravelFolder.Choose(ShowPlace);

    public void GoOn()
    {
        if (number.Value == "") number.Focus();
        else secret.Focus();
    }

    public void Fetch()
    {
        if (CopySecret.Tidy(number.Value) is { Length: > 0 } profile && CopySecret.Tidy(secret.Value) is { Length: > 0 } key)
            SaveCloudManager.Instance.Fetch(new(DataCreatePlayer.SocialId(profile), key), found: () => Close());
        else GoOn();
    }
}
