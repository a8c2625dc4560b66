namespace Tovana.Contents.Math.MO610;

/// <summary>Two animals want a number of dots together. One has some already, and the child taps the missing ones onto the other.</summary>
public sealed class MO610_Stage : AskingStage, IKnowsNextMoves
{
    private const int Own = 0, Missing = 2;
    private const float TapSeconds = 0.2f;

    /// <summary>In so many stages one is told what comes.</summary>
    private const int Introduced = 2;

    /// <summary>The one that has its dots, and the one to be tapped.</summary>
    public MO610_Animal animal = null!, animalTouch = null!;

    /// <summary>"3 + 4 = 7".</summary>
    public Formula formula = null!;

    /// <summary>The key of what one hears from them in the end.</summary>
    public string voice = "";

    public int ownDots, missingDots;
    public ParticleSystem clear = null!;

    protected override IEnumerable<Node> Choices => [animalTouch.Node];

    protected override bool BeginsWithExample => IsFirstStage;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => animalTouch.Dots < missingDots ? [new Move.Tap(animalTouch.Node)] : [];

    protected override async Task Run()
    {
        if (Index < Introduced)
            await Say(MO610_SoundKey.Opening);
        await Pause(0.7f);
        await Explain(MO610_SoundKey.Wants[Index], formula.Parts[^1]);
        for (var i = 1; i <= ownDots; i++)
        {
            SoundLoader.PlaySfxFromKey(MO610_SoundKey.auto_dot);
            animal.AddDot();
            await Pause(SpokenNumber.Say(i) + 0.1f);
        }
        await Pause(0.5f);
        TellNumber(Own, ownDots);
        await Pause(1);
        formula.Ask(Missing);
        GiveTask(task, formula.Parts[^1], animalTouch.Node);
    }

    protected override void OnCreate()
    {
        formula.Hide(Own);
        formula.Hide(Missing);
        WhenTapped(animal.Node, () => Fail().Forget());
        WhenTapped(animalTouch.Node, () => AddDot().Forget());
    }

    /// <summary>Counts on from what the other one has.</summary>
    private async Task AddDot()
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(MO610_SoundKey.self_dot);
        animalTouch.AddDot();
        var isLast = animalTouch.Dots == missingDots;
        // Whoever taps fast needn't wait for each number.
        var said = SpokenNumber.Say(ownDots + animalTouch.Dots);
        await Pause(isLast ? said : TapSeconds);
        if (isLast)
            await Finish();
        else
            ReopenTurn();
    }

    /// <summary>So many dots has one of them.</summary>
    private void TellNumber(int part, int dots)
    {
        formula.Show(part);
        formula.Parts[part].Pulse(1.3f);
        SpokenNumber.Say(dots);
    }

    private Task Fail()
    {
        animal.figure.State.PlayOnce("wrong");
        return MissAndReply(MO610_SoundKey.Ready);
    }

    private async Task Finish()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MO610_SoundKey.correct);
        await Pause(1);
        TellNumber(Missing, missingDots);
        await Pause(1);
        await formula.Read(Visit);
        // What they want together, and what each of them has.
        foreach (var (part, seconds) in new[] { (formula.Parts.Count - 1, 0.7f), (Own, 0.4f), (Missing, 0.4f) })
        {
            formula.Parts[part].Pulse(1.2f, 0.6f);
            await Pause(seconds);
        }
        foreach (var glad in new[] { animal, animalTouch })
            glad.figure.State.Set(0, "clear", loop: true);
        await Say(voice);
        // After the last ones all are celebrated together.
        if (!IsLastStage)
            clear.PlayOnce(formula.Parts[Missing].Position);
        await CompleteStage(MO610_SoundKey.stageClear);
    }
}
