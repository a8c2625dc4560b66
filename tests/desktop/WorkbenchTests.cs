/*
 * Starts the app in a Game that the test steps itself, opens the scenes of the workbench by their
 * codes and works them with clicks, touches and typed text. The constructor enters the game and
 * gathers failures from its log in _failures, which most checks read at their end. Start has to
 * come before Open or PressAll, as it registers the scenes and waits for the app to begin. After
 * each action Step or Until runs the game on, because clicks and scene changes need frames to take
 * effect. The lecture examples are played by a LectureRun instead, which keeps failures of its
 * own.
 */
using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.CommonUI;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Desktop.Host;
using Tovana.Lobby;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug;
using Tovana.SchoolDebug.Robot;
using Tovana.SchoolDebug.Scenes;
using TovanaExamples.Dummy.API;

namespace Tovana.Desktop.Tests;

/// <summary>What maintainers try the app with, on a computer without camera and microphone. It tidies the memory again and again, so it runs alone.</summary>
[CollectionDefinition(nameof(WorkbenchTests), DisableParallelization = true)]
[Collection(nameof(WorkbenchTests))]
public sealed class WorkbenchTests : IDisposable
{
    /// <summary>
    /// PressAll keeps the button with the name in Last until no other is left.
    /// </summary>
    private const string Panel = "TT400", Last = "end the app";

    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly List<string> _failures = [];

    public WorkbenchTests()
    {
        _here = _game.Enter();
        _game.Log.Received += line =>
        {
            // One button is there to fail.
            if (line.IsFailure && !line.Text.Contains(TT402Entry.Failure, StringComparison.Ordinal))
                _failures.Add($"{line.Text}\n{line.Trace}");
        };
    }

    /// <summary>
    /// Codes and Examples split the workbench by type, so each scene falls into exactly one of them
    /// and a new scene is tried without being listed here.
    /// </summary>
    public static TheoryData<string> Codes => [.. Workbench.Scenes.OfType<ToolScene>().Select(static scene => scene.Code)];

    public static TheoryData<string> Examples => [.. Workbench.Scenes.Where(static scene => scene is not ToolScene).Select(static scene => scene.Code)];

    public static TheoryData<string> Kits => [.. Workbench.Scenes.OfType<KitScene>().Select(static scene => scene.Code)];

