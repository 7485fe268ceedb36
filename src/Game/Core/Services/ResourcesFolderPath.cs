/*
 * Gives the folder part of resource keys; each ends in a slash because
 * `LoadResourceController.Load` joins path and file name directly.
 */
namespace Game;

public static class ResourcesFolderPath
{
    public const string FORDER_DATA = "Data/";
    public const string FORDER_PLAYER = "Player/";
    public const string FORDER_TRICKMODE = "TrickMode/";
    public const string FORDER_SKILL = "Skill/";
    public const string FORDER_EQUIPMENT = "Equipment/";
    public const string FORDER_PREFABS = "Prefabs/";
    public const string FORDER_ACCESSORIES = "Accessories/";
    public const string FORDER_UI = "UI/";
    /// <summary>
    /// `LoadPopup` appends the `PopupType` member's name, so templates here must be named exactly
    /// like members.
    /// </summary>
    public const string FORDER_POPUP = "UI/Popup/";
}
