namespace Tovana.Contents.Exp.E0562;

/// <summary>The processor is so quick that it hops.</summary>
public sealed class E0562_Interactive2_CPU : E0562_Interactive2_Base
{
    private const int Hops = 2;
    private const float HopHeight = 130, HopSeconds = 0.7f, CrouchSeconds = 0.7f;

    private static readonly Vector2 s_crouch = new(0.1f, -0.16f);

    public SkeletonRenderer processor = null!;

    /// <summary>What it is thinking about.</summary>
    public ParticleSystem numbers = null!;

    private readonly Sayings _lines = new(E0562_SoundKey.kr_E0562_cpu_na_6, E0562_SoundKey.kr_E0562_cpu_na_7, E0562_SoundKey.kr_E0562_cpu_na_8, E0562_SoundKey.kr_E0562_cpu_na_9);

    protected override string Request => E0562_SoundKey.kr_E0562_po_22;

    protected override Task Introduce() => Say(E0562_SoundKey.Inside);

    protected override Task Tell() => Task.WhenAll(Say(_lines.Next()), Hop());

    private async Task Hop()
    {
        numbers.PlayOnce();
        var feet = processor.Node.Position;
        for (var hop = 0; hop < Hops; hop++)
        {
            processor.Node.PunchScale(s_crouch, CrouchSeconds);
            await Pause(CrouchSeconds);
            SoundLoader.PlaySfxFromKey(E0562_SoundKey.e0562_jump_2);
            processor.Node.JumpTo(feet, HopHeight, HopSeconds);
            await Pause(HopSeconds);
        }
    }
}
