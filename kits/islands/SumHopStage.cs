namespace Tovana.Modules.Islands;

/// <summary>
/// A sum along a number line: the first number is where it begins, the second tells how many hops it is from there. The child hops, says
/// where that has led to if it is asked, and sees the way once more.
/// </summary>
public abstract class SumHopStage : ButtonHopStage
{
    /// <summary>How near to the edge of the view the ends of the way may come.</summary>
    private const float Inside = 470;

    /// <summary>So long a way is seen as a whole, with all that is at its ends, on narrow screens, too.</summary>
    private const float Whole = 1200;

    private const int Bites = 3;
    private const float LookSeconds = 0.6f, TravelSeconds = 1.2f, InHand = 0.9f, TurnHeight = 60, TurnSeconds = 0.35f;

    /// <summary>"9 - 3 = 6"</summary>
    public Formula formula = null!;

    /// <summary>The numbers to choose from, where the child is asked.</summary>
    public AnswerRow? answers;

    /// <summary>What waits at the end of the way, if anything: the hero takes it there.</summary>
    public SpriteRenderer? prize;

    private readonly List<int> _landed = [];

    /// <summary>Where the way begins, and where it ends.</summary>
    public int From => Number(0);
    public int To => Number(^1);

    protected override int Start => From;

    protected override int Goal => To;

    protected override string PushSound => SumHops_SoundKey.mn502_01_button;

    protected override bool SinksInHops => false;

    protected override (string Leap, string Landing) HopSounds => (SumHops_SoundKey.c0261_14_jump, SumHops_SoundKey.d0262_04_smalldown);

    /// <summary>On, or back.</summary>
    private int Direction => System.Math.Sign(To - From);

    /// <summary>How far the hero has come.</summary>
    protected int Gone => System.Math.Abs(AreaNumber - From);

    protected override int NextWord => Gone + System.Math.Abs(Stride);

    /// <summary>How long the way back rests on each number, at least.</summary>
    protected virtual float LeastCount => 0.5f;

    /// <summary>The key of the question where the hops have led to.</summary>
    protected virtual string QuestionKey => SumHopPieces.Asked(formula.Text);

    /// <summary>Heard when the question comes.</summary>
    protected virtual string AskedSound => SumHops_SoundKey.mn607_09_whoosh;

    /// <summary>Heard with the right answer.</summary>
    protected virtual string RightKey => SumHops_SoundKey.ld409_02_success;

    protected override void OnCreate()
    {
        Stride = Direction;
        base.OnCreate();
        Line.Words = _ => $"{Gone}";
        formula.Ask(formula.Parts.Count - 1);
    }

    /// <summary>Every hop is a right answer; the last one is counted with the goal.</summary>
    protected override void Land()
    {
        base.Land();
        _landed.Add(AreaNumber);
        if (!IsThere)
            Hit();
        if (AreaNumber == To)
            TakePrize(InHand);
    }

    protected override async Task Celebrate()
    {
        await Ask();
        Here.Number.Show(To);
        Here.Number.Node.Pulse(1.5f);
        formula.Show(formula.Parts.Count - 1);
        await LookBack();
        await formula.Read(Visit);
        hero.Figure.State.Set(0, "clear", loop: true);
        await Finish();
    }

    /// <summary>How the stage ends, when the sum is solved.</summary>
    protected virtual Task Finish() => RingOut(SumHops_SoundKey.mn407_05_clear);

    /// <summary>Lets the child find out where the hero stands now.</summary>
    protected virtual async Task Ask()
    {
        if (answers is null)
            return;
        LearnReasons(answers.Answers.Select(ValueOf)).Forget();
        Here.Number.Ask();
        Here.Number.Node.Pulse(1.4f, times: 2);
        SoundLoader.PlaySfxFromKey(AskedSound);
        using var erred = StageResult!.wrongCount.Skip(1).Subscribe(_ =>
            ExplainMistake(ValueOf(answers.Answers.MinBy(answer => Vector3.Distance(answer.Position, Interact!.TouchedAt))!)));
        await Find(answers, QuestionKey, hero.Figure, (RightKey, SumHops_SoundKey.c0361_12_blockfail), formula.Parts);

        static int ValueOf(Node answer) => int.Parse(answer.Name);
    }

    /// <summary>What has led to a wrong answer; empty where it is only too big or too small. Whoever counts the number on which the way begins is one hop short.</summary>
    protected virtual string WhyNot(int answer) => answer == To - Direction ? SumHopPieces.FirstHop(From, From + Direction) : "";

