/*
 * Shows the heroes page by page: a stage with arrows and dots on the left, the skill wheel on the
 * right. CharacterInfomation wraps Build in a window and lends it the label of the ribbon, which
 * Build passes on to ControlUICharacterCollection.
 */
using static Content.Kit;

namespace Content;

/// <summary>All heroes of the game, a page for each.</summary>
static class HeroPages
{
    const float Width = 860, Height = 520;

    [Template("UI/CharacterInfomation")]
    static SceneObject CharacterInfomation()
    {
        var window = new ControlUICharacterInfomation();
        var ribbon = Ribbon(out var name, width: 400);
        return Window(window, ribbon, Width, Height, Build(out window.pages, name));
    }

    /// <summary>Only the pages. Any window can have them that has a place for the name.</summary>
    public static SceneObject Build(out ControlUICharacterCollection pages, Label name)
    {
        pages = new ControlUICharacterCollection { skin = new SkinPlayer(), nameCharacter = name };
        var stage = HeroStage.Build(pages.skin, pages.OnClickBack, pages.OnClickNext, out pages.backCharacter, out pages.nextCharacter);
        stage.Add(Dots(out pages.pointSelect).At(0, -176));
        // HeroStage.Build puts the Figure on the same object as the skin, so the stage must be
        // made before the wheel.
        var wheel = SkillWheel.Build(out pages.controlUISkillCharacter, pages.skin.Get<Figure>(), 380, size: 1.35f);
        return new SceneObject("Heroes", stage.At(-214, -14), wheel.At(208, 62)).With(pages);
    }

    static SceneObject Dots(out PointSelectItemPackage dots)
    {
        const float step = 26;
        dots = new PointSelectItemPackage
        {
            nameLight = "pip",
            nameDark = "pip_dark",
            pointLight = new Grid { PerLine = UtilityGame.MAX_HERO, CellWidth = step, CellHeight = step },
        };
        // One dot is made here, shifted left by half the row: with five heroes that would be -26 *
        // 4 / 2 = -52, and the last dot would stand at 52.
        return new SceneObject("Pages",
            new SceneObject("Dots", Image("pip_dark", 20)).At(-step * (UtilityGame.MAX_HERO - 1) / 2, 0).With(dots.pointLight)).With(dots);
    }
}
