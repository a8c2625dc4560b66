using Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom.Stage;
using Tovana.Common.Script.BaseFramework.Video;
using Tovana.Common.Script.Manager.Home;

namespace Tovana.App.Tests.Framework;

/// <summary>Lectures that show videos of a second's length.</summary>
public sealed class VideoStageTests : RunningApp
{
    private const string Code = "MT102", Film = "film", Other = "other", Missing = "missing";

    private readonly List<Show> _shown = [];

    public VideoStageTests()
    {
        foreach (var name in new[] { Film, Other })
            Game.Assets.Add(name, () => new Film(name, 1, static () => new Node("camera").Add<Camera>()));
        GameDataManager.Instance.SetDummySceneResourceDataInfo(Json.Write(new[]
        {
            new SceneResourceDataInfo { resourceKey = Code, dataPathType = SceneResourceDataPathType.Local, videoNames = [Film, Other, Missing] },
        }));
    }

    private static CommonUIManager Buttons => CommonUIManager.Instance;

    private Show? Now => Game.Scenes.Find<Show>();

    [Fact]
    public void TheSameVideoTwiceInARowPlaysTwiceAndOneThatCannotPlayHoldsNobodyUp()
    {
        Open(Film, Film, Missing, "not even listed", Other);
        Until(() => PopupManager.Instance.Popup is NextSceneSelectionPopupOption);
        PopupManager.Instance.Popup!.confirmCallBack!(PopupClickButtonType.NextSceneSelection_Home);
        Until(() => Game.Scenes.Find<BareHome>() is not null);
        Assert.Equal([(Film, 1), (Film, 1), (Other, 1)], _shown.Where(static show => show.Started > 0).Select(static show => (show.videoInfo.fileName, show.Started)));
        Assert.All(_shown.Where(static show => show.Started > 0), static show => Assert.InRange(show.Seconds, 0.95, 1.1));
        Assert.Contains(Failures, static line => line.Contains("LoadFailed", StringComparison.Ordinal));
        Failures.Clear();
    }

    [Fact]
    public void AVideoStandsStillInAPauseAndGoesOnUnlessTheChildLeaves()
    {
        Open(Film, Other);
        Until(() => Now?.Started > 0);
        var player = Game.Scenes.Find<MediaPlayerController>()!.CurrentMediaPlayerData!.MediaPlayer;
        Step(0.3f);
        Buttons.Click(CommonUIButtonType.CloseButton);
        GameMainManager.Instance.Pause(true);
        var time = player.Time;
        Step(2);
        Assert.Equal((time, false), (player.Time, player.IsPlaying));

        GameMainManager.Instance.Pause(false);
        Step(0.2f);
        Assert.True(player.IsPlaying && player.Time > time);
        Assert.Equal(1, Now!.Started);

        GameMainManager.Instance.Pause(true);
        GameMainManager.Instance.SetIsCloseButtonClick();
        GameMainManager.Instance.Pause(false);
        Assert.False(player.IsPlaying);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void WhoeverHasFinishedTheLectureMaySkipItsVideos(bool isCompleted)
    {
        Open(isCompleted, Film, Other);
        Until(() => Now?.Started > 0);
        Step(0.2f);
        Assert.Equal(isCompleted, Buttons.ShownButtons.Contains(CommonUIButtonType.SkipButton));
        Buttons.Click(CommonUIButtonType.SkipButton);
        Step(0.2f);
        Assert.Equal(isCompleted ? Other : Film, Now!.videoInfo.fileName);
    }

    [Fact]
    public void ThePoolKeepsAPlayerForEachVideoAndUsesClosedOnesAgain()
    {
        var pool = VideoScreen.Add(new Node("entry"), Code).MediaPlayerPool;
        var film = pool.OpenMediaPlayer(Film);
        Assert.Same(film, pool.OpenMediaPlayer(Film));
        pool.CloseMediaPlayer(Film);
        Assert.True(pool.IsMediaPlayerOpened(Film));
        pool.CloseMediaPlayer(Film);
        Assert.False(pool.IsMediaPlayerOpened(Film) || film.IsMediaOpened);

        var refused = pool.OpenMediaPlayer("not listed");
        Assert.Equal((film, false), (refused, refused.IsMediaOpened));
        Assert.Single(Failures);
        Failures.Clear();
        Assert.Same(film, pool.OpenMediaPlayer(Other));
        Assert.NotSame(film, pool.OpenMediaPlayer(Film));
        pool.DeleteAllMediaPlayers();
        Step(0.1f);
        Assert.False(film.MediaPlayer.IsAlive || pool.IsMediaPlayerOpened(Other));
    }

    private void Open(params string[] videos) => Open(false, videos);

    private void Open(bool isCompleted, params string[] videos)
    {
        Game.AddLecture<BasicEntry, VideoShareData, StageBase>(Code, [], scene =>
        {
            foreach (var video in videos)
                scene.Stage<Show>(stage =>
                {
                    stage.videoInfo = new(video);
                    _shown.Add(stage);
                });
        });
        var lecture = new LectureDataInfo { courseCode = Code, resourceCode = Code };
        lecture.SetIsCompletedByClient(isCompleted);
        GameMainManager.Instance.NextScene(lecture);
    }

    private void Until(Func<bool> condition) => Assert.True(Game.StepUntil(condition), string.Join("\n", Failures));

    private sealed class Show : VideoStage
    {
        private double _start;

        public int Started { get; private set; }
        public double Seconds { get; private set; }

        protected override void OnVideoFirstStarted() => (Started, _start) = (Started + 1, Game.Clock.RealTime);

        protected override void OnVideoFinishedPlaying()
        {
            Seconds = Game.Clock.RealTime - _start;
            base.OnVideoFinishedPlaying();
        }
    }
}
