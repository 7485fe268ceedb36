/*
 * Reads the wish left in SceneController.eventChangeScene when the menu starts, and opens the
 * window that belongs to it. EventChange() runs once in the start sequence, before
 * CheckWinRaidMode(), which uses the same helpers. OpenMap() and OpenModes() open a window and
 * return its panel, or null, in which case the further steps are skipped. Popups are off for the
 * first half second, and steps inside the arena wait as long.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>After a battle the menu opens the window that the player came from, or asked for.</summary>
public sealed partial class SceneMainMenu
{
    const float Arrival = 0.5f;

    void EventChange()
    {
        DisableCamera();
        var scenes = SceneController.Instance;
        var wish = scenes.eventChangeScene;
        // Taken out before it is acted on, so that the next visit to the menu doesn't open the
        // same window again.
        scenes.eventChangeScene = TypeEventScene.None;
        switch (wish)
        {
            case TypeEventScene.OpenMap: OpenMap()?.GoBack(Battle.mapId, Battle.stageId); break;
            case TypeEventScene.OpenRoad: Open(MapSelect); break;
            case TypeEventScene.OpenStage: OpenMap()?.GoOn(); break;
            // The guard itself opens the mode window. If there is no panel, the case doesn't match
            // and nothing more happens.
            case TypeEventScene.OpenSurvival when OpenModes() is { } modes:
                modes.SelectSurvival();
                modes.ButtonPlayOnClick();
                break;
            case TypeEventScene.OpenTrickMode when OpenModes() is { } modes:
                modes.SelectTrickMode();
                modes.ButtonPlayOnClickTrickMode();
                break;
            case TypeEventScene.OpenRaid: OpenRaids(); break;
            case TypeEventScene.OpenPVP:
                Open(ArenaMode);
                // The arena's window opens at once, and the step within it follows after Arrival,
                // 0.5 seconds later.
                After(Arrival, OnClickUIPVP, real: true);
                break;
            case TypeEventScene.OpenLadder:
                Open(ArenaMode);
                After(Arrival, () => controlsUI.controlUiLadder?.Calculator(), real: true);
                break;
            case TypeEventScene.OpenDuel:
                Open(ArenaMode);
                After(Arrival, () => controlsUI.controlUIArenaMode?.PlayAutoMode(), real: true);
                break;
            case TypeEventScene.OpenLimitedEvent: After(Arrival, OpenPuppetShow, real: true); break;
            case TypeEventScene.OpenAccessories: Open(Accessories); break;
            case TypeEventScene.OpenBags: PopupFullSlot.OpenBag(TypeResources.Materials); break;
            case TypeEventScene.OpenUpdateChar: Open(Update); break;
            case TypeEventScene.OpenUpgradeSkill: Open(TypeWindowInMainMenu.Skill); break;
            case TypeEventScene.OpenNightShop: Open(BlackMarket); break;
        }
    }

    static DataSceneManager Battle => DataSceneManager.Instance;

    ControlMapLevel? OpenMap()
    {
        Open(MapSelect);
        return controlsUI.controlMapLevel;
    }

    ControlUIMode? OpenModes()
    {
        Open(Mode);
        return controlsUI.controlPanelMode;
    }

    void OpenRaids()
    {
        // Raid mode is selected first, as the popup then closes its parent window.
        OpenModes()?.SelectRaidMode();
        Navigator.OpenPopupAndCloseParent(PopupRaidInfo);
    }

    /// <summary>Enters the arena, as after a fight there.</summary>
    public void OnClickUIPVP() => controlsUI.controlUIPvpMainMenu?.CalculatorPanelPvpMainMenu();

    void Open(TypeWindowInMainMenu window) => Navigator.OpenForPlayer(window);

    /// <summary>Nothing pops up while the player still arrives.</summary>
    void DisableCamera()
    {
        // While this object is off, IsQuiet is false too, so no gift window opens by itself. If
        // the menu is destroyed before EnableCamera() runs, OnDestroyed() switches it on.
        PopupManager.Instance.Object.On = false;
        After(Arrival, EnableCamera, real: true);
    }

    void EnableCamera() => PopupManager.Instance.Object.On = true;
}
