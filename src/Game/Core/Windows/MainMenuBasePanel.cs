namespace Game;

/// <summary>A window of the main menu. It knows which windows it was opened over, and the way back.</summary>
public abstract class MainMenuBasePanel : Component, IWindow
{
    public TypeWindowInMainMenu windowType;
    public bool isCanDestroyOnClose;

    /// <summary>The windows it was opened over, the latest last.</summary>
    public List<TypeWindowInMainMenu> originPanelTypes = [];

    /// <summary>What runs when it comes back to the front, the latest last.</summary>
    public List<Action?> listActionCallBackOpenParentAgain = [];

    /// <summary>The latest; writing `None` takes that one away.</summary>
    public TypeWindowInMainMenu originPanelType
    {
        get => originPanelTypes.LastOrDefault();
        set
        {
            if (value == TypeWindowInMainMenu.None) RemoveParent();
            else originPanelTypes.Add(value);
        }
    }

    public Action? actionCallBackOpenParentAgain => listActionCallBackOpenParentAgain.LastOrDefault();

    public abstract bool IsOpened { get; }

    /// <summary>A window that is busy refuses to go.</summary>
    public virtual bool CanClose => true;

    public virtual void Open() { }
    public abstract void Close();

    /// <summary>True when it asks first whether the player wants to go, also from a window above it, and lets him go then.</summary>
    public virtual bool Holds(Action leave) => false;

    /// <summary>The way back was refused: the window may take a step inside itself.</summary>
    public virtual void ProcessBackButton() { }

    public abstract void OpenPanelOnly();
    public abstract void ClosePanelOnly();
    public abstract void CloseNotPlayAnimation();

    public abstract void Drive(UIAniamtionOnOff panel);

    void IWindow.CloseWithButton() => Close();

    public void RemoveParent() => RemoveLast(originPanelTypes);

    /// <summary>It is closed together with them.</summary>
    public void ForgetParents()
    {
        originPanelTypes.Clear();
        listActionCallBackOpenParentAgain.Clear();
    }

    public void AddCallBack(Action? callback) => listActionCallBackOpenParentAgain.Add(callback);

    public void CallActionOpenParentAgain()
    {
        var callback = actionCallBackOpenParentAgain;
        RemoveLast(listActionCallBackOpenParentAgain);
        callback?.Invoke();
    }

    public void OpenPanelParent()
    {
        Navigator.OpenPopupOnly(originPanelType);
        RemoveParent();
    }

    static void RemoveLast<T>(List<T> list)
    {
        if (list.Count > 0) list.RemoveAt(list.Count - 1);
    }
}
