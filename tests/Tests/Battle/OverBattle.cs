/*
 * Sets up a battle scene without a real fight, as a base for tests of its screen. The constructor
 * brings up the services, loads what Scene builds and runs ten frames, after which Battle, Over
 * and Result can be used. End shows a result and pauses the game, and Notes.Asked tells which
 * requests reached the manager.
 */
using Content;

/// <summary>The screen of a battle, with a manager that only notes what it is asked for.</summary>
public abstract class OverBattle : IDisposable
{
    protected sealed class Notes : ManagerModeBase
    {
        /// <summary>
        /// Each request is appended with a space after it, so order and repeats show: a revival by
        /// video and then a replay give "video again ".
        /// </summary>
        public string Asked = "";
        protected override void LoadSceneData() => lengthSpawnPoint = 3;
        protected override void InitBattleTime() => timeToFinish = 150;
        protected override void InitPlayer() { }
        protected override void UpdateUI() => controlUI!.UpdateUI();
        public override int GetDifficultId() => 1;
        public override void ReplayGame() => Asked += "again ";
        public override void BackMenu() => Asked += "leave ";
        public override void RevivePlayer() => Asked += "gems ";
        public override void ReviveVideo() => Asked += "video ";
        public override void NoRevive() => Asked += "none ";
    }

    protected readonly Headless game = Headless.Start(1, [.. GameContent.Sources, new Inline(("Scenes/battle", Scene))]);

    /// <summary>
    /// Build's arguments are evaluated first and fill screen and controls, which the manager then
    /// takes.
    /// </summary>
    static SceneObject Scene() =>
        Stage.Build("battle", [], [BattleScreen.Build(out var screen, out var controls)]).With(new Notes { controlUI = screen, inputControlUI = controls });

    protected OverBattle()
    {
        SceneLoadData.BringUpServices();
        game.Load("battle");
        game.Frames(10);
    }

    protected static Notes Battle => (Notes)ManagerModeBase.Instance;
    protected static ControlUIPVE Over => (ControlUIPVE)ControlUIModeBase.controls!;
    protected static ControlUIPVEWinLose Result => (ControlUIPVEWinLose)Over.controlUIWinLose;

    /// <summary>The fight is over, and its result is shown.</summary>
    protected static void End(bool isWin, int stars)
    {
        Over.SetValueWinLose(new DataWinLosePVE(isWin, stars, 75, 61));
        Over.OpenWinLoseDialog();
        UtilityGame.PauseGame();
    }

    public void Dispose() => game.Dispose();
}
