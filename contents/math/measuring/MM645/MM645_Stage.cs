namespace Tovana.Contents.Math.MM645.Scripts;

/// <summary>The child pours juice into two glasses. Then the marks are counted, and the fairy says where there is more.</summary>
public sealed class MM645_Stage : AskingStage
{
    private const float SignAbove = 62, MarkSeconds = 0.8f, UntilSign = 1.3f, UntilLook = 0.5f, UntilLookAgain = 1, UntilLitre = 0.9f, BoardSeconds = 1.2f;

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

    /// <summary>The keys of what is said for each amount, of both once more, and of how they compare.</summary>
    public Dictionary<int, string> amounts = [];
    public string amountsOfBoth = "", comparison = "";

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
        if (total is null)
            await Say(MM645_SoundKey.kr_mm645_fch7_16);
        await Game.Screen.MainCamera!.GoTo(s_near).Finished(Visit);
        if (total is null)
            await CountMarks();
        else
            await Add(total);
        SoundLoader.PlaySfxFromKey(MM645_SoundKey.mn417_stageclear_2);
        character.State.Set(0, "clear", loop: true);
        await Pause(1.5f);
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
            var amount = (int)MathF.Round(glass.Amount);
            await glass.Scale!.CountTo(amount, MarkSeconds, Visit, static _ => SoundLoader.PlaySfxFromKey(MM645_SoundKey.Mark));
            SoundLoader.PlaySfxFromKey(MM645_SoundKey.Level);
            await line.DrawIn(glass, amount, 0.4f, Visit);
            var said = Say(amounts[amount]);
            await Pause(UntilSign);
            Tell(line, glass, $"{amount} ml");
            if (amount >= Litre)
            {
                // It becomes one while she says so.
                foreach (var wait in new[] { UntilLook, UntilLookAgain })
                {
                    await Pause(wait);
                    stars.PlayOnce(SignOf(glass));
                }
                await Pause(UntilLitre);
                SoundLoader.PlaySfxFromKey(MM645_SoundKey.c0562_go_2_2);
                stars.PlayOnce(SignOf(glass));
                Tell(line, glass, Measures.Volume(amount));
            }
            await said;
        }
        var bySize = beakers.Zip(lines).OrderByDescending(static pair => pair.First.Amount).ToArray();
        await Explain(amountsOfBoth, [.. bySize.SelectMany(static pair => new[] { pair.First.Node, pair.Second.Told! })]);
        await StepBack();
        await Explain(comparison, [.. bySize.Select(static pair => pair.First.Node)]);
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

    private static void Tell(LevelLine line, MeasuringGlass glass, string amount) =>
        line.Tell(amount, SignOf(glass).AsVector2());

    private static Vector3 SignOf(MeasuringGlass glass) => glass.Node.Position + new Vector3(0, glass.Look.Height + SignAbove, 0);
}
