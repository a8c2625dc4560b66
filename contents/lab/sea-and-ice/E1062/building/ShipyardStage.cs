namespace Tovana.Contents.Exp.E1062;

/// <summary>The ship gets its next parts. There is just one at a time, so nothing can be wrong but the place.</summary>
public abstract class ShipyardStage : PartStage, IShowsOnCard
{
    protected const float BreathSeconds = 0.5f;

    private const float SmallAtFirst = 0.7f, GrowSeconds = 0.95f;

    private static readonly string[] s_help = [E1062_SoundKey.kr_E1062_pong_01, E1062_SoundKey.kr_E1062_pong_02, E1062_SoundKey.kr_E1062_pong_03];

    private readonly MissHelp _help = new();

    public Ride ship = null!;

    Node? IShowsOnCard.OnCard => null;

    /// <summary>The card shows the plan, on which it is whole.</summary>
    bool IShowsOnCard.IsWorthShowing => false;

    protected override PartSounds Sounds { get; } = new(E1062_SoundKey.c0162_02_maptile_02, E1062_SoundKey.Down, E1062_SoundKey.e0162_04_wheel, E1062_SoundKey.mn509_01_clear);

    /// <summary>A part has found its place before the ship moves it.</summary>
    protected override float SparksAfter => GrowSeconds;

    protected override async Task Come()
    {
        SoundLoader.PlayBgm(E1062_SoundKey.BGM009);
        foreach (var choice in choices)
        {
            var piece = choice.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1062_SoundKey.Pop);
            piece.Settled += () => Grow(piece.Place!.Node.Parent!);
        }
        await Pause(BreathSeconds);
        if (hi.Length > 0)
            await Say(hi);
    }

    protected override Task Leave()
    {
        SoundLoader.StopBGM();
        return Task.CompletedTask;
    }

    /// <summary>Lets the ship do something, to be seen and heard, and ends with it.</summary>
    protected async Task Try(string movement, string sound, float seconds)
    {
        ship.Front.State.Set(0, movement, loop: true);
        SoundLoader.PlaySfxFromKey(sound);
        await Pause(seconds);
        ship.Front.State.Set(0, "idle", loop: true);
    }

    /// <summary>The part springs into its true size where it belongs.</summary>
    private static void Grow(Node part)
    {
        part.LocalScale = new(SmallAtFirst);
        part.ScaleTo(1, GrowSeconds).Ease(Ease.OutElastic);
    }

    /// <summary>Nothing can be wrong but the place.</summary>
    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(E1062_SoundKey.Down);
        Act("curious");
        _help.Offer(Game.Random.Pick(s_help));
    }
}
