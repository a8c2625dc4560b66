namespace Tovana.Contents.Exp.E0563;

/// <summary>All five apps are on the screen. Each tells what it is for.</summary>
public sealed class E0563_Interactive3 : StageBase
{
    private const float LeastSeconds = 0.5f, SecondsAfterSound = 0.5f, ClapperSeconds = 0.2f, HopSeconds = 0.5f, EdgeSize = 185, EdgeSwelling = 1.06f, EdgeSeconds = 1;
    private const int Swellings = 1000;

    public TellingThings telling = null!;

    /// <summary>Which app each icon stands for, and what flies out of it.</summary>
    public IReadOnlyDictionary<Node, (IconType App, ParticleSystem Effect)> TouchItem = new Dictionary<Node, (IconType, ParticleSystem)>();

    public E0563_Interactive3() => noReactionGuideInterval = Hesitation.Short;

    protected override async Task Run()
    {
        SoundLoader.PlayFromKey(E0563_SoundKey.kr_E0563_py_04);
        await telling.Explore(Tell, E0563_SoundKey.kr_E0563_py_04, Visit);
        CompleteStage();
    }

    /// <summary>Its edge shines until it has told all.</summary>
    private async Task Tell(Node icon)
    {
        var edge = icon.Picture(Apps.Edge, default, EdgeSize, icon.Get<SpriteRenderer>()!.SortingOrder - 1).Node;
        edge.Pulse(EdgeSwelling, EdgeSeconds, Swellings);
        try
        {
            await Tell(icon, TouchItem[icon].App, TouchItem[icon].Effect);
        }
        finally
        {
            edge.Destroy();
        }
    }

    private async Task Tell(Node icon, IconType app, ParticleSystem effect)
    {
        // One sees the clapper before one hears it.
        if (app == IconType.Movie)
        {
            icon.Pulse(length: ClapperSeconds);
            await Pause(ClapperSeconds);
        }
        var seconds = MathF.Max(SoundLoader.PlaySfxFromKey(Apps.SoundOf(app)), LeastSeconds) + SecondsAfterSound;
        icon.Pulse(length: HopSeconds, times: (int)(seconds / HopSeconds));
        effect.PlayOnce(icon.Position, seconds);
        await Pause(seconds);
        await Say(app switch
        {
            IconType.Bimo => E0563_SoundKey.kr_E0563_bi_01,
            IconType.Message => E0563_SoundKey.kr_E0563_py_05,
            IconType.Movie => E0563_SoundKey.kr_E0563_bi_02,
            IconType.Music => E0563_SoundKey.kr_E0563_py_06,
            _ => E0563_SoundKey.kr_E0563_bi_03,
        });
    }
}
