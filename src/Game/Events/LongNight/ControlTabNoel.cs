namespace Game;

/// <summary>The tabs of the Long Night. All pages but the first have a dark background.</summary>
public sealed class ControlTabNoel : BaseControlUiTab
{
    public SceneObject fadeBG = null!;

    /// <summary>What the host says about the open page.</summary>
    public Label hostWords = null!;

    public override void Init()
    {
        base.Init();
        Focus(allTabButton[0]);
    }

    public override void Focus(BaseTabNoel tab)
    {
        base.Focus(tab);
        fadeBG.On = tab != allTabButton[0];
        hostWords.Text = Localize.Text(tab.says);
    }

    /// <summary>Opens the page of a tab.</summary>
    public void Focus(UiTabNoel kind) => allTabButton.Find(button => button.tab == kind)?.ClickButton();

    public void TrySetNotifacation(UiTabNoel kind, bool isSet)
    {
        foreach (var button in allTabButton)
            if (button.tab == kind) button.SetNotification(isSet);
    }
}

/// <summary>A tab with a picture, a name and a dot.</summary>
public sealed class UITabNoel : BaseTabNoel
{
    /// <summary>On while its page is open.</summary>
    public Toggle buttonSprite = null!;
    public Label txtButton = null!;
    public SceneObject notiObj = null!;

    /// <summary>Where its page is put.</summary>
    public SceneObject contentGroup = null!;

    public Colour colorFocus, colorUnFocus;

    public override void Focus()
    {
        buttonSprite.Value = true;
        txtButton.Colour = colorFocus;
        if (content == null && Assets.Make($"UI/EventNoel/{tab}", contentGroup) is { } page)
        {
            content = page.Get<BaseTabContent>();
            SceneMainMenu.Instance.controlResource.Add(page);
        }
        content?.Object.On = true;
    }

    public override void UnFocus()
    {
        buttonSprite.Value = false;
        txtButton.Colour = colorUnFocus;
        content?.Object.On = false;
    }

    public override void SetNotification(bool isOn) => notiObj.On = isOn;
}
