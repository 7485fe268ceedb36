/*
 * Builds a bare Quest object that carries a new TabQuestEvent.
 */
namespace Content;

static class LongNightQuests
{
    [Template("UI/EventNoel/Quest")]
    static SceneObject Build() => new SceneObject("Quest").With(new TabQuestEvent());
}
