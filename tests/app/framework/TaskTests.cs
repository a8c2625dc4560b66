using Tovana.Common.Script.BaseFramework.Lecture.Guide;
using Tovana.Common.Script.BaseFramework.Lecture.Play;

namespace Tovana.App.Tests.Framework;

/// <summary>What a child hears who waits.</summary>
public sealed class TaskTests : RunningApp
{
    private const string Lines = """
        Hello   narrator  Hello!
        Cat     narrator  Where is the cat?
        Dog_Rest narrator And where is the other one?
        Dog     narrator  And where is the dog?
        Two     narrator  Two!
        Sum     narrator  One and one make two.
        Sorry   narrator  Hmm, that is the dog.
        Thanks  narrator  Thank you!
        """;

    [Theory]
    [InlineData("what was said last", "Hello Cat open", "Where is the cat?")]
    [InlineData("numbers and solved sums ask for nothing", "Cat Two Sum open", "Where is the cat?")]
    [InlineData("after a mistake comes only the reply to it", "Cat end open wrong Sorry open", "Where is the cat?")]
    [InlineData("after a right answer comes the next question", "Cat open wrong Sorry open right Dog open", "And where is the dog?")]
    [InlineData("a part of the task is done", "Dog open right on", "And where is the other one?")]
    [InlineData("the lecture names it", "Cat open right Thanks open:Cat", "Where is the cat?")]
    public void WhoWaitsHearsTheTaskAgainBeforeTheHandComes(string _, string course, string expected)
    {
        var share = Play(course);
        var heard = "";
        Game.Sound.Started += sound => heard += sound.Clip.Name;
        Assert.True(Game.StepUntil(() => heard.Length > 0, 12));
        Assert.Equal((expected, false), (heard, share.HandGuide!.Node.IsSwitchedOn));
        Assert.True(Game.StepUntil(() => share.HandGuide.Node.IsSwitchedOn, 5));
        Assert.False(SoundManager.Instance.IsPlayingNar);
    }

    /// <summary>Whoever has done a part may think that this was all. Whoever rests again knows better.</summary>
    [Theory]
    [InlineData("Dog open end", false)]
    [InlineData("Dog open end right on", true)]
    [InlineData("Dog open end right on ask", true)] // the stage asks by itself
    public void WhoeverRestsAfterAPartSoonHearsOnceThatThereIsMore(string course, bool isSoon)
    {
        var share = Play(course);
        Assert.Equal(isSoon, IsAskedSoon());
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 3);
        ((CatStage)share.currentStageData!).Do("on");
        Assert.False(IsAskedSoon());

