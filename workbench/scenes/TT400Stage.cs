/*
 * Opens the debug panel and lists the lectures found in this assembly; choosing one starts it by
 * its code.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT400Stage : ToolStage
{
    protected override Task Run()
    {
        Text = "F1 hides and shows the panel.";
        DebugManager.Instance.IsOpen = true;
        List(Lecture.In(GetType().Assembly).Select(static scene => ($"{scene.Code}  {scene.Title}", (Action)(() => AppStart.Open(scene.Code)))), isRight: true);
        return Task.CompletedTask;
    }
}
