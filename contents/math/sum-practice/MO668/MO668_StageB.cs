namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>Larger numbers, below each other: the ones are found at once, the tens in a cloud.</summary>
public class MO668_StageB : MO668_Stage
{
    protected const int One = 1;

    private const int Ten = 10;

    public ColumnFormula column = null!;
    public MO668_Cloud tensCloud = null!;

    /// <summary>Bigger ones may stand there pale.</summary>
    protected override string BiggestTask => MO668_SoundKey.BiggestBright;

    protected override void OnCreate()
    {
        base.OnCreate();
        column.Reveal();
        foreach (var digit in new[] { One, Ten })
            Digits(digit)[sum.Unknown].Show(TileLook.Asked);
    }

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        PointOut();
    }

    protected override async Task RepeatTask(CancellationToken token)
    {
        await base.RepeatTask(token);
        PointOut();
    }

    protected override async Task Solve()
    {
        // The line waits: its numbers aren't among those to choose from.
        SetPale(Numbers, true);
        await Look(One, MO668_SoundKey.kr_mo668_na7_07);
        await FindOnes(sum.Of(One), Digits(One));
        await Look(Ten, MO668_SoundKey.kr_mo668_na7_08);
        await Think(tensCloud, sum.Of(Ten), Digits(Ten));
        await Close(tensCloud, Ten);
        await Tell(MO668_SoundKey.Found, Digits(Ten));
        // All is found: both once more, before the whole sum.
        SoundLoader.PlayFromKey(MO668_SoundKey.MM413_pluck_4);
        SetPale(Digits(One), false);
        foreach (var digit in new[] { One, Ten })
            await Explain(sum.Of(digit).Text, Nodes(Digits(digit)));
        SetPale(Numbers, false);
    }

    /// <param name="ones">The ones of all numbers, from above.</param>
    protected virtual async Task FindOnes(MO668_Sum part, NumberBox[] ones)
    {
        HearBrought(part.Question, [ones[sum.Unknown]], [ones[sum.KnownAt], ones[sum.WholeAt]]);
        await Find(MO668_SoundKey.MissingBright, ones[sum.Unknown]);
        Mark(One, TileLook.Plain);
        await Tell(part.Text, ones);
    }

    /// <summary>The digits look as before, and the cloud goes.</summary>
    protected virtual Task Close(MO668_Cloud cloud, int digit)
    {
        Mark(digit, TileLook.Plain);
        return cloud.Hide();
    }

    /// <summary>The digit that was found swells while something is said of it.</summary>
    protected Task Tell(string line, NumberBox[] digits)
    {
        digits[sum.Unknown].Node.Pulse(1.2f, 1, times: 2);
        return Say(line);
    }

    /// <summary>Among so many digits, the one to be touched swells as the hand comes.</summary>
    private void PointOut()
    {
        foreach (var asked in Node.FindAll<NumberBox>().Where(static box => box.IsAsked))
            asked.Node.Pulse(1.1f, 1);
    }

    private static Node[] Nodes(NumberBox[] boxes) => [.. boxes.Select(static box => box.Node)];

    /// <summary>Only the ones count now, or only the tens: they are asked for.</summary>
    private async Task Look(int digit, string line)
    {
        Show(digit);
        Mark(digit, TileLook.Marked);
        foreach (var box in Digits(digit))
            box.Node.Pulse(1.2f, 1);
        await Say(line);
        await Explain(sum.Of(digit).Question, Nodes(Digits(digit)));
    }

    private void Show(int digit)
    {
        SetPale(Digits(digit), false);
        SetPale(Digits(One + Ten - digit), true);
    }

    /// <summary>The digits that are known light up as long as it is about them.</summary>
    private void Mark(int digit, TileLook look)
    {
        foreach (var box in Digits(digit).Where(static box => box.Look != TileLook.Asked))
            box.Show(look);
    }

    private static void SetPale(NumberBox[] boxes, bool isPale)
    {
        foreach (var box in boxes)
            box.SetPale(isPale);
    }

    private NumberBox[] Digits(int digit) => [.. column.Questions.Concat<NumberBox>(column.Answers).Where(box => box.Digit == digit)];
}
