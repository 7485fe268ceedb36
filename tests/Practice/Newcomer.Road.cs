/// <summary>
/// Between lessons he fights his way from lamp to lamp. Nothing hurts him, nobody withstands him.
/// </summary>
public sealed partial class Newcomer
{
    const float Deadly = 1e9f;

    static bool IsIn(NameScene scene) => Scenes.Current == $"{scene}";

    void Start()
    {
        game.Load($"{NameScene.loadingMenu}");
        game.Run(1);
        Controls.Tap(Controls.Confirm);
    }

    /// <summary>From the title to his hero.</summary>
    public void Return()
    {
        Start();
        Until(static () => IsIn(NameScene.SelectCharacter));
        game.Run(1);
        Repeat(Controls.Confirm, static () => IsIn(NameScene.mainMenu));
    }

    /// <summary>From the title to the first hero's menu.</summary>
    public void Begin()
    {
        Start();
        Until(() => IsIn(NameScene.gameplayHeroTryingMode) && Overlay.isPlaying);
        UntilAlone(1);
        ((ManagerHeroTryingMode)ManagerModeBase.Instance).CheckToWin();
        Until(() => IsIn(NameScene.SelectCharacter));
        game.Run(1);
        Controls.Tap(Controls.Confirm);
        Until(() => IsIn(NameScene.mainMenu));
    }

    /// <summary>Until the stage is won, and all that follows from it was read.</summary>
    public void Fight()
    {
        Until(() => IsIn(NameScene.gameplayPVEMode) && ManagerModeBase.Instance is { mController.isControl: true });
        var battle = (ManagerPVEMode)ManagerModeBase.Instance;
        var hero = battle.mController!;
        hero.stat.health.BaseValue = Deadly / 2;
        hero.stat.SetFullHp();
        Controls.Hold(Controls.Right);
        Until(() =>
        {
            foreach (var monster in battle.listEnemies.ToArray())
                if (monster is { CanHurt: true, isDead: false })
                    monster.takeDamage.Execute(new() { damage = Deadly, canHurt = true, reduceDamage = 1, characterController = hero });
            return battle.controlUI!.dialogWinLose.IsOpen;
        }, 300);
        Controls.Release(Controls.Right);
        UntilAlone(2);
        Repeat(Controls.Confirm, static () => !IsIn(NameScene.gameplayPVEMode));
    }

    /// <summary>Closes what is open, and has a look at the menu until nobody tells him anything. Other battles wait.</summary>
    public void LookIn()
    {
        do
        {
            Until(() => IsIn(NameScene.mainMenu) && Scenes.Age > 1);
            Close();
            UntilAlone();
            if (IsIn(NameScene.mainMenu)) continue;
            ManagerModeBase.Instance.BackMenu();
        }
        while (!IsIn(NameScene.mainMenu) || !IsAlone);
    }

    static bool IsAlone => !Overlay.isPlaying && Menu.IsAllPopupClose && PopupManager.Instance.IsAllPopupClose();

    void Close() => Repeat(Controls.Back, static () => Overlay.isPlaying || IsAlone);

    /// <summary>To the lamp with his pin.</summary>
    public void SetOut()
    {
        Menu.controlUIBottom.StartPVEOnClick();
        game.Run(0.7);
        Repeat(Controls.Confirm, static () => !IsIn(NameScene.mainMenu));
    }

    void Repeat(string control, Func<bool> reached)
    {
        for (var presses = 0; !reached(); presses++)
        {
            if (presses > 20) throw new TimeoutException($"{control} leads nowhere");
            Controls.Tap(PopupManager.Instance.IsAllPopupClose() ? control : Controls.Back);
            game.Run(0.7);
        }
    }
}
