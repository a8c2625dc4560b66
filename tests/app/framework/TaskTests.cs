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
    [InlineData("after a mistake comes only the reply to it", "Cat open wrong Sorry open", "Where is the cat?")]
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

    /// <summary>Each touch is a reaction, but none is an answer.</summary>
    [Fact]
    public void WhoKeepsTouchingWhatLeadsNowhereIsHelpedTooAndSeesTheHandAtLast()
    {
        var (share, heard) = (Play("Cat open"), 0);
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, 3);
        Game.Sound.Started += sound => heard += sound.Clip.Name == "Where is the cat?" ? 1 : 0;
        for (var touches = 1; touches <= 30 && !share.HandGuide!.Node.IsSwitchedOn; touches++)
        {
            share.currentStageData!.Interact!.ClickInteraction();
            Tap(Middle);
            Step(1);
            Assert.True(touches < 6 || heard > 0);
        }
        Assert.True(share.HandGuide!.Node.IsSwitchedOn);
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
                case ["on"]:
                    ReopenTurn();
                    break;
                case ["right"]:
                    Hit();
                    break;
                case ["wrong"]:
                    Miss();
                    break;
                default:
                    SoundLoader.PlayFromKey(step);
                    break;
            }
        }

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => [new Move.Tap(Node)];
    }
}
