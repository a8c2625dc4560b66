using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Robot;

/// <summary>One lecture played in the whole app by the robot, from its loading to its record.</summary>
public sealed class LectureRun : IDisposable
{
    private const float LongestLoad = 30;

    private readonly Game.Scope _here;
    private readonly LectureDataInfo _record;

    public LectureRun(Lecture lecture, GameOptions? options = null)
    {
        Game = new Game(options);
        _here = Game.Enter();
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add($"{line.Text}\n{line.Trace}");
            else if (line.Kind == LogKind.Warning)
                Warnings.Add(line.Text);
        };
        Fonts.AddTo(Game);
        CommonSounds.AddTo(Game);
        lecture.AddTo(Game);
        Game.Assets.Add("HomeMain", static () => new SceneSource("HomeMain", static _ => new Node("Home").Add<EmptyHome>()), "HomeMain");
        _record = new LectureDataInfo { courseCode = lecture.Code, resourceCode = lecture.Code, title = lecture.Title };
    }

    public Game Game { get; }

    /// <summary>What the server was told.</summary>
    public LocalHost Host { get; } = new();

    public List<string> Failures { get; } = [];
    public List<string> Warnings { get; } = [];

    /// <summary>Told before each move of the robot, with the stage that is open.</summary>
    public event Action<ISharedStageData>? Watched;

    /// <summary>Opens the lecture and plays it to its end; gives the record that was sent.</summary>
    public ContentProgress Play(PlayStyle style = PlayStyle.Right)
    {
        Open();
        new Robot(Game, style).PlayUntil(() =>
        {
            Follow();
            return Host.Requests.Count > 0;
        });
        return Json.Read<ContentProgress>(Host.Requests[0].Body)!;
    }

    /// <summary>Opens the lecture until the child sees it.</summary>
    public void Open()
    {
        Game.Services.Set<IHost>(Host);
        GameMainManager.InitializeAndDefaultSetting().Forget();
        Until(static () => SoundManager.Current is not null);
        GameDataManager.Instance.Lectures.Add(_record);
        GameMainManager.Instance.NextScene(_record);
        Until(() => Game.Scenes.Find<ShareData>()?.currentStageData is not null);
    }

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
    }

    private void Follow()
    {
        if (Game.Scenes.Find<ShareData>()?.currentStageData is { } stage)
            Watched?.Invoke(stage);
    }

    private void Until(Func<bool> condition)
    {
        if (!Game.StepUntil(condition, LongestLoad))
            throw new StuckException($"The lecture does not open. {string.Join("\n", Failures)}");
    }

    private sealed class EmptyHome : AbstractEntry
    {
        protected override void OnCreate() => Start().Forget();

        private async Task Start()
        {
            await InitializeEntry("HomeMain");
            SceneReadyComplete();
        }
    }
}
