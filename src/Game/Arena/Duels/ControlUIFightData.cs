/*
 * Fills one window with a hero's looks, stats, worn items and skills, and keeps the action for its
 * fight button. In the menu, Show opens it through the Navigator; over a battle, ShowInGamePlay
 * opens it directly and without the fight button. Close picks the matching way out by whether the
 * main menu scene exists.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Shows how a hero is built: his looks, strength, jewels and skills.</summary>
public sealed class ControlUIFightData : AnimatorPanel
{
    const int Codes = 100;

    public Button buttonFight = null!;
    public Label txtName = null!, level = null!, nameRebirth = null!;
    public SkinPlayer playerView = null!;
    public WornAccessory[] items = [];
    public Label atk = null!, armor = null!, health = null!;
    public ButtonSkill[] spriteSkills = [];

    Action? fightAction;

    public void Show(ViewFightData view)
    {
        if (view.isKeepParent) Navigator.OpenPopupAndKeepParent(FightData);
        else Navigator.OpenPopupAndCloseParent(FightData);
        fightAction = view.callBack;
        buttonFight.Object.On = view.isCanFight;
        Show(view.data);
    }

    /// <summary>Opens over a battle, where no other window has to make room.</summary>
    public void ShowInGamePlay(ViewFightData view)
    {
        buttonFight.Object.On = false;
        Show(view.data);
        Open();
    }

    public void CloseInGamePlay()
    {
        // A call while the window is closed must not play the sound.
        if (!panel.IsOpen) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.HidePopUp);
        ClosePanelOnly();
    }

    public override void Close()
    {
        if (SceneMainMenu.IsNull) CloseInGamePlay();
        else base.Close();
    }

    void Show(DataPlayerInGamePlay hero)
    {
        playerView.Show(hero);
        txtName.Text = hero.n;
        level.Text = NumberText.Level(hero.l);
        ControlUIModeBase.UpdateRebirthData(nameRebirth, hero.lr);
        var stats = Hub.GetStatsByDataPlayerInGame(hero);
        atk.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDamage]);
        armor.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDefense]);
        health.Text = UtilityGame.ConvertKMT(stats[StatType.Health]);
        for (var i = 0; i < items.Length; i++) items[i].Show(hero.al, i);
        for (var i = 0; i < spriteSkills.Length; i++)
        {
            // The list holds pairs of a skill's code and its level. Button 1 reads places 2 and 3,
            // so it shows only with at least four values.
            spriteSkills[i].Object.On = 2 * i + 1 < hero.sl.Count;
            // A code of 305 gives skill index 3, as the integer division drops the rest.
            if (spriteSkills[i].Object.On) spriteSkills[i].SetSekill(hero.h, hero.sl[2 * i] / Codes, hero.sl[2 * i + 1]);
        }
    }

    /// <summary>
    /// The view may bring no action, and then a press does nothing.
    /// </summary>
    public void FightOnClick() => fightAction?.Invoke();
}
