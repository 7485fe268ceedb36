namespace Game;

/// <summary>The screen of fights that the player only watches. Teams have a column of cards at each side.</summary>
public sealed class ControlUITeamBattle : ControlUIPVP
{
    /// <summary>Shown only when teams fight.</summary>
    public SceneObject teamContainer = null!;
    public TeamColumn team1 = null!, team2 = null!;
    public UIAniamtionOnOff PanelOverTeamBattle = new();

    ControlUIFightData? fightData;

    static ManagerFullTeamBattleMode? Teams => Battle as ManagerFullTeamBattleMode;

    protected override void OnStarted()
    {
        base.OnStarted();
        this.When<ViewFightData>(EventID.ShowFightData, ShowFightData);
    }

    void ShowFightData(ViewFightData fighter)
    {
        fightData ??= Assets.Make("UI/FightData", Object)!.Get<ControlUIFightData>()!;
        fightData.ShowInGamePlay(fighter);
    }

    public override bool CloseInfo()
    {
        if (base.CloseInfo()) return true;
        if (fightData is not { IsOpened: true }) return false;
        fightData.CloseInGamePlay();
        return true;
    }

    protected override void SetName()
    {
        txtNamePlayer.Text = pvpControls.dataHero.n;
        txtNameEnemy.Text = pvpControls.dataEnemy.n;
        teamContainer.On = Teams != null;
        if (Teams is not { } teams) return;
        team1.Show(teams.listDataTeam1, teams.curSlotTeam1);
        team2.Show(teams.listDataTeam2, teams.curSlotTeam2);
    }

    public void ShowTeamWin()
    {
        if (PanelOverTeamBattle.IsOpen) return;
        while (CloseInfo()) { }
        lockMoveTouch.On = false;
        PanelOverTeamBattle.Open(null);
    }

    public void Replay() => Battle.ReplayGame();
    public void NextClick() => pvpControls.LeaveToWindow();

    /// <summary>Ends the fight, for players without a back key.</summary>
    public void OnClickEnd() => this.PostEvent(EventID.EscapeButton);

    /// <summary>Fights again, with the teams on the other sides.</summary>
    public void OnClickSwitch()
    {
        var setup = DataSceneManager.Instance;
        setup.SaveDataFullTeamBattle(setup.listDataTeam2, setup.listDataTeam1);
        Battle.ReplayGame();
    }
}

/// <summary>The cards of a team. The first hero stands nearest to the middle of the screen.</summary>
public sealed class TeamColumn : Component
{
    public TeamCard card = null!;

    /// <summary>The column stands at the left edge of the screen.</summary>
    public bool isLeft;

    readonly List<TeamCard> cards = [];

    public void Show(List<DataPlayerInGamePlay> team, int fighting)
    {
        while (cards.Count < team.Count) cards.Add(SceneObject.Make(card.Object, Object).Get<TeamCard>()!);
        for (var i = 0; i < cards.Count; i++)
        {
            var hero = isLeft ? team.Count - 1 - i : i;
            cards[i].Object.On = i < team.Count;
            if (i < team.Count) cards[i].Show(team[hero], isBeaten: hero < fighting, isFighting: hero == fighting);
        }
    }
}

public sealed class TeamCard : Component
{
    const float BeatenShare = 0.35f;

    public Picture face = null!;
    public Label name = null!, level = null!;
    public SceneObject current = null!, beaten = null!;

    DataPlayerInGamePlay hero = new();

    public void Show(DataPlayerInGamePlay hero, bool isBeaten, bool isFighting)
    {
        this.hero = hero;
        if (ObjectDataManager.Instance.GetIconPlayer(hero.h) is { } icon) (face.Atlas, face.Sprite) = (icon.Atlas, icon.Name);
        name.Text = hero.n;
        level.Text = $"{hero.l + 1}";
        (current.On, beaten.On) = (isFighting, isBeaten);
        face.Alpha = isBeaten ? BeatenShare : 1;
    }

    /// <summary>Shows how the hero is built.</summary>
    public void OnClick() => this.PostEvent(EventID.ShowFightData, new ViewFightData(hero, null));
}
