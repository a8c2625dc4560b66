using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Look;
using Tovana.Common.Script.Manager.Pages;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Home;

/// <summary>The place where lectures begin and end: a card for each one.</summary>
public sealed class LectureShelf : AbstractEntry
{
    public const string SceneName = "HomeMain";

    private const float Gap = 50, Edge = 90, RowY = 110, SettingsSize = 110, ShakeDegrees = 4;

    private static readonly Vector2 s_cardSize = new(400, 440);

    public static void AddTo(Game game) => game.Assets.Add(SceneName, static () => new SceneSource(SceneName, static _ => Build()), SceneName);

    protected override void OnCreate() => Open().Forget();

    private static void Build()
    {
        SceneBasics.Add();
        new Node("Shelf").Add<LectureShelf>();
    }

    private async Task Open()
    {
        await InitializeEntry(SceneName);
        Backdrops.Garden.AddTo(Node);
        Node.Figure(Cast.Bimo, new(-760, -450), 0.9f).State.Add(0, "greeting", loop: true);
        Node.Figure(Cast.Vezez, new(760, -450), 0.9f).State.Add(0, "greeting", loop: true, delay: 0.7f);
        var canvas = UiNodes.Canvas("Shelf", parent: Node);
        canvas.SortingLayer = SortingLayers.Foreground;
        var lectures = Data.CurriculumListDataInfo?.GetLectures().ToArray() ?? [];
        var row = RowOf(canvas, lectures.Length);
        foreach (var lecture in lectures)
            Add(row, lecture);
        canvas.RoundButton(Icons.Settings, Palette.Violet, SettingsSize, OpenParents).Place(new(0, 1), new(SettingsSize, -SettingsSize), new(SettingsSize));
        SceneReadyComplete();
        AppSettingManager.Instance.LockCountCheck(ELockCountCheckType.ShowPopup);
    }

    protected override void ShowCloseButton() { }

    private void OpenParents() =>
        (Game.Services.Find<IFamily>() is { } family ? FamilyPages.OpenParents(family) : AppSettingManager.Instance.OpenSettings(isParentCheck: true)).Forget();

    /// <summary>A row of cards in the middle; one that is longer than the screen can be pushed aside.</summary>
    private static LineLayout RowOf(Canvas canvas, int count)
    {
        var length = (2 * Edge) + (count * (s_cardSize.X + Gap)) - Gap;
        var window = canvas.Scroll(isHorizontal: true)
            .Place(Corner.Middle, new(0, RowY), new(MathF.Min(length, canvas.Game.Screen.Width), s_cardSize.Y + (2 * Gap)));
        var row = window.Content.Node.Add<LineLayout>();
        (row.Spacing, row.Padding, row.FitsWidth) = (Gap, new(Edge, 0, Edge, 0), true);
        return row;
    }

    private void Add(LineLayout row, SceneDataInfo lecture)
    {
        var card = row.Card(lecture, s_cardSize);
        var isBuilt = Data.IsLocalScene(lecture);
        card.Button(() =>
        {
            if (isBuilt)
                NextScene(lecture);
            else
                card.Node.ShakeTurn(ShakeDegrees);
        });
        if (!isBuilt)
            card.ComingSoon();
        else if (lecture.IsCompleted)
            card.Badge(Icons.Confirm, Palette.Green);
    }
}
