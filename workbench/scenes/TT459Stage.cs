/*
 * Run registers the stage as the IWebPage service, then offers a field and a button that starts
 * the named lecture through a WebGLEntryMain. Notices that reach Tell replace the stage's text,
 * and OnDestroy takes the registration back.
 */
using Tovana.Lobby.WebGLEntry.Scripts;

namespace Tovana.SchoolDebug.Scenes;

/// <summary>Plays the page around a browser build: it names a lecture, and hears when that can't be played.</summary>
public sealed class TT459Stage : ToolStage, IWebPage
{
    private const string First = "MN401";

    private WebGLEntryMain? _entry;

    void IWebPage.Tell(string notice, params IReadOnlyList<string> details) => Text = $"The page is told: {notice} {string.Join(", ", details)}";

    protected override Task Run()
    {
        Text = "Which lecture does the page ask for?";
        Game.Services.Set<IWebPage>(this);
        var wanted = Canvas.TextField(Palette.Violet, First).Place(Corner.Middle);
        Button("open", () =>
        {
            // The first press adds the entry and hands it the curriculum; later presses reuse it,
            // so the curriculum isn't written again.
            _entry ??= Node.Add<WebGLEntryMain>(static entry => entry.curriculumJson = Json.Write(GameDataManager.Instance.CurriculumListDataInfo?.curriculum));
            _entry.StartLecture(wanted.Text);
        });
        return Task.CompletedTask;
    }

    protected override void OnDestroy()
    {
        Game.Services.Remove<IWebPage>();
        base.OnDestroy();
    }
}
