/*
 * Gives typed access to popups that GetPoup() finds by PopupType, and opens or fills them. Where
 * the lookup yields null, the call does nothing. Text and opening are separate steps: UpdateInfo()
 * and UpdateBigInfo() only fill a window, OpenInfo() and OpenBigInfo() only show it.
 */
namespace Game;

/// <summary>Windows to read, and those that tell of the player.</summary>
public sealed partial class PopupManager
{
    public ControlUIInfo? popupInfo => GetPoup<ControlUIInfo>(PopupType.Info);
    public ControlUIInfo? popupBigInfo => GetPoup<ControlUIInfo>(PopupType.BigInfo);
    public ControlUISelectLanguage? popupLanguage => GetPoup<ControlUISelectLanguage>(PopupType.Language);

    public void OpenInfo(Action? actionClose = null) => OpenReading(popupInfo, actionClose);
    public void OpenBigInfo(Action? actionClose = null) => OpenReading(popupBigInfo, actionClose);
    public void UpdateInfo(string label, string des, int spacingY) => popupInfo?.Init(label, des, spacingY);
    public void UpdateBigInfo(string label, string des, int spacingY) => popupBigInfo?.Init(label, des, spacingY);
    public void OpenSelectLanguagePopup(Action? actionClose = null) => popupLanguage?.Open(actionClose);

    public void OpenBonusLevelUp(int lv1, int lv2, int gemValue, int staminaValue) =>
        GetPoup<ControlUIBonusLevelUp>(PopupType.BonusLevelUp)?.Open(lv1, lv2, gemValue, staminaValue);

    static void OpenReading(ControlUIInfo? popup, Action? actionClose)
    {
        // True for null as well as for an open window. Either way isNeedWatchAds stays as it was
        // and actionClose is dropped.
        if (popup is not { IsOpen: false }) return;
        Hub.isNeedWatchAds = true;
        popup.Open(actionClose);
    }
}
