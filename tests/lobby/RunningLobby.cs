using Tovana.App.Tests;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Look;
using Tovana.Desktop.Host;
using Tovana.Lobby.Entry.Script;

namespace Tovana.Lobby.Tests;

/// <summary>The whole app on this computer, touched as a child touches it; it can be closed and started again. Any failure in its log fails the test.</summary>
public abstract class RunningLobby : IDisposable
{
    private readonly GameOptions _options = new() { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) };
    private Game.Scope _here;

    protected RunningLobby() => Start(seed: 1);

    protected Game Game { get; private set; } = null!;
    protected List<string> Failures { get; } = [];

    /// <summary>Whether it starts with its first scene, as a child starts it.</summary>
    protected virtual bool BeginsByItself => false;

    /// <summary>Who answers for this computer; null is the host's double, which also plays a server.</summary>
    protected virtual Func<Node, AbstractNativeAPI>? Host => static node => node.Add<DesktopHost>();

    protected static GameDataManager Data => GameDataManager.Instance;

    protected HomeMainEntry? Home => Game.Scenes.Find<HomeMainEntry>();

    protected HomeMainView Page => Home!.ViewManager.View<HomeMainView>();

    public void Dispose()
    {
        Close();
        Directory.Delete(_options.DataFolder, recursive: true);
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
        GC.SuppressFinalize(this);
    }

    protected void Restart(int seed = 1)
    {
        Close();
        Start(seed);
    }

    protected Family Family => (Family)Game.Services.Find<IFamily>()!;

    /// <summary>Opens the home screen for a child who knows it.</summary>
    protected void OpenHome(HomeViewType view = HomeViewType.HomeMain, bool knowsHome = true)
    {
        (Game.Services.Find<IFamily>() as Family)?.HasSeenIntro(1);
        Data.UserInfo.isPlayedIntro = true;
        if (knowsHome)
            Data.UpdateCoachMarkSkipUser();
        Data.homeDataInfo.SetHomeViewType(view);
        GameMainManager.Instance.NextScene(Data.homeDataInfo);
        Until(() => Home is not null && !SceneTransitionManager.Instance.IsCovered);
    }

    /// <summary>The cards of the day on the first page.</summary>
    protected HomeMain_LectureCard[] Today() => [.. Page.Node.Find<MiniCurriculumPanel>()!.Node.FindAll<HomeMain_LectureCard>(Among.Active)];

    /// <summary>The child has played this lecture to its end.</summary>
    protected void Finish(SceneDataInfo lecture) =>
        Assert.True(Family.PlaysOf(1).Add("curriculum", lecture.id, $$"""{"isCompleted":true,"end":"{{Game.Clock.Now:yyyy-MM-dd'T'HH:mm:ss}}"}"""));

    /// <summary>Every lecture of the catalogue counts as built.</summary>
    protected static void EverythingIsBuilt() =>
        Data.SetDummySceneResourceDataInfo(Json.Write(LectureCatalogue.Lectures.Select(static lecture => new SceneResourceDataInfo { resourceKey = lecture.Code })));

    protected void Until(Func<bool> condition, float seconds = 60) => Assert.True(Game.StepUntil(condition, seconds), string.Join("\n", Failures));

    protected void Step(float seconds)
    {
        for (var time = 0f; time < seconds; time += 1 / 60f)
            Game.Step();
    }

    /// <summary>Waits until something of this name can be touched, and touches it where it is seen.</summary>
    protected void Tap(string name)
    {
        Until(() => Find(name) is not null, 20);
        Game.Input.Tap(Find(name)!.Value).Forget();
        Step(0.5f);
    }

    /// <summary>Answers the question for grown-ups, which is asked twice.</summary>
    protected void AnswerAsAGrownUp()
    {
        for (var i = 0; i < 2; i++)
            foreach (var key in GrownUp.Answer(Game))
                Tap(key);
    }

    protected void UntilSaid(string text) => Until(() => SoundManager.Instance is { IsPlayingNar: true, Line: { } line } && SpokenTexts.WordsOf(Game, text).Contains(line.Name), 15);

    /// <summary>Where something of this name can be touched now, or null.</summary>
    protected Vector2? Find(string name) => Game.Input.FindTargets().Where(target => target.IsReachable && target.Node.Name == name).Select(static target => (Vector2?)target.Point).FirstOrDefault();

    private void Start(int seed)
    {
        Game = new Game(_options with { Seed = seed });
        _here = Game.Enter();
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add($"{line.Text}\n{line.Trace}");
        };
        LobbyScenes.AddTo(Game);
        if (BeginsByItself)
        {
            AppStart.Register(Game, Host, Lectures.All);
            EntryScene.Open(Game).Forget();
            return;
        }
        var begun = AppStart.Begin(Game, Host, Lectures.All);
        Until(() => begun.IsCompleted);
        begun.GetAwaiter().GetResult();
    }

    private void Close()
    {
        _here.Dispose();
        Game.Dispose();
    }
}
