using Tovana.Contents.Common.Video;
using Tovana.Modules.Common.BrovanBase;

namespace Tovana.Kits.Tests;

/// <summary>The screen of lab lectures, with films of two seconds.</summary>
public sealed class FilmTests : RunningApp
{
    private const string Code = "ET101", First = "first", Second = "second", Broken = "broken", Missing = "missing";

    private readonly ExpVideoPlayer _screen;
    private readonly List<string> _told = [];
    private string _made = "nothing";

    public FilmTests()
    {
        foreach (var name in new[] { First, Second })
            Game.Assets.Add(name, () => new Film(name, 2, () => new Node(_made).Add<Camera>()) { Cues = new Dictionary<string, double> { ["half"] = 0.5, ["one"] = 1, ["late"] = 1.5 } });
        Game.Assets.Add(Broken, static () => new Film(Broken, 2, static () => throw new InvalidOperationException("no scenery")));
        GameDataManager.Instance.SetDummySceneResourceDataInfo(Json.Write(new[]
        {
            new SceneResourceDataInfo { resourceKey = Code, dataPathType = SceneResourceDataPathType.Local, videoNames = [First, Second, Broken, Missing] },
        }));
        new Node("camera") { Tag = Camera.MainTag }.Add<Camera>();
        _screen = ExpVideoPlayer.Add(VideoScreen.AddPool<ExpVideoPool>(Code));
    }

    [Fact]
    public void AFilmTellsItsMomentsAndItsEndOnce()
    {
        Show(First, false, new("one", () => _told.Add($"{_screen.GetPlayTimeSec:0}")), new("half", () => _told.Add("half")));
        Step(1.5f);
        Assert.Equal(["half", "1"], _told);
        Step(2);
        Assert.Equal(["half", "1", First], _told);
        // The last picture stays until somebody hides the screen.
        Assert.True(_screen.UGUIPlayer.Canvas!.Node.IsActive);
    }

    [Fact]
    public void WhoeverSkipsAFilmGoesOnAtOnceAndMissesItsMoments()
    {
        Show(First, false, new VideoPlayingEventGrop("late", () => _told.Add("late")));
        Step(0.5f);
        _screen.VideoFinishEvent();
        Step(0.2f);
        Assert.Equal([First], _told);
    }

    [Fact]
    public void OnlyTheFilmThatHasTheScreenGoesOnToWhatFollows()
    {
        Show(First, false);
        Step(0.5f);
        Show(Second, false);
        Step(3);
        Assert.Equal([Second], _told);
        Show(First, true);
        Step(5);
        Assert.Equal([Second, First], _told);
        Assert.True(_screen.IsPlaying);
        _screen.VideoPlayerActive(false);
        Step(0.1f);
        Assert.False(_screen.IsPlaying);
    }

    [Fact]
    public void AFilmShowsWhatTheChildHasMadeSinceItWasMadeReady()
    {
        _screen.VideoPool.LoadPoolVideoFile(First);
        Step(0.5f);
        _made = "a home for the fish";
        Show(First, false);
        Step(0.1f);
        Assert.Equal(_made, _screen.UGUIPlayer.Player!.World!.Scenes.Find<Camera>()!.Node.Name);
    }

    [Theory, InlineData(Broken), InlineData(Missing)]
    public void AFilmThatCannotBeShownHoldsNobodyUp(string film)
    {
        Show(film, false);
        Step(0.5f);
        Assert.Equal([film], _told);
        Assert.NotEmpty(Failures);
        Failures.Clear();
    }

    [Fact]
    public void AFilmStandsStillWhileTheLectureIsPaused()
    {
        Show(First, false);
        Step(0.5f);
        GameMainManager.Instance.Pause(true);
        var time = _screen.GetPlayTimeSec;
        Step(3);
        Assert.Equal(time, _screen.GetPlayTimeSec);
        GameMainManager.Instance.Pause(false);
        Step(2);
        Assert.Equal([First], _told);
    }

    /// <summary>Somebody asks to stop in the very moment in which it was about to begin.</summary>
    [Fact]
    public void AFilmThatBeginsInAPauseWaitsForItsEnd()
    {
        GameMainManager.Instance.Pause(true);
        Show(First, false);
        Step(3);
        Assert.Equal(0, _screen.GetPlayTimeSec, 0.1);
        GameMainManager.Instance.Pause(false);
        Step(2);
        Assert.Equal([First], _told);
    }

    [Fact]
    public void TheChildSlowsAFilmDownAndLooksAtAPartOfItAgain()
    {
        Show(First, false);
        Step(0.1f);
        var film = _screen.UGUIPlayer.Player!;
        CommonMediaPlayerUI.Add().SetUp(film);
        Step(0.1f);
        Tap(new Vector2(420, 90));
        Assert.Equal(0.7f, film.Rate);

        Game.Input.Drag(new Vector2(1400, 90), new Vector2(1030, 90)).Forget();
        Step(0.06f);
        Assert.False(film.IsPlaying);
        Step(0.4f);
        Assert.True(film.IsPlaying);
        Assert.InRange(film.Time, 0.9, 1.5);

        // A tap beside the controls puts them away, and the next one brings them back.
        var controls = Game.Current.Scenes.Find<CommonMediaPlayerUI>()!.Node.Find<CanvasGroup>()!;
        Assert.Equal(1, controls.Alpha);
        foreach (var alpha in new[] { 0, 1 })
        {
            Tap(new Vector2(960, 700));
            Step(0.5f);
            Assert.Equal(alpha, controls.Alpha);
        }
        // Over the time bar the pointer tells a time, too.
        foreach (var (x, texts) in new[] { (1030, 3), (420, 2) })
        {
            Game.Input.Move(Input.Mouse, new(x, 90));
            Step(0.1f);
            Assert.Equal(texts, controls.Node.FindAll<TextGraphic>(Among.Active).Count());
        }

        // At its very end it is over, and doesn't begin anew.
        Game.Input.Drag(new Vector2(1000, 90), new Vector2(1900, 90)).Forget();
        Step(0.8f);
        Assert.Equal([First], _told);
    }

    private void Show(string film, bool isLoop, params VideoPlayingEventGrop[] events)
    {
        Play().Forget();

        async Task Play()
        {
            await _screen.Show(film, isLoop, default, events);
            _told.Add(film);
        }
    }
}
