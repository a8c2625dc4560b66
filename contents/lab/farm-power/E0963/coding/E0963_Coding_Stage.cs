namespace Tovana.Contents.Exp.E0963;

/// <summary>A tube lets dung fall into a tank, as the child tells it to, until the tank is full to the top.</summary>
public sealed class E0963_Coding_Stage : ColumnStage, IShowsOnCard
{
    private const float PoopSize = 0.29f, SqueezeSeconds = 0.35f, SplatSize = 4.5f, SplatSeconds = 0.35f, SplatStays = 1, GoSeconds = 0.5f, PartySeconds = 5, BreathSeconds = 1;
    private const int PoopOrder = 20, SplatOrder = 700;

    /// <summary>The key of what is said when the tank is full.</summary>
    public string clearNarrationKey = "";
    public SkeletonRenderer dozo = null!;
    public ParticleSystem completeParticle = null!;

    /// <summary>The lump that found no room, as long as one hears about it.</summary>
    private Node? _splat;

    public E0963_Coding_Stage() => (moving, stumble) = (E0963_SoundKey.e0963_tilemove, E0963_SoundKey.c0263_11_blockfail);

    Node? IShowsOnCard.OnCard => columns.Node;

    protected override bool SmokesAfterFailure => true;

    /// <summary>Whoever sees gaps first hears about them later. The blocks stay until then: once the child may build again, somebody would ask for the task.</summary>
    protected override bool AsksEachTime => true;

    protected override float SecondsToSee => Fault == ColumnFault.GapsLeft ? 2 * BreathSeconds : base.SecondsToSee;

    /// <summary>Whoever misses a gap hears where the tube has to be.</summary>
    protected override string WhyNot => Fault == ColumnFault.ColumnFull && columns.Gaps > 0 && !HasFilledColumn ? E0963_SoundKey.NotOverAGap : base.WhyNot;

    protected override Node MakePiece()
    {
        var piece = new Node("piece", Node);
        Dung.Add(piece, new(0, -columns.cell.Y / 2), Game.Random.Range(0, Dung.Kinds), PoopSize, PoopOrder);
        return piece;
    }

    protected override async Task Release(CancellationToken run)
    {
        mover.PunchScale(new Vector2(0.1f, -0.16f));
        await Wait.Seconds(SqueezeSeconds, run);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_gun_b);
    }

    protected override void Land(Node piece)
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_fall);
        piece.Find<Dung>()!.Cry();
    }

    /// <summary>What finds no room flies towards whoever looks on, and is still there when one hears why.</summary>
    protected override async Task Overflow(Node piece, CancellationToken run)
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_poophit);
        var dung = piece.Find<Dung>()!;
        dung.Figure.SortingOrder = SplatOrder;
        dung.Cry("surprise");
        piece.MoveTo(new Vector3(0, -60, 0), SplatSeconds);
        await piece.ScaleTo(SplatSize, SplatSeconds).Finished(run);
        await Wait.Seconds(SplatStays, run);
        _splat = piece;
    }

    /// <summary>The child sees for itself that the tank isn't full, before it hears it.</summary>
    protected override async Task Fail()
    {
        var number = WrongNumber;
        dozo.State.PlayOnce("wrong");
        Startle().Forget();
        if (Fault == ColumnFault.GapsLeft)
        {
            await Pause(BreathSeconds);
            SoundLoader.PlaySfxFromKey(stumble);
            await Pause(BreathSeconds);
        }
        await (number is null ? base.Fail() : Explain(number, knowsWay: true));
        if (_splat is not { } splat)
            return;
        _splat = null;
        await splat.ExFadeActive(false, GoSeconds).Finished(Visit);
        splat.Destroy();
    }

    protected override async Task Succeed()
    {
        await Pause(BreathSeconds);
        LetAll("dance", isLoop: true);
        dozo.State.Set(0, "clap", loop: true);
        await Praise(clearNarrationKey);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.mn509_01_clear);
        completeParticle.PlayOnce(columns.Node.Position);
        await Pause(PartySeconds);
        CompleteStage();
    }

    private async Task Startle()
    {
        await Pause(BreathSeconds);
        LetAll("surprise", isLoop: false);
    }

    private void LetAll(string animation, bool isLoop)
    {
        foreach (var piece in columns.Pieces)
        {
            var state = piece.Find<Dung>()!.Figure.State;
            state.Set(0, animation, loop: isLoop);
            if (!isLoop)
                state.Add(0, "idle", loop: true);
        }
    }
}
