namespace Tovana.Contents.Math.MO511.Scripts;

/// <summary>The child draws lines between dice of two rows that make the number together.</summary>
public sealed class MO511_Stage : AskingStage
{
    private const float PenSeconds = 0.9f;

    public MO511_Dice[] dice = [];
    public LiveLine line = null!;

    /// <summary>The number to make, which a pen writes.</summary>
    public DrawnLines guide = null!;

    public int whole;

    protected override IEnumerable<Node> Choices => dice.Where(static one => !one.IsConnected).Select(static one => one.Node);

    /// <summary>Whoever waits sees which dice are left, and whoever draws beside them how a line is drawn.</summary>
    protected override Task ShowWay(CancellationToken token) => NoReactionGuide is { Hints: 0 } ? ShowNextMove(token) : base.ShowWay(token);

    protected override bool BeginsWithExample => IsFirstStage;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override async Task Run()
    {
        WrongPair.Learn(from one in dice from other in dice where one != other select (one.value, other.value), whole).Forget();
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MO511_SoundKey.c0761_pen1_1);
        await guide.Write(PenSeconds);
        GiveTask(task, guide.Node);
    }

    protected override void OnCreate()
    {
        foreach (var one in dice)
        {
            line.Add(one.Node);
            WhenTapped(one.Node, () => Touch(one));
        }
        line.AreMeant = static (from, to) => from != to;
        line.StartsAt = thing => !Of(thing).IsConnected;
        line.Joins = (from, to) => (Of(from), Of(to)) is var (first, second) && !first.IsConnected && !second.IsConnected
            && first.isTop != second.isTop && first.value + second.value == whole;
        line.Joined += (from, to) => Join(Of(from), Of(to)).Forget();
        line.Missed += (from, to) => Refuse(Of(from), to is null ? null : Of(to));
    }

    private void Refuse(MO511_Dice from, MO511_Dice? to)
    {
        SoundLoader.PlaySfxFromKey(MO511_SoundKey.mn618_poing_4);
        MissAndHelp();
        if (to is null)
            return;
        // Together they may well make the number.
        if (from.value + to.value == whole)
        {
            SoundLoader.PlayFromKeyIfNotSaying(MO511_SoundKey.HasPartner);
            return;
        }
        // Whoever waits now, or errs again, is asked for its partner.
        askedSum = $"{from.value} + ? = {whole}";
        SoundLoader.PlayFromKey(WrongPair.Tell(from.value, to.value, whole));
    }

    /// <summary>Whoever only touches two dice means a line between them; the first one is counted.</summary>
    private void Touch(MO511_Dice one)
    {
        if (line.Touch(one.Node))
            return;
        one.Node.Pulse(1.1f);
        SpokenNumber.Say(one.value);
    }

    private static MO511_Dice Of(Node thing) => thing.Get<MO511_Dice>()!;

    private async Task Join(MO511_Dice first, MO511_Dice second)
    {
        CloseTurn();
        Hit();
        // Whoever waits isn't asked for a die that has its partner.
        askedSum = "";
        foreach (var one in new[] { first, second })
        {
            one.Connect();
            Burst(one.Node);
        }
        SoundLoader.PlaySfxFromKey(MO511_SoundKey.mo680_11_success_01);
        SoundLoader.PlaySfxFromKey(MO511_SoundKey.mn417_stepclear_2);
        if (Choices.Any())
        {
            await TellSum(first, second);
            ReopenTurn();
            return;
        }
        await TellSum(first, second);
        await CompleteStage(MO511_SoundKey.mn401_02_stageclear);
    }

    private async Task TellSum(MO511_Dice first, MO511_Dice second)
    {
        await Pause(0.6f);
        var (top, bottom) = first.isTop ? (first, second) : (second, first);
        await Explain($"{top.value} + {bottom.value} = {whole}", top.Node, bottom.Node, guide.Node);
    }
}
