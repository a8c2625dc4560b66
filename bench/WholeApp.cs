/*
 * Measures the whole app: its start, its list of lectures, the robot's speed and the growth of
 * memory. Home, Catalogue and Memory get a started app from Begin and must enter the game
 * themselves, because Begin leaves it again before it returns. They then ask for a scene and let
 * Until step the game to it. Haste needs no app and makes a LectureRun for each lecture. Each of
 * these methods returns one line of the table.
 */
using System.Diagnostics;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Desktop.Host;
using Tovana.Lobby;
using Tovana.Lobby.HomeMain.Script;
using Tovana.Lobby.HomeMain.Views;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Bench;

/// <summary>The app with its lectures, without a window.</summary>
internal static class WholeApp
{
    private const int ScrollFrames = 300;

    /// <summary>The milliseconds from nothing to the first picture of the home screen.</summary>
    public static string Home()
    {
        // Starts before Begin, so that starting the app is part of the time.
        var watch = Stopwatch.GetTimestamp();
        using var game = Begin();
        using var here = game.Enter();
        GameMainManager.Instance.NextScene(GameDataManager.Instance.homeDataInfo);
        // The scene can be found while the transition still covers it, so both are waited for.
        Until(game, () => game.Scenes.Find<HomeMainEntry>() is not null && !SceneTransitionManager.Instance.IsCovered);
        using var picture = game.Screen.TakePicture();
        return $"{"home screen",-34}{Stopwatch.GetElapsedTime(watch).TotalMilliseconds,12:0}";
    }

    /// <summary>A frame of the list of all lectures while it is scrolled through.</summary>
    public static string Catalogue()
    {
        using var game = Begin(static node => node.Add<DesktopHost>());
        using var here = game.Enter();
        var data = GameDataManager.Instance;
        // The list gets an entry for each lecture of the catalogue, and has to have them before
        // the home scene is opened.
        data.SetDummySceneResourceDataInfo(Json.Write(LectureCatalogue.Lectures.Select(static lecture => new SceneResourceDataInfo { resourceKey = lecture.Code })));
        data.homeDataInfo.SetHomeViewType(HomeViewType.HomeAllView);
        GameMainManager.Instance.NextScene(data.homeDataInfo);
        Until(game, () => game.Scenes.Find<HomeMainEntry>() is not null && !SceneTransitionManager.Instance.IsCovered);
        var list = game.Scenes.Find<HomeMain_OverAllView>()!.Node.Find<ScrollView>()!;
        var frame = 0;
        // Goes from 1 down to 0 in 300 frames and back up in 300 more: frame 150 gives 0.5, frame
        // 450 again 0.5. The cast keeps the division from being one of whole numbers. Of the 400
        // frames at full length, the 200 measured ones turn round at 0.
        var line = Measure.Frames("the catalogue, scrolling", game, () => list.Position = new(0, MathF.Abs(1 - (frame++ % (2 * ScrollFrames) / (float)ScrollFrames))));
        Directory.Delete(game.Files.DataFolder, recursive: true);
        return line;
    }

    /// <summary>How many times faster than life the robot plays all lectures.</summary>
    public static string Haste()
    {
        var (real, played) = (0.0, 0.0);
        foreach (var lecture in Lectures.All.Take(Effort.Times(int.MaxValue)))
        {
            using var run = new LectureRun(lecture);
            using var here = run.Game.Enter();
            run.Open();
            // Taken after Open, so that opening the lecture counts on neither side.
            var (watch, start) = (Stopwatch.GetTimestamp(), run.Game.Clock.RealTime);
            new Robot(run.Game, PlayStyle.Right).PlayUntil(() => run.Host.Requests.Count > 0);
            real += Stopwatch.GetElapsedTime(watch).TotalSeconds;
            played += run.Game.Clock.RealTime - start;
        }
        // The sums are divided, so long lectures weigh more: 60 seconds played in 1 and 60 in 3
        // give 30, not the mean of 60 and 20.
        return $"{"a lecture, times faster than life",-34}{"",12}{played / real,10:0}";
    }

    /// <summary>How much more memory the process has after many lectures than after the first ones.</summary>
    public static string Memory()
    {
        using var game = Begin();
        using var here = game.Enter();
        using var surface = new BitmapSurface(1920, 1080);
        // When brief, both are 1, and the line compares the memory after one lecture with itself.
        var (openings, warm, before) = (Effort.Times(100), Effort.Times(20), 0L);
        IShowsStage? last = null;
        for (var i = 1; i <= openings; i++)
        {
            AppStart.Open(Lectures.All[i % Lectures.All.Count].Code);
            // The scene of the lecture before may still be found for a while; comparing with the
            // last one keeps it from passing for the new one.
            Until(game, () => game.Scenes.Find<IShowsStage>() is { StageNow: >= 0 } shown && shown != last && !SceneTransitionManager.Instance.IsCovered);
            last = game.Scenes.Find<IShowsStage>();
            // The surface is there for one frame only, so each lecture is drawn once and the
            // waiting is not drawn on it.
            game.Screen.Surface = surface;
            game.Step();
            game.Screen.Surface = null;
            if (i == warm)
                before = Used();
        }
        return $"{$"MB more after {openings - warm} lectures",-34}{"",12}{(Used() - before) / 1e6,10:0.0}";
    }

    /// <summary>
    /// Starts the app and steps the game until that is done. The caller owns the game and disposes
    /// it.
    /// </summary>
    private static Game Begin(Func<Node, AbstractNativeAPI>? host = null)
    {
        var game = new Game();
        using var here = game.Enter();
        LobbyScenes.AddTo(game);
        var begun = AppStart.Begin(game, host, Lectures.All);
        Until(game, () => begun.IsCompleted);
        return game;
    }

    /// <summary>
    /// Stops the bench with an exception rather than let it measure an app that got stuck.
    /// </summary>
    private static void Until(Game game, Func<bool> condition)
    {
        if (!game.StepUntil(condition))
            throw new TimeoutException("The app does not go on.");
    }

    /// <summary>
    /// The second collection frees what the finalizers have let go. The figure is that of the whole
    /// process, not just of managed objects.
    /// </summary>
    private static long Used()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return Environment.WorkingSet;
    }
}
