/*
 * Builds a window that shows one hero: his figure, three values, three accessories and up to
 * fourteen skills, with a button to fight him. Build sets up the control's arrays first, and Jewel
 * and Skill then fill one entry each, so an entry's index is also its place on the screen.
 */
using static Content.Kit;

namespace Content;

/// <summary>The window that shows how a hero is built.</summary>
static class FighterView
{
    const int Jewels = 3, Skills = 14, SkillsALine = 7;
    const float Middle = 150;

    [Template("UI/FightData")]
    static SceneObject Build()
    {
        // The arrays must have their full length before the loops, which store straight into their
        // entries.
        var fighter = new ControlUIFightData
        {
            playerView = new(),
            items = new WornAccessory[Jewels],
            spriteSkills = new ButtonSkill[Skills],
        };
        var jewels = new SceneObject[Jewels];
        for (var i = 0; i < Jewels; i++) jewels[i] = Jewel(out fighter.items[i]);
        var skills = new SceneObject("Skills");
        for (var i = 0; i < Skills; i++)
            skills.Add(Skill(out fighter.spriteSkills[i]).At((i % SkillsALine - (SkillsALine - 1) / 2f) * 76, -(i / SkillsALine) * 88));
        var ribbon = Ribbon(out fighter.txtName);
        fighter.txtName.Markup = false;
        return Window(fighter, ribbon, 940, 560,
            Well(300, 440, Image("rays", 300).At(0, 20),
                HeroFigure.Of(fighter.playerView, 1.05f).At(-8, -110),
                Text(out fighter.level, "", TextStyle.Heading, width: 270, height: 32).At(0, -150),
                Text(out fighter.nameRebirth, "", TextStyle.Caption.In(0xffd95e), width: 270, height: 26).At(0, -184)).At(-296, -14),
            Card(220, 116,
                Stat(out fighter.atk, "attack", 190).At(0, 34),
                Stat(out fighter.armor, "defence", 190),
                Stat(out fighter.health, "health", 190).At(0, -34)).At(-14, 148),
            Row(14, jewels).At(268, 152),
            skills.At(Middle, 10),
            Button("to_fight", fighter.FightOnClick, Tone.Green, 260, 74).Into(out fighter.buttonFight).At(Middle, -212));
    }

    static SceneObject Jewel(out WornAccessory jewel)
    {
        // The empty slot, the item and the level lie in the same place, the empty slot undermost.
        // The control holds all of them and can show a slot as empty or filled.
        jewel = new() { none = EmptySlot() };
        var item = Rewards.Icon(out jewel.item);
        var level = Text(out jewel.level, "", TextStyle.Count, Right).At(SlotSize / 2 - 9, 15 - SlotSize / 2);
        return new SceneObject("Jewel", jewel.none, item, level)
            .With(new Widget { Width = SlotSize, Height = SlotSize }, jewel);
    }

    static SceneObject Skill(out ButtonSkill skill)
    {
        skill = new();
        // The level hangs below the face and reaches down to -48. With 88 between the lines the
        // next face begins at -54, so a smaller step would bring the two together.
        var face = Sheet("slot_back", 68, 68,
            Image(out skill.icon, "", 52, 52),
            Text(out skill.levelSkillText, "", TextStyle.Count.Sized(15), width: 66, height: 20).At(0, -38));
        return Tappable(face, skill.OnClick).With(skill);
    }
}
