namespace Tovana.Contents.Math.MS415;

/// <summary>The child closes two mirrors more and more, and sees more and more flowers.</summary>
public sealed class MS415_AngleStage : StageBase
{
    private const float TurnSeconds = 1.333f;

    /// <summary>Between 120 and 60 degrees as many flowers are seen as fit into a full turn.</summary>
    private static readonly (int Flowers, string Line)[] s_steps =
    [
        (3, MS415_SoundKey.kr_ms415_na4_07),
        (4, MS415_SoundKey.kr_ms415_na4_09),
        (5, MS415_SoundKey.kr_ms415_na4_10),
        (6, MS415_SoundKey.kr_ms415_na4_11),
    ];

    public SkeletonRenderer fairy = null!;
    public Mirrors mirrors = null!;

    /// <summary>Both mirrors, seen from above. They turn about the corner in which they meet.</summary>
    public Node[] leaves = [];

    /// <summary>What one sees in them. Whoever touches a flower there has touched a mirror, too.</summary>
    public Node glass = null!;

    /// <summary>The numbers on the flowers, as far as one can count.</summary>
    public Node[] numbers = [];

    /// <summary>How far from the corner the flower lies.</summary>
    public float distance;
    public ParticleSystem twinkle = null!;

    protected override async Task Run()
    {
        TellAndAsk(async () =>
        {
            await Say(MS415_SoundKey.kr_ms415_na4_03);
            await Say(MS415_SoundKey.kr_ms415_fch7_01_02);
        }, MS415_SoundKey.kr_ms415_na4_05, leaves);
        await Choose([.. leaves, glass], MS415_SoundKey.kr_ms415_na4_05);
        foreach (var (flowers, line) in s_steps)
        {
            await Close(flowers);
            await Say(line);
            if (flowers < s_steps[^1].Flowers)
                await AskForMore();
        }
        fairy.State.PlayOnce("clear");
        await Say(MS415_SoundKey.kr_ms415_na4_13);
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.c0761_cloth4_1);
        twinkle.PlayOnce(mirrors.Node.Position);
        await Pause(3);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        Open(mirrors.Angle);
        foreach (var number in numbers)
            number.IsSwitchedOn = false;
    }

    private Task AskForMore()
    {
        BeginTask(MS415_SoundKey.kr_ms415_na4_08);
        var chosen = Choose([.. leaves, glass], MS415_SoundKey.kr_ms415_na4_08);
        ShowStep();
        return chosen;
    }

    private void Open(float angle)
    {
        mirrors.Angle = angle;
        foreach (var (leaf, side) in leaves.Zip([-1, 1]))
            leaf.LocalAngles = new(0, 0, mirrors.Heading + (side * angle / 2));
    }

    private async Task Close(int flowers)
    {
        foreach (var number in numbers)
            number.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.ms609_jewel_drag_01);
        SoundLoader.PlaySfxFromKey(MS415_SoundKey.ms604_drag);
        fairy.State.PlayOnce("correct");
        Tween.Between(mirrors.Angle, 360f / flowers, TurnSeconds, Open).Ease(Ease.InOutQuad).On(mirrors);
        await Pause(TurnSeconds);
        await Count(flowers);
    }

    /// <summary>The real one is the first, and the others follow with the clock.</summary>
    private async Task Count(int flowers)
    {
        foreach (var (i, number) in numbers.Take(flowers).Index())
        {
            number.Position = mirrors.Node.Position + new Vector3(Angles.Towards(mirrors.Heading - (360f * i / flowers)) * distance, 0);
            number.IsSwitchedOn = true;
            number.Pulse(1.3f);
            await Pause(SpokenNumber.Say(i + 1));
        }
    }
}
