namespace Tovana.Contents.Exp.E0261;

/// <summary>The child looks for clues, in any order. Each says what it tells, and comes into the detective's notebook.</summary>
public sealed class E0261_QuizStage : VaskStageBase<ShareData>
{
    private const float InNotebook = 0.72f, PulseSeconds = 2;

    private ParticleSystem _found = null!, _clear = null!;

    /// <summary>What is said at first, if anything; what has to be found; what a friend says at the end.</summary>
    public string intro = "", question = "", praise = "";

    /// <summary>What each clue tells.</summary>
    public Dictionary<Node, string> tales = [];

    /// <summary>Where the clues lie in the notebook.</summary>
    public Node[] pages = [];

    /// <summary>Who looks on.</summary>
    public SkeletonRenderer detective = null!, bimo = null!;

    public E0261_QuizStage() => useShuffle = true;

    protected override bool KeepsMistakes => false;

    protected override float SecondsAfterMistake => 0;

    protected override float ReasonAfter => 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_found, _clear) = (Node.Effect(Particles.Stars, order: 70), Node.Effect(Particles.Confetti, order: 70));
    }

    protected override async Task Appear()
    {
        detective.State.PlayOnce("greeting");
        if (intro.Length > 0)
            await Say(intro);
        GiveTask(question);
        await ShowChoices(E0261_SoundKey.Popup);
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(E0261_SoundKey.QuizFail);
        choice.SayNo();
        detective.State.PlayOnce("curious");
        return SayWhy(reasons[choice]);
    }

    protected override Task Correct(Node choice) => Task.WhenAll(Note(choice), Say(tales[choice]));

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        SoundLoader.PlaySfxFromKey(E0261_SoundKey.QuizClear);
        foreach (var answer in answers)
            answer.Pulse(1.25f, 0.5f, times: 4);
        await Pause(PulseSeconds);
        bimo.State.PlayOnce("correct");
        await Say(praise);
        SoundLoader.PlaySfxFromKey(E0261_SoundKey.StageClear);
        _clear.PlayOnce();
        detective.State.PlayOnce("clear");
        await Pause(1.5f);
    }

    /// <summary>A clue flies to the next free page.</summary>
    private async Task Note(Node clue)
    {
        SoundLoader.PlaySfxFromKey(E0261_SoundKey.QuizSuccess);
        _found.PlayOnce(clue.Position);
        detective.State.PlayOnce("correct");
        await Fly(clue, pages[answers.Count - 1 - Missing.Count()].Position, InNotebook);
    }
}
