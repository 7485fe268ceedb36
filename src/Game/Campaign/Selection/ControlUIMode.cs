/*
 * Lets the player pick survival, trick or raid mode and start it. Opening refreshes the three
 * cards and then places the key focus. The Select methods store the card in chosen and let
 * LeadKeys place the focus again. The play buttons open the mode's window through Navigator, and
 * for a raid the map id is stored first.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The modes beside the campaign.</summary>
public sealed partial class ControlUIMode : AnimatorPanel
{
    public ControlUnlockMode survivalMode = null!, trickMode = null!, raidMode = null!;

    public RankingTrickOut trickModeRank = null!;

    /// <summary>Leads back.</summary>
    public Button close = null!;

    ControlUnlockMode? chosen;

    protected override void OnStarted()
    {
        // A choice made before the start stays; survival is only the default.
        if (chosen == null) SelectSurvival();
        trickModeRank.GetRank();
    }

    protected override void OnOpen()
    {
        OpenPanel();
        LeadKeys();
    }

    public void OpenPanel()
    {
        foreach (var card in Cards) card.UpdateUnlock();
    }

    ControlUnlockMode[] Cards => [survivalMode, trickMode, raidMode];

    public void SelectSurvival() => Select(survivalMode);
    public void SelectTrickMode() => Select(trickMode);
    public void SelectRaidMode() => Select(raidMode);

    void Select(ControlUnlockMode chosen)
    {
        this.chosen = chosen;
        LeadKeys();
    }

    /// <summary>Once the chosen mode has no free turn today, the keys go on to another one that has some, and back to the road when none has.</summary>
    void LeadKeys()
    {
        if (chosen == null) return;
        // The last match wins, so raid goes before trick and trick before survival. With survival
        // chosen and used up, while trick and raid both have turns, the keys go to raid.
        var card = HasTurn(chosen) ? chosen : Array.FindLast(Cards, HasTurn);
        Focus.GoTo(card?.FirstWay ?? close);
    }

    /// <summary>
    /// A card whose first way is missing or hidden has no turn, whatever its counter says. A card
    /// that is neither trick nor raid is judged by the survival turns.
    /// </summary>
    static bool HasTurn(ControlUnlockMode card) => card.FirstWay is { Shown: true } && card switch
    {
        ControlUnlockTrickMode => ObjectDataManager.Instance.trickModePlayCondition.FareAfter(Hub.currentDataPlayer!.TrickRunsToday) == 0,
        ControlUnlockRaidMode raids => raids.HasTurn,
        _ => SurvivalTurns.Left > 0,
    };

    public void ButtonPlayOnClick() => Ask(Menu.controlRequestServival, Survival);
    public void ButtonPlayOnClickTrickMode() => Ask(Menu.controlRequestTrickMode, TrickGame);
    public void ButtonPlayOnClickRaidGold() => ButtonPlayOnClickRaidMode(0);
    public void ButtonPlayOnClickRaidExp() => ButtonPlayOnClickRaidMode(1);
    public void ButtonPlayOnClickRaidItem() => ButtonPlayOnClickRaidMode(2);

    void ButtonPlayOnClickRaidMode(int raidMapId)
    {
        // Set before the popup opens, so that the id is in place by then.
        DataSceneManager.Instance.idModeRaid = raidMapId;
        Navigator.OpenPopupAndCloseParent(PopupRaidInfo);
    }

    static void Ask(ControlRequestModeBase? request, TypeWindowInMainMenu window)
    {
        request?.ClickStart();
        Navigator.OpenPopupAndCloseParent(window);
    }
}
