using static Content.Kit;

namespace Content;

/// Rules and explanations.
static class Readings
{
    [Template("UI/Popup/Info")]
    static SceneObject Info() => Reading(PopupType.Info, 620, 400, 28);

    [Template("UI/Popup/BigInfo")]
    static SceneObject BigInfo() => Reading(PopupType.BigInfo, 860, 540, 24);

    static SceneObject Reading(PopupType type, float width, float height, float size)
    {
        var window = Window(out var frame, "", width, height,
            Well(width - 60, height - 90, Text(out var text, "", TextStyle.Body.Sized(size), width: width - 110, height: height - 120)).At(0, -12));
        var info = new ControlUIInfo { popupType = type, panel = frame.Closed(), txtLabel = frame.Title, txtDes = text };
        frame.Close.Clicked.Add(info.CloseWithButton);
        return window.With(info);
    }
}
