using static Game.TypeResourcesValue;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The request for a run through the trick rounds. The first ones of a day cost no gems.</summary>
public sealed class ControlRequestTrickMode : ControlRequestModeBase
{
    /// <summary>Runs of today.</summary>
    public int numPlayed;

    /// <summary>The fare of the next one, in gems.</summary>
    public int soul;

    public Label lbFareValue = null!;

    /// <summary>The round to beat.</summary>
    public Label txtBestRound = null!;

    static DataPlayer Hero => GameManager.Instance.currentDataPlayer!;

    protected override void OnOpen()
    {
        CountToday();
        lbFareValue.Text = numPlayed == 0 ? Localize.GetLocalizedString("free") : $"{soul}";
        txtBestRound.Text = $"{Hero.roundBestTrickMode}";
        SetInfoPowerUp();
        ShowSkip(Hero.skipRoundTrickMode > 0);
    }

    public void CountToday()
    {
        numPlayed = Hero.TrickRunsToday;
        var condition = ObjectDataManager.Instance.trickModePlayCondition;
        soul = condition.FareAfter(numPlayed);
        SetStamina(condition.staminaCost);
    }

    public override void PlayGame()
    {
        DataSceneManager.Instance.isSkipTrickMode = false;
        CheckPlayCondition(StartGame, soul);
    }

    /// <summary>On from where the last run has ended. Whoever asks has looked at the price.</summary>
    public void PlaySkipGame()
    {
        DataSceneManager.Instance.isSkipTrickMode = true;
        StartGame();
    }

    public override void StartGame()
    {
        if (isClickedStart) return;
        isClickedStart = true;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.StartGame);
        Hero.isPlayedTrickMode = true;
        GameManager.Instance.SubStatmina(stamina, ItemSources.PlayTrickMode, "");
        if (soul > 0) ResourcesUtil.Instance.SubResource(TypeResources.Resources, (int)Soul, soul, ItemSources.PlayTrickMode, "", save: true);
        GameManager.Instance.UpdatePlayTrickMode(1);
        MapLevelManager.Instance.StartTrickMode(boxPowerUp.GetListPowerUp());
        Menu.TurnOnLoading();
    }

    public void SkipButtonOnClick() => Navigator.OpenPopupAndCloseParent(SkipTrickMode);

    public void OpenNoticeSkip() => Menu.OpenInfoPopup(UtilityGame.NotificationSkipBattleInfo, UtilityGame.Format(UtilityGame.NotificationSkipTrickMode, UtilityGame.ROUNDSKIPTRICKMODE), 80);
}
