namespace Tovana.Contents.Math.MM645.Scripts;

/// <summary>The child pours juice into two glasses. Then the marks are counted, and the fairy says where there is more.</summary>
public sealed class MM645_Stage : AskingStage
{
    private const float SignAbove = 62, UntilNear = 0.5f, UntilSign = 1.3f, UntilLook = 1.2f, UntilLookAgain = 1, UntilLitre = 0.7f, BoardSeconds = 1.2f, EndSeconds = 2;

    private const int Litre = 1000;

    /// <summary>The fairy, both glasses, and the signs above them.</summary>
    private static readonly CameraStop s_near = new(new(50, 85), 400, Seconds: 0.5f);

    public SkeletonRenderer character = null!;
    public Bottle[] potions = [];

    /// <summary>From the left.</summary>
    public MeasuringGlass[] beakers = [];
    public LevelLine[] lines = [];

    public ParticleSystem correct = null!;

    /// <summary>They sparkle where something is told that one should look at, like a thousand millilitres that become a litre.</summary>
    public ParticleSystem stars = null!;

    /// <summary>What both glasses make together, where that is told in the end.</summary>
    public Node? total;

    /// <summary>For each amount the key of what is said, and how long one looks at each mark up to there.</summary>
    public Dictionary<int, (string Line, float MarkSeconds)> amounts = [];

    /// <summary>The keys of what is said before the marks are counted, if anything, of both amounts once more, and of how they compare.</summary>
    public string counting = "", amountsOfBoth = "", comparison = "";

    protected override bool CountsSlips => true;

    /// <summary>Each bottle may go into each glass.</summary>
    protected override bool IsAllRight => true;

    protected override async Task Run()
    {
        var isPoured = Node.Add<PouringTable>(table =>
        {
            (table.bottles, table.glasses, table.friend, table.Poured) = (potions, beakers, character, React);
            (table.takeSound, table.pourSound, table.doneSound) = (MM645_SoundKey.mo503_03_touch, MM645_SoundKey.mn413_juice_02, MM645_SoundKey.mm412_03_complete_02);
            (table.wrongSound, table.poursAlone) = (MM645_SoundKey.c0462_14_boing, true);
        }).PourAll(this, task, Visit);
        foreach (var beaker in beakers)
            beaker.Node.Pulse(1.1f, 0.7f, 2);
        // Each bottle may go into each glass: the hand gives nothing away.
        ShowStep();
        await isPoured;
        await (counting.Length > 0 ? Say(counting) : Pause(UntilNear));
        foreach (var bottle in potions)
            bottle.Node.ExFadeActive(false, 0.4f);
        var camera = Game.Screen.MainCamera!;
        await camera.GoTo(s_near.On(camera.Aspect)).Finished(Visit);
        if (total is null)
            await CountMarks();
        else
            await Add(total);
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.mn417_stageclear_2);
        character.State.Set(0, "clear", loop: true);
        await Pause(EndSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        if (total is not null)
            total.IsSwitchedOn = false;
    }

    /// <summary>Where one bottle is for both glasses, the child hears that there is something left.</summary>
    private async Task React(Bottle bottle, MeasuringGlass glass)
    {
        character.State.PlayOnce("correct");
        correct.PlayOnce(glass.LevelOf(glass.Amount));
        if (bottle.Amount <= 0)
            return;
        var told = Explain(task = MM645_SoundKey.kr_mm645_fch7_27, bottle.Node);
        // The child's turn goes on by then.
        await Pause(0.1f);
        ShowStep();
        await told;
    }

    private async Task CountMarks()
    {
        foreach (var (glass, line) in beakers.Zip(lines))
        {
            var amount = AmountOf(glass);
            var (told, markSeconds) = amounts[amount];
            await glass.Scale!.CountTo(amount, markSeconds, Visit, static mark => SpokenNumber.Say(mark));
            SoundLoader.PlaySfxFromKey(MM645_SoundKey.Level);
            await line.DrawIn(glass, amount, 0.4f, Visit);
            var said = Say(told);
            await Pause(UntilSign);
            Tell(line, glass, $"{amount} ml");
            await said;
        }
        foreach (var (glass, line) in beakers.Zip(lines).Where(static pair => AmountOf(pair.First) >= Litre))
            await BecomeLitre(glass, line);
        var bySize = beakers.Zip(lines).OrderByDescending(static pair => pair.First.Amount).ToArray();
        await Explain(amountsOfBoth, [.. bySize.SelectMany(static pair => new[] { pair.First.Node, pair.Second.Told! })]);
        await StepBack();
        await Explain(comparison, [.. bySize.Select(static pair => pair.First.Node)]);
    }

    /// <summary>The sign changes while she says so.</summary>
    private async Task BecomeLitre(MeasuringGlass glass, LevelLine line)
    {
        var said = Say(MM645_SoundKey.kr_mm645_fch7_24);
        foreach (var wait in new[] { UntilLook, UntilLookAgain })
        {
            await Pause(wait);
            stars.PlayOnce(SignOf(glass));
        }
        await Pause(UntilLitre);
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.c0562_go_2_2);
        stars.PlayOnce(SignOf(glass));
        Tell(line, glass, Measures.Volume(AmountOf(glass)));
        await said;
    }

    private async Task Add(Node sum)
    {
        var seconds = SoundLoader.PlayFromKey(MM645_SoundKey.kr_mm645_fch7_28);
        foreach (var (glass, line) in beakers.Zip(lines))
        {
            Tell(line, glass, Measures.Volume((int)glass.Amount));
            glass.Node.Pulse(1.2f);
            await Pause(seconds / beakers.Length);
        }
        // The board says it all now.
        foreach (var line in lines)
            line.Clear();
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.c0562_go_2_2);
        stars.PlayOnce(sum.Position);
        PopUp(sum);
        await Pause(BoardSeconds);
        await Task.WhenAll(Say(MM645_SoundKey.kr_mm645_fch7_29), StepBack());
    }

    private Task StepBack() => Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0.5f)).Finished(Visit);

    private static int AmountOf(MeasuringGlass glass) => (int)MathF.Round(glass.Amount);

    private static void Tell(LevelLine line, MeasuringGlass glass, string amount) =>
        line.Tell(amount, SignOf(glass).AsVector2());

    private static Vector3 SignOf(MeasuringGlass glass) => glass.Node.Position + new Vector3(0, glass.Look.Height + SignAbove, 0);
}
