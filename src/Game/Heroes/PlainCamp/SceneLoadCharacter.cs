/*
 * Runs the plain camp from its opening to the start of the game. LoadData picks the window by
 * whether there are heroes, and runs again after a deletion. Both ways to start, with a hero from
 * the list or a new one, end in StartGameWithChar, which selects the slot, starts its play time
 * and loads the main menu.
 */
namespace Game;

/// <summary>The camp in its plainest form: a list of heroes, and a form for a new one.</summary>
public sealed class SceneLoadCharacter : SingletonMono<SceneLoadCharacter>
{
    public ControlUISelectPlayer controlUI = null!;

    public TutorialSelectCharacter? tutorialSelectCharacter;

    /// <summary>
    /// True until a start has gone through; both ways to start check it.
    /// </summary>
    bool isClickStart = true;

    public List<DataCreatePlayerInfo> Slots => Hub.dataCreatePlayer?.listPlayerCreated ?? [];

    protected override void OnStarted()
    {
        this.When(EventID.EscapeButton, () => controlUI.BackWindow());
        controlUI.controlUILoading.TurnOffLoading();
        LoadData();
        SelectCharacterManager.WelcomeAfterTrial();
        Run(SelectCharacterManager.Teach(tutorialSelectCharacter));
    }

    void LoadData()
    {
        if (Slots.Count == 0)
        {
            controlUI.ChangeToCreateChar();
            return;
        }
        controlUI.slotPlayerControl.Show(Slots);
        controlUI.ChangeToSelectChar();
    }

    public void ClickNextSelect() => Turn(1);
    public void ClickBackSelect() => Turn(-1);

    void Turn(int step)
    {
        var list = controlUI.slotPlayerControl;
        // Stops at the ends instead of going round: with three heroes, a step on from position 2
        // stays at 2.
        list.Choose(Math.Clamp(list.slotIndex + step, 0, Slots.Count - 1));
    }

    /// <summary>Once: a second press comes too late.</summary>
    public void StartGameWithChar(int position)
    {
        if (!isClickStart || (uint)position >= Slots.Count) return;
        isClickStart = false;
        Hub.SelectPlayerStartGame(position);
        Hub.StartTimeSlotPlay();
        controlUI.controlUILoading.TurnOnLoading();
        SceneController.Instance.LoadScence(NameScene.mainMenu, true);
    }

    public void CreatePlayerAndStart(int heroId, string name)
    {
        // Checked before the hero is made, or a second press would leave another one in the camp.
        if (!isClickStart) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.StartGame);
        Hub.CreateHero(heroId, name);
        // CreateHero puts the new slot last, so its position is the count less one.
        StartGameWithChar(Slots.Count - 1);
    }

    /// <summary>Asks first.</summary>
    public void DeletePlayer(int position)
    {
        if ((uint)position >= Slots.Count) return;
        var slot = Slots[position];
        PopupManager.Instance.OpenLossQuestion(Names.Farewell(slot.Name, slot.LvPlayer + 1), () =>
        {
            // Removal goes by the slot's lasting id, not by its position in the list.
            Hub.RemovePlayer(slot.indexCreate);
            SoundManager.Instance.PlayAudioSE(TypeSoundSE.DeleteChar);
            LoadData();
        });
    }
}
