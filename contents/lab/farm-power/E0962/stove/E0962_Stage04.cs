namespace Tovana.Contents.Exp.E0962.Scripts;

/// <summary>The child feeds the stove with fuel: one piece, then two, then two more. Each time the room gets warmer, and everybody feels it.</summary>
public sealed class E0962_Stage04 : StageBase
{
    private const float GlowSeconds = 1, WarmSeconds = 2, FlameHeight = 130;

    private static readonly Round[] s_rounds =
    [
        new(1, E0962_SoundKey.FeedOne, E0962_SoundKey.e0962_fire_a, 0.35f, 12, E0962_SoundKey.WarmPaws),
        new(2, E0962_SoundKey.FeedTwo, E0962_SoundKey.e0962_fire_b, 0.65f, 17, E0962_SoundKey.WarmNose),
        new(2, E0962_SoundKey.FeedTwoMore, E0962_SoundKey.e0962_fire_c, 1, 22, E0962_SoundKey.WarmRoom),
    ];

    /// <summary>Who is cold at first.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];
    public IReadOnlyList<LoosePiece> fuels = [];
    public DropPlace stoveArea = null!;

    /// <summary>The red that the hot stove gets, and the small fire that burns in it from the beginning.</summary>
    public SpriteRenderer stoveRedImage = null!;
    public Flame fire = null!;
    public Thermometer thermometer = null!;

    /// <summary>On the stove: steam comes out when it is hot.</summary>
    public ParticleSystem steam = null!;
    public ParticleSystem particle_1 = null!;

    private int _allowed;

    protected override void OnCreate()
    {
        stoveRedImage.Color = Color.White.WithAlpha(0);
        stoveArea.Takes = _ => stoveArea.Pieces.Count < _allowed;
        foreach (var friend in friends)
            friend.State.Set(0, "shiver", loop: true);
        foreach (var fuel in fuels)
        {
            fuel.Dropped += drop => Count(drop.IsRight);
            fuel.Settled += () => Burn(fuel);
        }
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0962_SoundKey.BGM006);
        await Say(E0962_SoundKey.OnlyGrownUps);
        foreach (var round in s_rounds)
        {
            _allowed += round.Count;
            await Say(round.Task);
            OpenTurn();
            ShowHow();
            await Wait.Until(() => stoveArea.Pieces.Count == _allowed, Visit);
            CloseTurn();
            await Warm(round);
        }
        CompleteStage();
    }

    private void Count(bool isRight)
    {
        if (isRight)
            Hit();
    }

    private void Burn(LoosePiece fuel)
    {
        SoundLoader.PlaySfxFromKey(E0962_SoundKey.d0262_04_smalldown);
        particle_1.PlayOnce(fuel.Node.Position);
        fuel.Node.Get<Dung>()!.Cry("surprise");
        Flame.Add(fuel.Node, new(0, 10), FlameHeight, StoveRoom.FlameOrder);
    }

    private async Task Warm(Round round)
    {
        await Pause(GlowSeconds / 2);
        SoundLoader.PlaySfxFromKey(round.Sound);
        stoveRedImage.FadeTo(round.Glow, GlowSeconds);
        fire.Grow(1 + round.Glow, GlowSeconds);
        await thermometer.GoTo(round.Degrees, WarmSeconds);
        foreach (var friend in friends)
            friend.State.PlayOnce("clear");
        if (round.Glow == 1)
            steam.Play();
        await Say(round.Answer);
    }

    /// <param name="Count">How many pieces the stove gets.</param>
    /// <param name="Glow">How red it is then, up to 1.</param>
    /// <param name="Degrees">How warm the room is then.</param>
    private sealed record Round(int Count, string Task, string Sound, float Glow, float Degrees, string Answer);
}
