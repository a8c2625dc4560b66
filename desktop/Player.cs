using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using R3;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Desktop.Host;
using Tovana.Lobby;
using Tovana.Lobby.Entry.Script;
using Tovana.SchoolDebug.Playground;

namespace Tovana.Desktop;

/// <summary>Plays the app in its window until it is closed.</summary>
internal static class Player
{
    private const float SecondsBetweenPictures = 5;

    /// <summary>No frame takes so many seconds: the computer has slept. On Windows the watch goes on meanwhile, but no film does.</summary>
    private const float Sleep = 5;

    /// <summary>Opens one lecture, or the app from its start. On a machine without a screen it also writes pictures of the window.</summary>
    /// <param name="codes">The lecture; "double" behind a scene of the workbench puts the host's double in the place of the host.</param>
    /// <param name="pictureFile">Where the pictures go.</param>
    /// <param name="measure">Uses the app from its start instead of a child.</param>
    /// <param name="isPrompted">Whether it takes commands from the terminal.</param>
    public static int Run(string[] codes, string? pictureFile = null, Func<Game, Task>? measure = null, bool isPrompted = false)
    {
        NativeHeap.Share();
        Complaints.Silence();
        var lecture = codes.FirstOrDefault();
        var isTried = lecture is not null && Workbench.Has(lecture);
        var data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), isTried ? "tovana-workbench" : "tovana");
        if (!SecondStart.IsFirst(data, out var taken))
            return 0;
        using var end = taken;
        // Whoever clicks again while this one is still starting is heard, too.
        Window? front = null;
        using var others = new SecondStart(data, token =>
        {
            if (front is null)
                return;
            front.Permission = token;
            WindowEvents.AskForFront();
        });
        // The window comes first, with the app's sign: on a slow disk all the rest takes seconds, and whoever sees nothing clicks again.
        var early = new Log();
        using var window = front = new Window("Tovana", WindowState.Read(data), early);
        using (var sign = EntryCompanySplash.Sign.ToTexture(0.5f))
            window.SetSign(sign);
        window.Announce(EntryCompanySplash.Announce);
        HeadStart.Begin();
        using var game = new Game(new GameOptions
        {
            Simulated = false,
            Seed = Environment.TickCount,
            StartTime = TimeProvider.System.GetLocalNow().DateTime,
            DataFolder = data,
            PictureFolder = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } pictures ? Path.Combine(pictures, "Tovana") : null,
        });
        // Only what went wrong is anybody's business.
        game.Log.Received += static line =>
        {
            if (line.IsFailure)
                Console.Error.WriteLine($"{line.Text}\n{line.Trace}");
        };
        early.Received += line => game.Log.Warning(line.Text);
        // Whoever logs out or shuts down closes the window, too.
        using var shutdown = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var logout = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
        using var sound = game.Services.Set(new SoundOutput(game));
        game.Screen.Surface = window.Surface;
        game.Device.Resolution = window.DisplaySize;
        game.Device.Language = CultureInfo.CurrentUICulture.Name;
        game.Input.HasTouchScreen = window.HasTouchScreen;
        using var ear = new Ear(game.Log);
        using var eye = new Eye(game.Log);
        game.Services.Set<ISoundInput>(ear);
        game.Services.Set<IWebcamInput>(eye);
        game.Notices.Turned += window.Turn;
        game.Notices.PageOpened += static page => SDL.SDL3.SDL_OpenURL(page.AbsoluteUri);
        using var here = game.Enter();
        Func<Node, AbstractNativeAPI>? host = isTried && codes is [_, "double", ..] ? null : static node => node.Add<DesktopHost>();
        Open(game, lecture, host, isTried ? [.. Lectures.All, .. Workbench.Scenes] : Lectures.All, measure).Forget();
        window.SessionEnded += () =>
        {
            window.State.Write(data);
            game.Dispose();
            Environment.Exit(0);
        };
        Loop(game, window, sound, pictureFile, isPrompted ? new Prompter(game, window) : null);
        window.State.Write(data);
        return 0;
    }

    private static void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        WindowEvents.AskForEnd();
    }

    private static async Task Open(Game game, string? lecture, Func<Node, AbstractNativeAPI>? host, IReadOnlyList<Lecture> lectures, Func<Game, Task>? measure)
    {
        if (Playground.SceneName.Equals(lecture, StringComparison.OrdinalIgnoreCase))
        {
            Playground.AddTo(game);
            await game.Scenes.Load(Playground.SceneName);
            return;
        }
        LobbyScenes.AddTo(game);
        if (lecture is null)
        {
            AppStart.Register(game, host, lectures);
            await EntryScene.Open(game);
            await Wait.Until(static () => GameMainManager.Current is not null);
        }
        else
            await AppStart.Begin(game, host, lectures);
        var isStarting = true;
        var housekeeping = new Housekeeping(game);
        housekeeping.Run().Forget();
        housekeeping.WatchMemory().Forget();
        GameMainManager.Instance.SceneLoadState.Subscribe(change =>
        {
            // What was there before home leaves nothing behind. For a lecture the child waits: there it is tidied later.
            if (change.stateType == SceneLoadStateType.SceneUnLoadComplete && !isStarting && GameDataManager.Instance.CurrentSceneDataInfo is HomeDataInfo)
                housekeeping.Tidy();
            else if (change.stateType == SceneLoadStateType.SceneTransitionFadeInEnd)
            {
                if (isStarting)
                    HeadStart.End();
                isStarting = false;
                housekeeping.IsWanted = true;
            }
        });
        if (measure is not null)
            await measure(game);
        else if (lecture is not null)
            AppStart.Open(lecture, isExtra: true);
    }

    private static void Loop(Game game, Window window, SoundOutput sound, string? pictureFile, Prompter? prompter)
    {
        var (events, pace) = (new WindowEvents(window, game), new Pace(game));
        var (watch, start) = (Stopwatch.StartNew(), SteadyTime.Now);
        var nextPicture = SecondsBetweenPictures;
        while (!game.IsQuitting)
        {
            sound.Follow();
            var size = window.PixelSize;
            window.Surface.Resize((int)size.X, (int)size.Y);
            game.Screen.SetWindow(size.X, size.Y);
            // It may lie on another display now.
            (game.Screen.RefreshRate, game.Screen.DotsPerInch) = (window.RefreshRate, window.DotsPerInch * Screen.Height / size.Y);
            events.Take();
            var seconds = (float)watch.Elapsed.TotalSeconds;
            watch.Restart();
            window.Remember();
            game.Step(seconds < Sleep ? seconds : 1 / 60f);
            game.Clock.CatchUp(TimeProvider.System.GetLocalNow().DateTime, SteadyTime.Now - start);
            window.Present();
            prompter?.Look();
            if (pictureFile is not null && game.Clock.RealTime >= nextPicture)
            {
                nextPicture += SecondsBetweenPictures;
                using var picture = game.Screen.TakePicture((int)size.Y);
                File.WriteAllBytes(pictureFile, picture.ToPng());
            }
            if (window.IsHidden)
            {
                Rest(game, window, events, sound);
                watch.Restart();
            }
            // Between two scenes nothing moves that one would enjoy: the sooner it is over the better.
            else if (SceneTransitionManager.Current is { IsCovered: false })
                KeepPace(watch.Elapsed, pace);
        }
    }

    /// <summary>While nobody sees the app it neither plays on nor works: the child misses nothing.</summary>
    private static void Rest(Game game, Window window, WindowEvents events, SoundOutput sound)
    {
        sound.Pause();
        while (window.IsHidden && !game.IsQuitting)
            events.Await();
        sound.Resume();
    }

    /// <summary>Waits where the display doesn't do it: more pictures than it shows only make the computer hot.</summary>
    private static void KeepPace(TimeSpan frame, Pace pace)
    {
        // A display that does wait is never kept waiting itself.
        const double Reserve = 0.001;
        var rest = (1 / pace.Follow()) - Reserve - frame.TotalSeconds;
        if (rest <= 0)
            return;
        if (pace.IsTouched)
            SDL.SDL3.SDL_DelayNS((ulong)(rest * 1e9));
        else
            WindowEvents.Await(rest);
    }
}