    /// <summary>How whoever makes the same mistake again finds the answer.</summary>
    protected virtual string? HowToFind => CountingHint.For(SumHopPieces.Asked(formula.Text));

    /// <summary>Prepares what may be said of these answers.</summary>
    protected Task LearnReasons(IEnumerable<int> answers) =>
        SoundLoader.LearnReasons(answers.Select(WhyNot).Where(static reason => reason.Length > 0).Select(reason => (reason, HowToFind ?? reason)));

    /// <summary>Says what has led to a wrong answer, and by turns how to find the right one.</summary>
    protected void ExplainMistake(int answer)
    {
        if (WhyNot(answer) is { Length: > 0 } reason)
            Tell(reason).Forget();
    }

    /// <summary>Begins when all else that was said of the last mistake is cut off: it may be the same.</summary>
    private async Task Tell(string reason)
    {
        await Wait.NextFrame(Visit);
        SoundLoader.PlayFromKey(reason);
    }

    /// <summary>Whether the way is told from its first number on, and not only from the first landing.</summary>
    protected virtual bool RecallsStart => true;

    /// <summary>Heard with each number of the way back, if anything.</summary>
    protected virtual string RecallKey => "";

    /// <summary>The way once more: where it began, and where each hop has led.</summary>
    protected virtual async Task LookBack()
    {
        if (RecallsStart)
            await Recall(From);
        foreach (var (arc, number) in Line.Arcs.Zip(_landed))
        {
            TakeBack(arc);
            await Recall(number);
        }
    }

    /// <summary>What becomes of a hop when its landing is told once more.</summary>
    protected virtual void TakeBack(Node arc) => arc.Pulse(1.4f);

    /// <summary>Looks at an island, and says its number, which may have been hidden.</summary>
    private async Task Recall(int number)
    {
        await GoTo(islands[number]);
        islands[number].Number.Show(number);
        SoundLoader.PlaySfxFromKey(RecallKey);
        islands[number].Number.Node.Pulse(1.5f);
        await Pause(MathF.Max(LeastCount, SpokenNumber.Say(number)));
    }

    /// <summary>Looks at the end of the way while somebody tells what is there, and comes back.</summary>
    /// <param name="line">The key of what is said; empty where it is only seen.</param>
    protected async Task LookAhead(string line)
    {
        Follow(islands[To], TravelSeconds);
        prize?.Node.Pulse(1.3f, 1, 2);
        await Task.WhenAll(Say(line), Pause(TravelSeconds));
        await GoTo(Here, TravelSeconds);
    }

    /// <summary>With a little jump the hero turns to where the way leads.</summary>
    protected async Task TurnRound()
    {
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.c0161_02_jump03);
        hero.Node.LocalScale = new(System.Math.Sign(Stride), 1, 1);
        await hero.Node.JumpTo(hero.Node.Position, TurnHeight, TurnSeconds).Finished(Visit);
    }

    /// <summary>The hero holds what it has found, or only so much of it.</summary>
    protected void TakePrize(float size)
    {
        if (prize?.Sprite is not { Picture: { } thing } sprite)
            return;
        prize.Node.IsSwitchedOn = false;
        hero.Figure.Hold(size > 0 ? thing : null, size * thing.Size.Y / sprite.PixelsPerUnit);
    }

    /// <summary>The hero eats what it has found, bite by bite.</summary>
    protected async Task EatPrize()
    {
        for (var left = Bites - 1; left >= 0; left--)
        {
            hero.Figure.State.PlayOnce("eat");
            SoundLoader.PlaySfxFromKey(SumHops_SoundKey.ld401_02_eat);
            await Pause(0.3f);
            TakePrize((float)left / Bites);
            await Pause(0.4f);
        }
        hero.Figure.State.Set(0, "clear", loop: true);
    }

    /// <summary>The view rests where the whole way can be seen; else it goes along between its ends.</summary>
    protected override float ViewOf(float x)
    {
        var (one, other) = (islands[From].Node.Position.X, islands[To].Node.Position.X);
        return MathF.Abs(one - other) <= Whole ? (one + other) / 2 : System.Math.Clamp(x, MathF.Min(one, other) + Inside, MathF.Max(one, other) - Inside);
    }

    /// <summary>Ends when the view is there, and at once if it is there already.</summary>
    protected Task GoTo(Island island, float seconds = LookSeconds)
    {
        if (ViewOf(island.Node.Position.X) == Game.Screen.MainCamera!.Node.Position.X)
            return Task.CompletedTask;
        Follow(island, seconds);
        return Pause(seconds);
    }

    private int Number(Index part) => int.Parse(formula.Text.Split(' ')[part]);
}
