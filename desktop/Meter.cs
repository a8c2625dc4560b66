using System.Diagnostics;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.SceneTransition;

namespace Tovana.Desktop;

/// <summary>Uses the running app as a child does, and prints how light it is on the computer.</summary>
/// <param name="openings">So many lectures are opened, one after the other.</param>
/// <param name="settling">So many seconds the app may rest before it is looked at.</param>
internal sealed class Meter(Game game, int openings, float settling)
{
    /// <summary>From one lecture to the next it skips some, so that all subjects have their turn.</summary>
    private const int Stride = 11;

    /// <summary>What a waiting app may take of a core without a graphics card: then neither battery nor fan notices.</summary>
    private const double MostAtHome = 2, MostInLecture = 4;

    /// <summary>Some lectures begin with a game, not with a word.</summary>
    private const float LongestSilence = 12;

    private readonly List<double> _silences = [];

    private readonly Process _process = Process.GetCurrentProcess();

    public async Task Run()
    {
        if (await IsFirstStart())
        {
            game.Quit();
            return;
        }
        await Wait.Until(IsHomeOpen);
        Print("seconds to a home that takes a tap", (TimeProvider.System.GetLocalNow() - _process.StartTime).TotalSeconds, "0.00");
        await Watch("home", MostAtHome);
        await Open(0);
        await Wait.Until(() => game.Scenes.Find<IShowsStage>() is { IsOpen: true });
        await Watch("a lecture", MostInLecture);
        for (var i = 1; i <= openings; i++)
        {
            await Open(i);
            GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
            await Wait.Until(IsHomeOpen);
        }
        Print($"seconds to a lecture's first words, median of {_silences.Count}", _silences.Order().ElementAtOrDefault(_silences.Count / 2), "0.00");
        await Wait.RealSeconds(settling);
        PrintMemory($"home after {openings} lectures");
        game.Quit();
    }

    /// <summary>The first start greets a new child. Who measures makes the family known, and starts the program once more.</summary>
    private static async Task<bool> IsFirstStart()
    {
        await Wait.Until(static () => GameDataManager.Current?.IsNotLoginUser() == false);
        var data = GameDataManager.Instance;
        if (data.CanSkipIntro())
            return false;
        data.UpdateIntroSkipUser(data.GetKidId);
        data.UpdateCoachMarkSkipUser();
        await APIManager.Instance.RequestGlobalUserAgreement(EGlobalUserAgreementMethod.Agree);
        return true;
    }

    private async Task Open(int number)
    {
        var before = game.Scenes.Find<IShowsStage>();
        var watch = Stopwatch.StartNew();
        double? words = null;
        game.Sound.Started += Hear;
        AppStart.Open(Lectures.All[number * Stride % Lectures.All.Count].Code);
        await Wait.Until(() => words is not null || watch.Elapsed.TotalSeconds > LongestSilence);
        game.Sound.Started -= Hear;
        if (words is { } silence)
            _silences.Add(silence);
        await Wait.Until(static () => !SceneTransitionManager.Instance.IsCovered);
        await Wait.RealSeconds(1);

        void Hear(Playback sound)
        {
            if (game.Scenes.Find<IShowsStage>() is { StageNow: >= 0 } shown && shown != before)
                words ??= watch.Elapsed.TotalSeconds + SpeechIn(sound.Clip);
        }
    }

    /// <summary>After how many seconds somebody speaks in it, if anybody does: the sound of a film is one piece.</summary>
    private static float? SpeechIn(SoundClip clip) => clip.IsSpeech ? 0 : clip.Parts.Where(static part => part.Clip.IsSpeech).Min(static part => (float?)part.Time);

    private bool IsHomeOpen() => GameDataManager.Instance.CurrentSceneDataInfo == GameDataManager.Instance.homeDataInfo
        && !SceneTransitionManager.Instance.IsCovered
        && game.Input.FindTargets().Any(static target => target.IsReachable);

    /// <summary>What it costs while nobody touches it.</summary>
    private async Task Watch(string what, double most)
    {
        await Wait.RealSeconds(settling);
        var (used, watch) = (Used(), Stopwatch.StartNew());
        await Wait.RealSeconds(settling / 2);
        Print($"% of a core while {what} waits (at most {most})", (Used() - used) / watch.Elapsed * 100, "0.0");
        PrintMemory(what);
    }

    private TimeSpan Used()
    {
        _process.Refresh();
        return _process.TotalProcessorTime;
    }

    private void PrintMemory(string where)
    {
        _process.Refresh();
        Print($"MB resident at {where}", _process.WorkingSet64 / 1e6, "0");
    }

    private static void Print(string what, double figure, string format) => Console.WriteLine($"{what,-46}{figure.ToString(format),10}");
}