    /// <summary>
    /// The scope is left before its game is disposed, and the data folder is deleted after both. A
    /// test that wrote nothing may have no folder.
    /// </summary>
    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
        if (Directory.Exists(_game.Files.DataFolder))
            Directory.Delete(_game.Files.DataFolder, recursive: true);
    }

    [Theory]
    [MemberData(nameof(Codes))]
    public void EachButtonOfASceneCanBePressed(string code)
    {
        Start(hasHost: true);
        // The canvas is looked up again for each button, since opening the scene anew replaces the
        // stage.
        PressAll(code, static game => game.Scenes.Find<ToolStage>()!.Canvas.Node);
    }

    /// <summary>A finger touches and pulls whatever lies there. Nothing may go wrong, whatever it is.</summary>
    [Theory]
    [MemberData(nameof(Kits))]
    public void EachPieceOfAKitCanBeTouched(string code)
    {
        Start(hasHost: false);
        Open(code);
        var stage = _game.Scenes.Find<KitStage>()!;
        foreach (var (name, _) in stage.pieces)
        {
            Choose(stage, name);
            // The points are collected into an array before the first touch, because touches may
            // add, move or remove targets. Targets that share a point are touched there once. A
            // later touch meets whatever lies at its point by then.
            foreach (var point in _game.Input.FindTargets().Where(target => target.Node.IsBelow(stage.Table) || target.Node.IsBelow(stage.Board.Node)).Select(static target => target.Point).Distinct().ToArray())
            {
                // Tap and Drag are not awaited, as they go on only while the game is stepped. The
                // steps after them give them that time.
                _game.Input.Tap(point).Forget();
                Step(0.3f);
                _game.Input.Drag(point, point + new Vector2(150, 50)).Forget();
                Step(0.7f);
            }
            // Checked after each piece, so that the message names the piece that failed.
            Assert.True(_failures.Count == 0, $"{name}: {string.Join('\n', _failures)}");
        }
    }

    [Theory]
    [InlineData(nameof(PlavoObjectCreater), false)]
    [InlineData(nameof(PlavoOpenWorldObjectCreator), true)]
    public void OnlyTheTrayOfALandscapeLeavesThingsWhereTheyAreLetGo(string tray, bool stays)
    {
        Start(hasHost: false);
        Open("TT485");
        var stage = _game.Scenes.Find<KitStage>()!;
        Choose(stage, tray);
        var goal = new Vector2(1100, 500);
        // The finger stays down from here to the Release, so the thing can be looked at while it
        // is still held.
        _game.Input.Press(0, _game.Input.FindTargets().First(static target => target.Node.Get<PlavoObjectSample>() is not null).Point);
        _game.Input.Move(0, goal);
        Step(0.2f);
        var thing = Assert.Single(stage.Table.FindAll<PlavoPlacementObject>()).Node;
        // Compares on the screen, from the goal to the middle of what is seen of the thing, and
        // allows a distance of up to 80.
        Assert.InRange(Vector2.Distance(goal, _game.Screen.MainCamera!.WorldToScreen(thing.ExGetSeenMiddle())), 0, 80);
        _game.Input.Release(0, goal);
        Step(0.5f);
        // Both trays behave alike until the finger lifts. Half a second later the thing from the
        // landscape's tray is still alive and the other is gone.
        Assert.Equal(stays, thing.IsAlive);
    }

    /// <summary>Whoever begins a lecture with one of them begins with one that can be played.</summary>
    [Theory]
    [MemberData(nameof(Examples))]
    public void TheRobotPlaysEachExampleOfALecture(string code)
    {
        // Each style gets a new run, disposed before the next begins, so mistakes made in one
        // leave nothing for the other.
        foreach (var style in new[] { PlayStyle.Right, PlayStyle.WithMistakes })
        {
            using var run = new LectureRun(Workbench.Scenes.First(scene => scene.Code == code));
            run.Play(style);
            Assert.Empty(run.Failures);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EachButtonOfThePanelCanBePressed(bool hasHost)
    {
        Start(hasHost);
        // The panel's buttons hang below DebugManager's node and not on the stage's canvas, hence
        // the other root.
        PressAll(Panel, static _ => DebugManager.Instance.Node);
    }

    [Fact]
    public void ALectureIsFoundByItsTitleAndStarted()
    {
        Start(hasHost: true);
        Open(Panel);
        Assert.True(DebugManager.Instance.IsOpen);
        var lecture = Lectures.Find("MN401")!;
        DebugManager.Instance.Node.Find<TextField>()!.Select();
        _game.Input.Type("KNOCK");
        Step(0.5f);
        // Takes active buttons alone, so the search fails here if it hides the lecture it should
        // find.
        DebugManager.Instance.Node.FindAll<Button>(Among.Active).First(button => button.Node.Name.Contains(lecture.Title, StringComparison.Ordinal)).Click();
        // Waits for both, the lecture's code and the end of the scene change, before the panel is
        // expected to be closed.
        Until(() => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode == lecture.Code && !SceneLoadManager.Instance.IsChanging);
        Assert.False(DebugManager.Instance.IsOpen);
        Assert.Empty(_failures);
    }

    [Fact]
    public void AKeyHidesThePanelAndItsBallTiltsTheDevice()
    {
        Start(hasHost: true);
        Open(Panel);
        var ball = _game.Input.FindTargets().First(static target => target.Node.Name == "Tilt").Point;
        _game.Input.Drag(ball, ball + new Vector2(200, 0)).Forget();
        Step(2);
        // Pulling the ball 200 to the right has to tilt the device along X, give or take 0.1.
        Assert.Equal(Vector3.UnitX, _game.Input.Tilt.CurrentValue, static (wanted, tilt) => Vector3.Distance(wanted, tilt) < 0.1f);
        _game.Input.Press(Key.F1);
        Step(0.1f);
        Assert.False(DebugManager.Instance.IsOpen);
        Assert.Empty(_failures);
    }

    [Fact]
    public void AVersionIsTypedForAllRequestsOrForEach()
    {
        Start(hasHost: true);
        Open(Panel);
        Press("data versions");
        Type("list of the road", " c16");
        // One field sets all three versions, and the blank typed before c16 is dropped.
        Assert.Equal(("c16", "c16", "c16"), (APIVersion.GetCurriculumAPI, APIVersion.GetOverallAPI, APIVersion.PostOverallProgressAPI));
        Press("a version for each");
        Type("list of all lectures", "c17");
        // With a field for each, the first version is still c16, the second takes the typed c17,
        // and the third is c15 though nothing was typed for it.
        Assert.Equal(("c16", "c17", "c15"), (APIVersion.GetCurriculumAPI, APIVersion.GetOverallAPI, APIVersion.PostOverallProgressAPI));
        Assert.Empty(_failures);

        void Type(string field, string text)
        {
            DebugManager.Instance.Node.FindAll<TextField>().First(one => one.Node.Name == field).Select();
            _game.Input.Type(text);
            Step(0.2f);
        }
    }

    [Fact]
    public void AFilmThatIsSkippedMakesWayForTheMarksOfThreeStages()
    {
        Start(hasHost: true);
        Open("TT402");
        var buttons = CommonUIManager.Instance;
        Until(() => buttons.ShownButtons.Contains(CommonUIButtonType.SkipButton));
        // The marks stay hidden while the film can still be skipped.
        Assert.False(buttons.StageState.Node.IsActive);
        buttons.Click(CommonUIButtonType.SkipButton);
        // Four rounds for three stages: the fourth has no stage left to count, so the text still
        // tells of stage 3.
        for (var stage = 1; stage <= 4; stage++)
        {
            Press("a stage begins");
            Press("a stage ends");
        }
        Assert.True(buttons.StageState.Node.IsActive);
        Assert.StartsWith("Stage 3 ends", _game.Scenes.Find<ToolStage>()!.Text, StringComparison.Ordinal);
        buttons.Click(CommonUIButtonType.ConfirmButton);
        // Confirming has to lead away from the scene, whichever comes next.
        Until(static () => GameDataManager.Instance.CurrentSceneDataInfo?.courseCode != "TT402");
        Assert.Empty(_failures);
    }

    [Fact]
    public void WhatWasRecordedBeforeTheCameraIsSeenAgainWithoutOne()
    {
        Start(hasHost: false);
        Open("TT403");
        // Whoever records while the last one is played has a new one.
        foreach (var name in new[] { "record", "record", "play the recording", "record", "record", "play the recording" })
        {
            Press(name);
            Step(0.5f);
        }
        // The game was started without a host, yet a face with landmarks has to come out of the
        // second recording.
        Assert.Contains("faceLandmarks", _game.Services.Get<HostScript>().NextFace!()!, StringComparison.Ordinal);
        Assert.Empty(_failures);
    }

    /// <summary>Nobody drawn stays before the camera, and nobody is looked for any more.</summary>
    [Theory]
    [InlineData("TT403")]
    [InlineData("TT409")]
    public void AMirrorIsLeftAsItWasFound(string code)
    {
        Start(hasHost: false);
        Open(code);
        // Shows that the scene does add a camera. Without this the empty list after leaving would
        // prove nothing.
        Assert.NotEmpty(Webcam.Devices);
        Open(Panel);
        Assert.Empty(Webcam.Devices);
        Assert.Empty(_failures);
    }

    private void Start(bool hasHost)
    {
        // The lobby's scenes are added before the app begins. Until steps the game while it
        // starts, and GetResult then throws whatever went wrong on the way.
        LobbyScenes.AddTo(_game);
        var begun = AppStart.Begin(_game, hasHost ? static node => node.Add<DesktopHost>() : null, [.. Lectures.All, .. Workbench.Scenes]);
        Until(() => begun.IsCompleted);
        begun.GetAwaiter().GetResult();
    }

    /// <summary>Some buttons lead elsewhere: then the scene is opened anew for the next one.</summary>
    private void PressAll(string code, Func<Game, Node> find)
    {
        // Buttons are remembered by name, so those that share a name are pressed once. The name is
        // added before the click, so a button that leads elsewhere is not pressed again when the
        // scene is reopened, and the loop comes to an end.
        var pressed = new HashSet<string>();
        while (true)
        {
            if (GameDataManager.Instance.CurrentSceneDataInfo?.courseCode != code)
                AppStart.Open(code);
            Until(() => _game.Scenes.Find<ToolStage>() is { Canvas: not null } && !SceneLoadManager.Instance.IsChanging);
            // False sorts before true, so the button named in Last is taken when it is the only
            // one left. Among.All is used so that inactive buttons are pressed as well.
            if (find(_game).FindAll<Button>(Among.All).Where(button => !pressed.Contains(button.Node.Name)).OrderBy(static button => button.Node.Name == Last).FirstOrDefault() is not { } next)
                break;
            var name = next.Node.Name;
            pressed.Add(name);
            next.Click();
            Step(0.5f);
            // A scene change set off by the click is finished first, so its failures are counted
            // to this button.
            Until(static () => !SceneLoadManager.Instance.IsChanging);
            Assert.True(_failures.Count == 0, $"{name}: {string.Join('\n', _failures)}");
        }
        // A root without buttons would otherwise pass with nothing tried.
        Assert.NotEmpty(pressed);
        // No server could take the record of such a scene.
        Assert.True(_game.Files.ReadText("data/UnsentProgress.json") is null or "[]");
    }

    /// <summary>
    /// Fits scenes with a ToolStage. For one without, Until would run out of time and fail the
    /// test.
    /// </summary>
    private void Open(string code)
    {
        AppStart.Open(code);
        Until(() => _game.Scenes.Find<ToolStage>() is not null && !SceneLoadManager.Instance.IsChanging);
        Step(1);
    }

    /// <summary>
    /// Takes the first button of exactly this name and throws if there is none.
    /// </summary>
    private void Press(string button)
    {
        _game.Scenes.FindAll<Button>().First(one => one.Node.Name == button).Click();
        Step(0.5f);
    }

    /// <summary>Puts this piece of a kit onto the table.</summary>
    private void Choose(KitStage stage, string piece)
    {
        stage.Canvas.Node.FindAll<Button>().First(button => button.Node.Name == piece).Click();
        Step(0.5f);
    }

    /// <summary>
    /// Fails the test when 60 seconds pass without the condition, and shows the failures logged so
    /// far as a likely cause.
    /// </summary>
    private void Until(Func<bool> condition) => Assert.True(_game.StepUntil(condition, 60), string.Join('\n', _failures));

    /// <summary>
    /// The condition is never met, so the whole time is stepped.
    /// </summary>
    private void Step(float seconds) => _game.StepUntil(static () => false, seconds);
}