        bool IsAskedSoon() => Game.StepUntil(static () => SoundManager.Instance.IsPlayingNar, 4);
    }

    /// <summary>Whoever knows already what to do needn't hear the task out; whoever errs has to hear it once more.</summary>
    [Theory]
    [InlineData("an answer ends the line", "give:Cat pause right", "Where is the cat?")]
    [InlineData("what comes after it isn't cut off", "give:Cat pause Thanks right", "Where is the cat? Thank you!")]
    [InlineData("a mistake brings its reason, and then the task", "give:Cat pause wrong Sorry", "Where is the cat? Hmm, that is the dog. Where is the cat?")]
    [InlineData("also where the line was stopped before", "give:Cat pause close wrong Sorry on", "Where is the cat? Hmm, that is the dog. Where is the cat?")]
    [InlineData("the task may be the reason", "give:Cat pause wrong Cat", "Where is the cat? Where is the cat?")]
    [InlineData("whoever has heard it to its end knows it", "give:Cat end wrong Sorry", "Where is the cat? Hmm, that is the dog.")]
    [InlineData("what was said of a mistake may be said of something right", "give:Cat end wrong Thanks pause right Thanks pause right", "Where is the cat? Thank you! Thank you!")]
    public void TheChildMayAnswerWithTheFirstWordOfTheTask(string _, string course, string expected)
    {
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        var share = Play(course);
        Assert.Equal(!course.EndsWith("right", StringComparison.Ordinal) || course.Contains("Thanks"), SoundManager.Instance.IsPlayingNar);
        Step(4.5f);
        Assert.Equal(expected, string.Join(' ', heard));
        Assert.True(share.currentStageData!.Interact!.CanInteract);
    }

    /// <summary>What was said of something right isn't true of a mistake, and would keep its reason from being heard.</summary>
    [Theory]
    [InlineData("what is being said ends", "Cat open end right Thanks pause touch wrong", "Where is the cat? Thank you! Where is the cat?")]
    [InlineData("what was still to come doesn't", "Cat open end right later:Thanks touch wrong", "Where is the cat? Where is the cat?")]
    public void WhoeverErrsSoonAfterSomethingRightHearsWhy(string _, string course, string expected)
    {
        var heard = new List<string>();
        Game.Sound.Started += sound => heard.Add(sound.Clip.Name);
        Play(course);
        Step(3);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    /// <summary>Each touch is a reaction, but none is an answer; and whoever swipes over everything isn't even heard.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoKeepsTouchingWhatLeadsNowhereIsHelpedTooAndSeesTheHandAtLast(bool swipes)
    {
        var (share, heard) = (Play("Cat open"), 0);
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 3);
        Game.Sound.Started += sound => heard += sound.Clip.Name == "Where is the cat?" ? 1 : 0;
        for (var touches = 1; touches <= 30 && !share.HandGuide!.Node.IsSwitchedOn; touches++)
        {
            if (swipes)
                End(Game.Input.Drag(Middle, Middle + new Vector2(300, 0)));
            else
            {
                share.currentStageData!.Interact!.ClickInteraction();
                Tap(Middle);
            }
            Step(1);
            // It may be counting first.
            Assert.True(touches < 13 || heard > 0);
        }
        Assert.True(share.HandGuide!.Node.IsSwitchedOn);
    }

    /// <summary>Silence is no answer, whether something has heard the touch or not; and whoever has listened may ask once more.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTouchesSomethingInVainSoonHearsTheTaskEachTime(bool isHeard)
    {
        var (share, heard) = (Play("Cat open"), 0);
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 3);
        Game.Sound.Started += sound => heard += sound.Clip.Name == "Where is the cat?" ? 1 : 0;
        for (var touches = 1; touches <= 2; touches++)
        {
            if (isHeard)
                share.currentStageData!.Interact!.ClickInteraction();
            Tap(Middle);
            Step(4.5f);
            Assert.Equal(touches, heard);
        }
    }

    /// <summary>What was drawn in vain may go back only while one still hears why.</summary>
    [Theory]
    [InlineData("Cat open end stray", "Where is the cat? Where is the cat?")]
    [InlineData("Cat open end Sorry pause stray", "Where is the cat? Hmm, that is the dog.")]
    public void WhoeverDrawsInVainHearsTheTaskUnlessSomebodySaysWhy(string course, string expected)
    {
        var heard = new List<string>();
        Game.Sound.Started += sound =>
        {
            if (sound.Role == SoundRole.Voice)
                heard.Add(sound.Clip.Name);
        };
        Play(course);
        Step(4);
        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void AnEarlyHintIsOnlyForWhoHasNotActedYet(bool hasActed, int expected)
    {
        var gate = new Interact { CanInteract = true };
        var guide = NoReactionGuide.Create(new Node("lecture"), 5, gate);
        var hints = 0;
        guide.GuideEvent += _ =>
        {
            hints++;
            return Task.CompletedTask;
        };
        guide.SetFirstDelayDuration(0.5f);
        guide.StartDelayGuide();
        if (hasActed)
            gate.AddInteractionCount();
        Step(0.2f);
        gate.RemoveInteractionCount();
        Step(2);
        Assert.Equal(expected, hints);
        Step(5);
        Assert.Equal(expected + 1, hints);
    }

    private ShareData Play(string course)
    {
        SoundSheet.Parse(Lines).AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node).Add<CatStage>();
        stage.Initialize("MT101", share);
        share.currentStageData = stage;
        foreach (var step in course.Split(' '))
            if (step == "pause")
                Step(0.5f);
            else if (step == "end")
                Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 5);
            else
                stage.Do(step);
        return share;
    }

    private sealed class CatStage : StageBase, IKnowsNextMoves
    {
        public void Do(string step)
        {
            switch (step.Split(':'))
            {
                case ["open"]:
                    OpenTurn();
                    break;
                case ["open", var task]:
                    OpenTurn(task);
                    break;
                case ["give", var task]:
                    GiveTask(task);
                    break;
                case ["tell", var story, var task]:
                    TellAndAsk(story, task);
                    break;
                case ["touch"]:
                    Interact!.ClickInteraction();
                    break;
                case ["later", var remark]:
                    TellUntilMistake(async () =>
                    {
                        await Pause(0.5f);
                        await Say(remark);
                    }).Forget();
                    break;
                case ["close"]:
                    CloseTurn();
                    break;
                case ["on"]:
                    ReopenTurn();
                    break;
                case ["right"]:
                    Hit();
                    break;
                case ["wrong"]:
                    MissAndHelp();
                    break;
                case ["ask"]:
                    AskAgain();
                    break;
                case ["stray"]:
                    Interact!.Stray();
                    break;
                default:
                    SoundLoader.PlayFromKey(step);
                    break;
            }
        }

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => [new Move.Tap(Node)];
    }
}
