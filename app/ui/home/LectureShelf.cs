using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Home;

/// <summary>The place where lectures begin and end: a card for each one.</summary>
public sealed class LectureShelf : AbstractEntry
{
    public const string SceneName = "HomeMain";

    private const float Gap = 40, Margin = 140;
    private const int Columns = 4;

    private static readonly Vector2 s_cardSize = new(380, 420);

    public static void AddTo(Game game) => game.Assets.Add(SceneName, static () => new SceneSource(SceneName, static _ => Build()), SceneName);

    protected override void OnCreate() => Open().Forget();

    private static void Build()
    {
        BaseFramework.Lecture.Scenes.SceneBasics.Add();
        new Node("Shelf").Add<LectureShelf>();
    }

    private async Task Open()
    {
        await InitializeEntry(SceneName);
        var canvas = UiNodes.Canvas("Shelf", parent: Node);
        canvas.Panel(Color.Rgb(0xFFF1DA)).Fill();
        var lectures = Data.Lectures;
        for (var i = 0; i < lectures.Count; i++)
        {
            var lecture = lectures[i];
            var place = new Vector2(Margin + (i % Columns * (s_cardSize.X + Gap)), -Margin - (i / Columns * (s_cardSize.Y + Gap)));
            canvas.Card(lecture, s_cardSize).Place(new(0, 1), place + new Vector2(s_cardSize.X / 2, -s_cardSize.Y / 2), s_cardSize).Button(() => NextScene(lecture));
        }
        SceneReadyComplete();
    }

    protected override void ShowCloseButton() { }
}
