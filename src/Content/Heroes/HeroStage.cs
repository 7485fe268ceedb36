using static Content.Kit;

namespace Content;

/// <summary>A moving hero in a light. When there are several, Q and E lead to the others.</summary>
static class HeroStage
{
    const float Width = 360, Height = 400, Floor = -136, Foot = -150;

    public static SceneObject Build(SkinPlayer hero) =>
        Framed(Width, Height, Image("rays", 330).At(0, 24), HeroFigure.Of(hero, 1.05f).At(-22, Floor));

    public static SceneObject Build(SkinPlayer hero, Action back, Action next, out Button btnBack, out Button btnNext)
    {
        var stage = Build(hero);
        stage.Add(PageButton(back, back: true).Into(out btnBack).At(4 - Width / 2, Foot));
        stage.Add(PageButton(next).Into(out btnNext).At(Width / 2 - 4, Foot));
        return stage.With(new TabRow { Previous = btnBack.Get<TapArea>(), Next = btnNext.Get<TapArea>() });
    }
}
