namespace Tovana.Contents.Coding.C0464;

/// <summary>With each right step a crop comes out of the ground, and the load on the back grows. At the end it falls into a basket.</summary>
public sealed class C0464_Stage : CalmWalkStage
{
    private const float JumpSeconds = 0.45f, PullSeconds = 0.2f, EmptySeconds = 0.16f, CropSize = 0.55f, LookSeconds = 1, FadeSeconds = 0.3f;

    /// <summary>What grows on the way, in the order in which one comes there.</summary>
    public IReadOnlyList<Plant> roadObjs = [];

    public Load load = null!;

    /// <summary>Waits at the end of the way.</summary>
    public SpriteRenderer basket = null!;

    /// <summary>What is pulled up here.</summary>
    public Picture crop = null!;

    /// <summary>He comes near, and is glad.</summary>
    public ProgrammingGuide spineGuide = null!;

    /// <summary>The key of the praise.</summary>
    public string clear = "";

    private ParticleSystem _soil = null!, _clear = null!;

    public C0464_Stage() => (moving, stumble, appears, hintSound, goalComesLast) = (C0464_SoundKey.PawnMove, C0464_SoundKey.PawnFail, Coding_SoundKey.PawnAppear, Coding_SoundKey.PlayButtonClick, true);

    protected override float StepSeconds => 0.7f;

    /// <summary>What comes twice are two arrows: a frame that has only the first one leads straight on.</summary>
    protected override string WhyNot => answer is [{ Inside.Count: 2 }] && Fault == WalkFault.MissedTurn && Commands.Take(2).Distinct().Count() == 1 ? C0464_SoundKey.OnlyOneArrow
        : this.StartsOverTooSoon() ? C0464_SoundKey.PartIsLonger
        : base.WhyNot;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_soil, _clear) = (Node.Effect(FieldPictures.Crumbs), Node.Effect(Particles.Clear));
    }

    /// <summary>One sees the first field for a moment before anybody speaks.</summary>
    protected override async Task Run()
    {
        if (IsFirstStage)
            await Pause(LookSeconds);
        await base.Run();
    }

    protected override async Task GoTo(int tile, CancellationToken run)
    {
        load.Turn(tiles[tile].Node.Position - tiles[tile - 1].Node.Position);
        await base.GoTo(tile, run);
        PullUp(roadObjs[tile - 1]).Forget();
        await Wait.Seconds(PullSeconds, run);
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        foreach (var plant in roadObjs)
            plant.GrowAgain();
        load.StackSize = 0;
        load.Turn(default);
    }

    protected override async Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(C0464_SoundKey.GoalParticle);
        _clear.PlayOnce(pawn.Node.Position);
        load.Turn(default);
        await Empty();
        pawn.Node.ExFadeActive(false, FadeSeconds);
        await spineGuide.Praise(PraiseFor(clear), stays: false, Visit);
    }

    private async Task PullUp(Plant plant)
    {
        SoundLoader.PlaySfxFromKey(C0464_SoundKey.Pulled);
        _soil.PlayOnce(plant.Node.Position);
        plant.PullUp();
        await Fly(plant.Node.Position, pawn.Node.Position + new Vector3(0, Cell / 2, 0));
        load.StackSize++;
    }

    /// <summary>All that he carries flies into the basket.</summary>
    private async Task Empty()
    {
        // The last one is still on its way to him.
        await Pause(JumpSeconds);
        for (var pieces = 1; load.StackSize > 0; pieces++)
        {
            load.StackSize--;
            Fill(pieces).Forget();
            await Pause(EmptySeconds);
        }
        await Pause(JumpSeconds);
    }

    private async Task Fill(int pieces)
    {
        await Fly(pawn.Node.Position + new Vector3(0, Cell / 2, 0), basket.Node.Position);
        SoundLoader.PlaySfxFromKey(C0464_SoundKey.IntoBasket);
        basket.Sprite = new Sprite(FieldPictures.Basket(crop, pieces)) { PixelsPerUnit = basket.Sprite!.PixelsPerUnit };
    }

    private async Task Fly(Vector3 from, Vector3 to)
    {
        var piece = Node.Picture(crop, from.AsVector2(), Cell * CropSize, order: 60).Node;
        await piece.JumpTo(to, Cell, JumpSeconds).Finished(Visit);
        piece.Destroy();
    }
}
