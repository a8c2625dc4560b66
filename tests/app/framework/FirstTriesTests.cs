/*
 * Checks what the game shows and says when a child taps, drags or draws without success. The
 * constructor builds a lecture whose stage is a TryStage and loads one spoken task. Each test puts
 * things on the stage, steps once, opens the turn with that task and then plays the finger.
 * Results are read from three places: the gestures in HandMemory, the mistakes in the stage's
 * Misses, and the names of the sounds that started.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Common.Script.Manager.Sound;

namespace Tovana.App.Tests.Framework;

/// <summary>What helps a child who hasn't found out yet how something is carried, or how a line is drawn.</summary>
public sealed class FirstTriesTests : RunningApp
{
    private const string Asked = "Bring it home!";

    private readonly ShareData _share;
    private readonly TryStage _stage;

    public FirstTriesTests()
    {
        SceneBasics.Add();
        // The sheet must be in the game before the loader asks for it, or the task would have no
        // sound to play.
        SoundSheet.Parse($"Task narrator {Asked}").AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        _share = new Node("lecture").Add<ShareData>();
        _share.Initialize();
        _stage = new Node("stage", _share.Node).Add<TryStage>();
        _stage.Initialize("MT101", _share);
        _share.currentStageData = _stage;
    }

    private int Gestures => Game.Services.Get<HandMemory>().Gestures;

    [Fact]
    public void WhoeverKeepsTappingSeesHowItIsCarriedAndHearsTheTaskAgain()
    {
        // What was to be found before it can be carried.
        Add("thing", -300).Add<LoosePiece>().Node.Add<ClickableObject>().Enabled = false;
        Add("home", 300).Add<DropPlace>();
        Step(0.1f);
        _stage.OpenTurn("Task");
        var heard = new List<string>();
        // Listening begins after the turn has opened, so what opening it has started by then isn't
        // taken for a repetition.
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        Tap(Middle - new Vector2(300, 0));
        // The very first tap already shows the gesture; the spoken task is checked only after the
        // four that follow.
        Assert.Equal(1, Gestures);
        for (var i = 0; i < 4; i++)
        {
            Step(2);
            Tap(Middle - new Vector2(300, 0));
        }
        Assert.Contains(Asked, heard);
    }

    /// <summary>
    /// Six lines end in empty space. Where slips count, each is told as "-" and is a mistake.
    /// Elsewhere Missed stays silent and nothing is counted.
    /// </summary>
    [Theory]
    [InlineData(false, "", 0)]
    [InlineData(true, "------", 6)]
    public void ALineThatEndsNowhereIsAMistakeOnlyWhereThatCounts(bool countsSlips, string missed, int mistakes)
    {
        _stage.counts = countsSlips;
        var line = _stage.Node.Add<LiveLine>();
        foreach (var x in new[] { -300, 300 })
            line.Add(Add($"{x}", x));
        var told = "";
        line.Missed += (_, to) =>
        {
            told += to is null ? "-" : "+";
            _stage.MissAndHelp();
        };
        Step(0.1f);
        _stage.OpenTurn("Task");
        for (var i = 0; i < 6; i++)
        {
            // Checked before every try, so the gesture may come only after the sixth line, and it
            // comes in both cases.
            Assert.Equal(0, Gestures);
            // The finger moves while the game steps, so the drag is only started here and Step
            // carries it out.
            Game.Input.Drag(Middle - new Vector2(300, 0), Middle + new Vector2(0, 300)).Forget();
            Step(1);
        }
        Assert.Equal((missed, mistakes, 1), (told, _stage.Misses, Gestures));
    }

    /// <summary>Whoever lets go elsewhere hears the task again. Where a thing may lie, only its lecture can say whether that is wrong: then it is told why.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void WhatFallsBesideItsPlaceIsAMistakeOnlyWhereItMayLieAnywhere(bool goesHome, int mistakes)
    {
        var thing = Add("thing", -300).Add<LoosePiece>();
        thing.GoesHome = goesHome;
        thing.Dropped += _ => _stage.MissAndHelp();
        Add("home", 300).Add<DropPlace>();
        Step(0.1f);
        _stage.OpenTurn("Task");
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        Game.Input.Drag(Middle - new Vector2(300, 0), Middle + new Vector2(0, 300)).Forget();
        Step(4);
        // The task is heard exactly once in both cases; only the number of mistakes depends on
        // whether the thing goes home.
        Assert.Equal((mistakes, 1), (_stage.Misses, heard.Count(static line => line == Asked)));
    }

    /// <summary>Nothing goes home in silence. What answers by itself is heard alone, and a tap as ever.</summary>
    [Theory]
    [InlineData(300, false, 1)]
    [InlineData(300, true, 0)]
    [InlineData(5, false, 0)]
    public void WhatFallsBesideItsPlaceIsHeardOnItsWayHome(float way, bool answersItself, int drops)
    {
        // The drop sound isn't on the sheet of this lecture, so it is loaded here.
        End(SoundManager.Instance.CommonLoadAudioClip(CommonSoundType.MN509_02_OBJECTDROP, SoundType.Sfx));
        var thing = Add("thing", -300).Add<LoosePiece>();
        if (answersItself)
            thing.Slipped += static _ => SoundLoader.PlayFromKey("Task");
        Add("home", 300).Add<DropPlace>();
        Step(0.1f);
        _stage.OpenTurn("Task");
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        Game.Input.Drag(Middle - new Vector2(300, 0), Middle + new Vector2(-300, way)).Forget();
        Step(2);
        Assert.Equal((drops, 0), (heard.Count(static sound => sound.StartsWith("drop", StringComparison.Ordinal)), _stage.Misses));
        // Also where no drop sound is due, something must have been heard.
        Assert.NotEmpty(heard);
    }

    private Node Add(string name, float x)
    {
        var node = new Node(name, _stage.Node) { LocalPosition = new(x, 0, 0) };
        // Gives the node a square of 150 that a finger can hit, since it has no picture.
        node.Area(new(150));
        return node;
    }

    private sealed class TryStage : StageBase
    {
        /// <summary>
        /// Read anew whenever CountsSlips is asked, so a test can still set it after the stage has
        /// been initialized.
        /// </summary>
        public bool counts;

        protected override bool CountsSlips => counts;
    }
}
