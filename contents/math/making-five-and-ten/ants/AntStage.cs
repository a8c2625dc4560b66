namespace Tovana.Contents.Math.Ants;

/// <summary>A question about ants. The child taps the ball with the number, and the ants show that it is right.</summary>
public abstract class AntStage : AskingStage
{
    private const string Asks = "mn401_18_slide01", Comes = "mn607_09_whoosh", Touched = "mo503_03_touch", Found = "mo613_11_getcoin02", Wrong = "c0361_12_blockfail", WalkAlone = "WalkAlone";

    /// <summary>Asks for the number, at the place where it will stand.</summary>
    public Node question = null!;

    /// <summary>Balls with numbers, and the right one.</summary>
    public Node[] buttons = [];
    public Node rightButton = null!;

    public AnswerRow answers = null!;

    /// <summary>Those who are sad when the answer is wrong.</summary>
    protected abstract IEnumerable<SkeletonRenderer> Ants { get; }

    /// <summary>The key of what is said of a wrong ball; empty where the sum with its number tells enough.</summary>
    protected virtual string WhyNot(Node ball) => "";

    /// <summary>What comes before the question; it ends with <see cref="Ask"/>.</summary>
    protected abstract override Task Run();

    /// <summary>What follows the right answer.</summary>
    protected abstract Task Clear();

    protected override void OnCreate()
    {
        answers.Set(buttons, 250, ball => ball == rightButton);
        question.IsSwitchedOn = false;
        // Whoever carries one along hears that they walk by themselves.
        foreach (var ant in Ants)
            StaysHere(ant.Node, WalkAlone);
    }

    /// <summary>Says the task while things swell, and lets the child find the number.</summary>
    protected async Task Ask(params Node[] things)
    {
        SoundLoader.PlaySfxFromKey(Asks);
        PopUp(question);
        SoundLoader.PlaySfxFromKey(Comes);
        await answers.Rise();
        GiveTask(task, [.. things, question]);
        await Find(answers, WhyNot, _ =>
        {
            SoundLoader.PlaySfxFromKey(Wrong);
            foreach (var ant in Ants)
                ant.State.PlayOnce("wrong");
        });
        SoundLoader.PlaySfxFromKey(Touched);
        await Pause(0.5f);
        // It has come to the middle.
        SoundLoader.PlaySfxFromKey(Found);
        Burst(rightButton);
        await Pause(0.3f);
        answers.Node.ExFadeActive(false, 1);
        question.IsSwitchedOn = false;
        await Clear();
    }
}
