namespace Tovana.Contents.Math.MO643;

/// <summary>The frog starts on a number and hops on. The child counts along, and types where he is.</summary>
public sealed class MO643_Stage : NumberStage
{
    private const int TimesToExplain = 2;
    private const float CroakSeconds = 0.8f, SecondsToSee = 1.5f, SecondsToHop = 3;

    /// <summary>Where the frog can sit, and the numbers there.</summary>
    public readonly List<Vector2> leaves = [];
    public readonly List<TextRenderer> answers = [];

    public SkeletonRenderer frog = null!;
    public HopLine leavesTrace = null!;

    /// <summary>The sum that he hops.</summary>
    public Formula question = null!;

    public ParticleSystem particle = null!;

    /// <summary>The number of the first leaf; the last one is the answer.</summary>
    public int first;

    /// <summary>The key of what is said before he hops.</summary>
    public string hops = "";

    protected override bool RingsAtEnd => true;

    private string FirstHop => SumHopPieces.FirstHop(first, first + 1);

    private int Answer => question.Parts.Count - 1;

    protected override string AskedSum => question.Seen;

    protected override async Task Run()
    {
        leavesTrace.Words = _ => $"{leavesTrace.At}";
        leavesTrace.Landed += (_, _) => frog.State.Set(0, "idle", loop: true);
        await Pause(0.5f);
        if (IsFirstStage)
            await Explain(MO643_SoundKey.kr_mo643_na2_01, answers[0].Node.Parent!);
        await Task.WhenAll(Say(hops), Pause(SecondsToHop));
        while (leavesTrace.At < leaves.Count - 1)
        {
            SoundLoader.PlaySfxFromKey(MO643_SoundKey.mo407_jump_1);
            frog.State.Set(0, "jump");
            await leavesTrace.Leap(1);
            await Pause(0.3f);
        }
        SoundLoader.PlaySfxFromKey(MO643_SoundKey.mn619_blink2_4);
        var sign = answers[^1];
        sign.Text = "?";
        PopUp(sign.Node.Parent!, question.Node);
        Node[] asked = [question.Parts[0], question.Parts[2], sign.Node.Parent!];
        if (IsFirstStage)
        {
            await Task.WhenAll(Explain(task, asked), ShowKeypad());
            BeginTask(MO643_SoundKey.kr_mn624_na_02, input.numberSelector.Node);
        }
        else
        {
            BeginTask(task, asked);
            await ShowKeypad();
        }
        await ReadNumber();
        await Complete();
    }

    protected override void OnCreate()
    {
        leavesTrace.StandAt(0);
        question.Ask(Answer);
        SoundLoader.LearnReasons((FirstHop, CountingHint.For(AskedSum) ?? FirstHop)).Forget();
        question.Node.IsSwitchedOn = false;
        foreach (var number in answers.Skip(1))
            number.Node.Parent!.IsSwitchedOn = false;
    }

    /// <summary>Whoever has written a number, and waits, is asked for the tick, too.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        input.Node.Get<MO643_LineRender>()!.IsWritten ? Remind(HandWriting_SoundKey.kr_mn644_na2_12, token) : base.RepeatTask(token);

    protected override void Wrong()
    {
        frog.State.PlayOnce("wrong");
        // Whoever counts the lily pad on which he began is one short.
        if (input.inputField.EnteredValue == answerNum - 1 && Misses < TimesToExplain)
            SoundLoader.PlayFromKey(FirstHop);
    }

    protected override void Help()
    {
        base.Help();
        input.Node.Get<MO643_LineRender>()!.Guide();
        ShowKeys().Forget();
    }

    /// <summary>First the key of the one digit swells until it is pressed, then that of the other.</summary>
    private async Task ShowKeys()
    {
        var (misses, boxes) = (Misses, input.inputField);
        while (Misses == misses && boxes.CurrentDigit < boxes.LimitDigit)
        {
            if (((IKnowsNextMoves)input).NextMoves().FirstOrDefault() is Move.Tap next)
                next.Thing.Pulse(1.2f, 0.8f);
            await Pause(1);
        }
    }

    /// <summary>All leaves get their numbers, while they are counted on: one with each hop.</summary>
    private async Task Complete()
    {
        SoundLoader.PlaySfxFromKey(MO643_SoundKey.mn415_clear_5);
        particle.PlayOnce(frog.Node.Position);
        frog.State.Set(0, "jump", loop: true);
        Croak().Forget();
        answers[^1].Text = $"{answerNum}";
        await Pause(0.7f);
        foreach (var (i, number) in answers.Index())
        {
            PopUp(number.Node.Parent!);
            await Pause(MathF.Max(CroakSeconds, SpokenNumber.Say(first + i)));
        }
        question.Show(Answer);
        await question.Read(Visit);
        await CompleteStage(MO643_SoundKey.MO406_success_02, SecondsToSee);
    }

    /// <summary>The frog is heard with each hop.</summary>
    private async Task Croak()
    {
        while (!IsCompleted)
        {
            SoundLoader.PlaySfxFromKey(MO643_SoundKey.mo407_frog4_1);
            await Pause(CroakSeconds);
        }
    }
}
