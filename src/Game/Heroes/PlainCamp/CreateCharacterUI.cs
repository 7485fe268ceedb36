/*
 * Shows one kind of hero at a time and makes a new hero of him. SelectItem is the centre: it
 * stores selectedHeroId and refills story, skills, figure and bars from it, and the name, trial
 * and start actions read that id later. The skill slots share the index chosenSkill, whose change
 * rewrites the skill's name and description. Starting hands the id and the cleaned name to
 * SceneLoadCharacter.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>The form for a new hero: his kind, what he is worth, and his name. Only the plain camp has it.</summary>
public sealed class CreateCharacterUI : Component
{
    public List<CharSelectUI> listIdChar = [];
    public InfoCreateCharacter info = null!;
    public SkinPlayer skinPlayer = null!;

    /// <summary>What he can learn. A tap tells about it.</summary>
    public ItemSkillCharacter[] initlistSkillPlayer = [];
    public DataIndex chosenSkill = null!;
    public Label nameSkill = null!, descriptionSkill = null!;

    public TabPlayerData tabinfo = new(), tabstats = new();

    /// <summary>Attack, defence, health, the two of critical hits, attack speed and speed; and what fills each bar.</summary>
    public Bar[] stats = [];
    public float[] most = [];
    public TextBox ipNamePlayer = null!;
    public SceneObject btnBack = null!;

    public int selectedHeroId;

    protected override void OnCreated()
    {
        // Each slot gets the shared index and its own position, so TellSkill can use the index to
        // find the slot.
        for (var i = 0; i < initlistSkillPlayer.Length; i++) initlistSkillPlayer[i].InitEquip(chosenSkill, i);
        chosenSkill.changeIndex.Add(TellSkill);
    }

    protected override void OnShown()
    {
        ClickButtonTabStast();
        SelectItem(0);
    }

    /// <summary>Only heroes that the player owns.</summary>
    public void SelectItem(int heroId)
    {
        selectedHeroId = heroId;
        foreach (var kind in listIdChar)
        {
            kind.button.On = ControlUICreateCharacter.IsHere(kind.heroId) && !ControlUICreateCharacter.IsForSale(kind.heroId);
            kind.SelectChar.On = kind.heroId == heroId;
        }
        info.Reload(heroId);
        // The slots must hold the new hero's skills before TellSkill reads them. It is called
        // outright because the texts have to change with the hero even where the index was 0
        // already.
        foreach (var skill in initlistSkillPlayer) skill.Init(heroId);
        chosenSkill.Index = 0;
        TellSkill();
        skinPlayer.Become(heroId);
        skinPlayer.UpdateInfoSkin(0, 0, false, 0);
        var row = ObjectDataManager.Instance.GetHeroDataLevel(heroId, 0);
        // The order is that of the bars: stats and most need an entry at each of these seven
        // positions. An attack of 50 with a most of 200 fills a quarter of the first bar.
        float[] worth = [row.Attack, row.Def, row.HpMax, row.Crit, row.CritRate, row.SpeedAttack, row.Speed];
        for (var i = 0; i < worth.Length; i++) stats[i].Value = worth[i] / most[i];
    }

    void TellSkill()
    {
        var chosen = initlistSkillPlayer[chosenSkill.Index];
        (nameSkill.Text, descriptionSkill.Text) = (chosen.skill?.Name ?? "", chosen.Description);
    }

    public void ClickButtonTabInfo() => SelectTab(tabinfo, tabstats);
    public void ClickButtonTabStast() => SelectTab(tabstats, tabinfo);

    static void SelectTab(TabPlayerData tab, TabPlayerData other)
    {
        tab.objTab.On = true;
        tab.selectionActiveup.On = true;
        other.objTab.On = false;
        other.selectionActiveup.On = false;
    }

    public void RandomName()
    {
        var names = ObjectDataManager.Instance;
        // The first name depends on whether the selected hero is a woman. Whatever was typed
        // before is replaced.
        ipNamePlayer.Value = $"{names.GetRandomCharacterFirstName(names.GetHero(selectedHeroId).IsWoman)} {names.GetRandomCharacterLastName()}";
    }

    public void StartGame()
    {
        // The name is trimmed before its length is tested, so one of blanks alone brings the
        // notification instead of a hero.
        if (HeroName.Read(ipNamePlayer.Value).Trim() is { Length: > 0 } name)
            SceneLoadCharacter.Instance.CreatePlayerAndStart(selectedHeroId, name);
        else PopupManager.Instance.OpenNotification(NotificationInputName);
    }

    public void TryHero() => ManagerHeroTryingMode.Try(selectedHeroId, SourceTryHero.CreateChar);
    public void Back() => SceneLoadCharacter.Instance.controlUI.ChangeToSelectChar();
}

/// <summary>The button of one kind of hero. Only the plain camp has it.</summary>
public sealed class CharSelectUI : Component
{
    public CreateCharacterUI ControlUI = null!;
    public int heroId;
    public Button button = null!;
    public SceneObject SelectChar = null!;

    public void SelectItem()
    {
        // A tap on the kind already chosen does nothing, which keeps the skill being read;
        // SelectItem would go back to the first.
        if (ControlUI.selectedHeroId != heroId) ControlUI.SelectItem(heroId);
    }
}
