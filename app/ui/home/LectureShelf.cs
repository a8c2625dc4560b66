using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Home;

/// <summary>The place where lectures begin and end: a card for each one.</summary>
public sealed class LectureShelf : AbstractEntry
{
    public const string SceneName = "HomeMain";

    private const float Gap = 50, Edge = 60, RowY = 110, FriendX = 560, SettingsSize = 110, ShakeDegrees = 4, Rim = 8, NameSize = 46, LongestName = 320;

    private static readonly Vector2 s_cardSize = new(400, 440);

    private ShelfVoice? _voice;
    private bool _isPageOpen;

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
        Node.Figure(Cast.Bimo, new(-FriendX, -480), 0.8f).State.Add(0, "greeting", loop: true);
        Node.Figure(Cast.Vezez, new(FriendX, -480), 0.8f).State.Add(0, "greeting", loop: true, delay: 0.7f);
        var canvas = UiNodes.Canvas("Shelf", parent: Node);
        canvas.SortingLayer = SortingLayers.Foreground;
        canvas.Node.Add<CanvasResolution>();
        var lectures = Data.CurriculumListDataInfo?.GetLectures().ToArray() ?? [];
        var row = RowOf(canvas, lectures.Length);
        foreach (var lecture in lectures)
            Add(row, lecture);
        canvas.RoundButton(Icons.Settings, Palette.Violet, SettingsSize, () => Open(static () => APIManager.Instance.OpenParentMainPage(Data.UserInfo)).Forget()).Place(new(0, 1), new(SettingsSize, -SettingsSize), new(SettingsSize));
        AddChild(canvas);
        SceneReadyComplete();
        AppSettingManager.Instance.LockCountCheck(ELockCountCheckType.ShowPopup);
    }

    protected override void SceneTransitionFadeInStart()
    {
        base.SceneTransitionFadeInStart();
        _voice = Node.Add<ShelfVoice>(voice => voice.IsBusy = () => _isPageOpen);
    }

    protected override void ShowCloseButton() { }

    /// <summary>The child who plays, with its face and its name. Touching it lets another one play.</summary>
    private void AddChild(Canvas canvas)
    {
        var pill = canvas.Panel(Color.White, SettingsSize / 2, "Child");
        pill.HasShadow = true;
        pill.Portrait(Data.UserInfo.profile, SettingsSize - (2 * Rim)).Place(Corner.Left, new(SettingsSize / 2, 0), new(SettingsSize - (2 * Rim))).IsTarget = false;
        var name = pill.Text(Data.UserInfo.nickname ?? "", NameSize, name: "Name");
        name.Style = name.Style with { Font = Fonts.Bold, Wraps = false };
        var width = MathF.Min(name.PreferredSize.X, LongestName);
        name.Fill(SettingsSize + Rim, 0, SettingsSize / 2, 0);
        var size = new Vector2(SettingsSize * 1.5f + Rim + width, SettingsSize);
        pill.Place(Corner.TopRight, new((-size.X / 2) - (SettingsSize / 2), -SettingsSize), size);
        pill.TouchButton(() => Open(APIManager.Instance.OpenLoginPage).Forget());
    }

    /// <summary>Opens a page of the host. Afterwards another child may play, or in another language: then the shelf is filled anew.</summary>
    private async Task Open(Func<Observable<UserDataInfo>> page)
    {
        // One page at a time, however often it is asked for.
        if (_isPageOpen)
            return;
        _isPageOpen = true;
        var language = Game.Locales.Selected.Value;
        UserDataInfo user;
        try
        {
            user = await page().FirstAsync();
        }
        finally
        {
            _isPageOpen = false;
        }
        if (Data.EqualUserInfo(user) && language == Game.Locales.Selected.Value)
            return;
        Data.SetUserInfo(user);
        await AppStart.LoadLists();
        NextScene(GameMainManager.Instance.CheckFirstIntro() ? Data.introDataInfo : Data.homeDataInfo);
    }

    /// <summary>A row of cards in the middle; one that is longer than the screen can be pushed aside.</summary>
    private static LineLayout RowOf(Canvas canvas, int count)
    {
        var length = (2 * Edge) + (count * (s_cardSize.X + Gap)) - Gap;
        var half = new Vector2(0, (s_cardSize.Y / 2) + Gap);
        var window = canvas.Scroll(isHorizontal: true);
        if (length < canvas.Rect.Size.X)
            window.Place(Corner.Middle, new(0, RowY), new(length, 2 * half.Y));
        else
            window.Rect.Span(Corner.Left, Corner.Right, new Vector2(0, RowY) - half, new Vector2(0, RowY) + half);
        var row = window.Content.Node.Add<LineLayout>();
        (row.Spacing, row.Padding, row.FitsWidth) = (Gap, new(Edge, 0, Edge, 0), true);
        return row;
    }

    private void Add(LineLayout row, SceneDataInfo lecture)
    {
        var card = row.Card(lecture, s_cardSize);
        var isBuilt = Data.IsLocalScene(lecture);
        card.TouchButton(() =>
        {
            if (isBuilt)
                NextScene(lecture);
            else
                Refuse(card);
        });
        if (!isBuilt)
            card.ComingSoon();
        else if (lecture.IsCompleted)
            card.Badge(Icons.Confirm, Palette.Green);
    }

    private void Refuse(Image card)
    {
        card.Node.ShakeTurn(ShakeDegrees);
        _voice?.Say("ShelfNotYet").Forget();
    }
}
