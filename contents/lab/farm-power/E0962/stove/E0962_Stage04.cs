namespace Tovana.Contents.Exp.E0962.Scripts;

/// <summary>The child feeds the stove with fuel: one piece, then two, then two more. Each time the room gets warmer, and everybody feels it.</summary>
public sealed class E0962_Stage04 : StageBase
{
    private const float GlowSeconds = 1, WarmSeconds = 2, FlameHeight = 130, CartAway = 700, CartSeconds = 3, BlinkSize = 1.15f, BlinkSeconds = 0.25f, FlashSeconds = 0.5f, PatientSeconds = 45;
    private const int Flashes = 3;

    private static readonly PictureFilter s_brightEdge = PictureFilter.Outline(Colors.Yellow, 7);

    private static readonly Round[] s_rounds =
    [
        new(1, E0962_SoundKey.FeedOne, E0962_SoundKey.e0962_fire_a, 0.5f, 12, E0962_SoundKey.WarmPaws),
        new(2, E0962_SoundKey.FeedTwo, E0962_SoundKey.e0962_fire_b, 1, 17, E0962_SoundKey.WarmNose),
        new(2, E0962_SoundKey.FeedTwoMore, E0962_SoundKey.e0962_fire_c, 1, 22, E0962_SoundKey.WarmRoom),
    ];

    /// <summary>Puts the fuel into the stove.</summary>
    public SkeletonRenderer farmer = null!;

    /// <summary>Who is cold at first.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];
    public IReadOnlyList<LoosePiece> fuels = [];
    public DropPlace stoveArea = null!;

    /// <summary>The cart on which the fuel lies, from the bottom of the heap up. It is rolled away in the end.</summary>
    public Node CartTransform = null!;
    public IReadOnlyList<Vector2> places = [];

    /// <summary>The red that the hot stove gets, and the small fire that burns in it from the beginning.</summary>
    public SpriteRenderer stoveRedImage = null!;
    public Flame fire = null!;
    public Thermometer thermometer = null!;

    /// <summary>On the stove: steam comes out when it is hot.</summary>
    public ParticleSystem steam = null!;
    public ParticleSystem particle_1 = null!;

    private List<LoosePiece> _heap = [];
    private int _allowed;
    private bool _isDark;
    private double _touched;

    private bool IsFed => stoveArea.Pieces.Count == _allowed;

    protected override void OnCreate()
    {
        stoveRedImage.Color = Color.White.WithAlpha(0);
        stoveArea.Takes = _ => stoveArea.Pieces.Count < _allowed;
        foreach (var friend in friends)
            friend.State.Set(0, "shiver", loop: true);
        _heap = [.. fuels];
        foreach (var fuel in fuels)
        {
            fuel.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(E0962_SoundKey.c0262_01_waterpop);
                FillGap(fuel);
            };
            fuel.OnEndDragEvent += (_, _) => _touched = Game.Clock.Time;
            fuel.Dropped += Count;
            fuel.Sounds("", Dung.Falls);
            fuel.Settled += () => Burn(fuel);
        }
    }

    /// <summary>What can be taken now has a bright edge.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        foreach (var fuel in fuels)
            fuel.Node.Get<Dung>()!.Figure.Filter = !_isDark && Interact is { CanInteract: true } && fuel.Place is null ? s_brightEdge : null;
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0962_SoundKey.BGM006);
        foreach (var round in s_rounds)
        {
            _allowed += round.Count;
            Blink().Forget();
            if (round == s_rounds[0])
                Flash().Forget();
            GiveTask(round.Task);
            ShowHow();
            _touched = Game.Clock.Time;
            await Wait.Until(() => IsFed || (round == s_rounds[^1] && Game.Clock.Time > _touched + PatientSeconds && !fuels.Any(static fuel => fuel.IsDragging)), Visit);
            // Nobody asks any more for what is still missing in the end, but until the cart is gone it can be brought.
            if (IsFed)
                CloseTurn();
            else
                NoReactionGuide?.StopDelayGuide();
            if (round == s_rounds[^1])
                CartTransform.MoveBy(new(0, -CartAway), CartSeconds).Ease(Ease.InQuad).OnComplete(CloseTurn);
            await Warm(round);
        }
        CompleteStage();
    }

    /// <summary>The first time the edges flash, so that one sees where the fuel is.</summary>
    private async Task Flash()
    {
        for (var i = 0; i < 2 * Flashes; i++)
        {
            _isDark = i % 2 == 1;
            await Pause(FlashSeconds);
        }
        _isDark = false;
    }

    /// <summary>What is left on the cart swells one after the other.</summary>
    private async Task Blink()
    {
        foreach (var fuel in fuels.Where(static fuel => fuel.Place is null))
        {
            fuel.Node.Pulse(BlinkSize);
            await Pause(BlinkSeconds);
        }
    }

    /// <summary>The highest piece falls to where one was taken. If that comes back, it lies on top.</summary>
    private void FillGap(LoosePiece taken)
    {
        var (gap, top) = (_heap.IndexOf(taken), _heap.Count - 1);
        (_heap[gap], _heap[top]) = (_heap[top], taken);
        taken.KeepHome(new(places[top], 0));
        if (gap == top)
            return;
        _heap[gap].GlideTo(new(places[gap], 0), Ease.InQuad);
    }

    private void Count(Drop drop)
    {
        if (!drop.IsRight)
            return;
        var place = drop.Piece.Node.Position.AsVector2();
        // It comes into her hands first, and whoever has reached for the fire hears why.
        if (stoveRedImage.Bounds.Contains(place) && !farmer.Bounds.Contains(place))
            SoundLoader.PlayFromKey(E0962_SoundKey.TooHot);
        _heap.Remove(drop.Piece);
        farmer.State.PlayOnce("throw");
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
        await Pause(StoveFuel.Seconds);
        SoundLoader.PlaySfxFromKey(round.Sound);
        stoveRedImage.FadeTo(round.Glow, GlowSeconds);
        fire.Grow(1 + ((float)_allowed / s_rounds.Sum(static each => each.Count)), GlowSeconds);
        await thermometer.GoTo(round.Degrees, WarmSeconds);
        foreach (var friend in friends)
            friend.State.PlayOnce("clear");
        if (round == s_rounds[^1])
            steam.Play();
        await Say(round.Answer);
    }

    /// <param name="Count">How many pieces the stove gets.</param>
    /// <param name="Glow">How red it is then, up to 1.</param>
    /// <param name="Degrees">How warm the room is then.</param>
    private sealed record Round(int Count, string Task, string Sound, float Glow, float Degrees, string Answer);
}
