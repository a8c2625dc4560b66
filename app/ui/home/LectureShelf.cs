using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Look;
using Tovana.Common.Script.Manager.Pages;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Home;

/// <summary>The place where lectures begin and end: a card for each one.</summary>
public sealed class LectureShelf : AbstractEntry
{
    public const string SceneName = "HomeMain";

    private const float Gap = 50, RowsTop = 110, SettingsSize = 110;
    private const int Columns = 4;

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
        for (var i = 0; i < lectures.Length; i++)
            Add(canvas, lectures[i], PlaceOf(i, lectures.Length));
        canvas.RoundButton(Icons.Settings, Palette.Violet, SettingsSize, OpenParents).Place(new(0, 1), new(SettingsSize, -SettingsSize), new(SettingsSize));
        SceneReadyComplete();
        AppSettingManager.Instance.LockCountCheck(ELockCountCheckType.ShowPopup);
    }

    protected override void ShowCloseButton() { }

    private void OpenParents() =>
        (Game.Services.Find<IFamily>() is { } family ? FamilyPages.OpenParents(family) : AppSettingManager.Instance.OpenSettings(isParentCheck: true)).Forget();

    private void Add(Canvas canvas, SceneDataInfo lecture, Vector2 place)
    {
        var card = canvas.Card(lecture, s_cardSize).Place(new(0.5f), place, s_cardSize);
        card.Button(() => NextScene(lecture));
        if (lecture.IsCompleted)
            card.Badge(Icons.Confirm, Palette.Green);
    }

    /// <summary>Rows of cards in the middle, the last one too.</summary>
    private static Vector2 PlaceOf(int index, int count)
    {
        var inRow = Math.Min(Columns, count - (index / Columns * Columns));
        return new(((index % Columns) - ((inRow - 1) / 2f)) * (s_cardSize.X + Gap), RowsTop - (index / Columns * (s_cardSize.Y + Gap)));
    }
}
