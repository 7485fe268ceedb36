/*
 * Builds one kind of window for reading in two sizes. Both templates call Reading, which gives a
 * ControlUIInfo the empty title and text to fill.
 */
using static Content.Kit;

namespace Content;

/// <summary>The popups for rules and explanations.</summary>
static class Readings
{
    [Template("UI/Popup/Info")]
    static SceneObject Info() => Reading(620, 400, 28);

    [Template("UI/Popup/BigInfo")]
    static SceneObject BigInfo() => Reading(860, 540, 24);

    /// <summary>
    /// For a width of 860 the well is 800 wide and the text 750.
    /// </summary>
    static SceneObject Reading(float width, float height, float size)
    {
        var info = new ControlUIInfo();
        return Window(info, Ribbon(out info.txtLabel), width, height,
            Well(width - 60, height - 90,
                Text(out info.txtDes, "", TextStyle.Body.Sized(size), width: width - 110, height: height - 120)).At(0, -12));
    }
}
