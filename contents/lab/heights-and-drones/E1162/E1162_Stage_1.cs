namespace Tovana.Contents.Exp.E1162;

/// <summary>The child builds with Vezez: first the posts, later what rolls along the rope, and a seat.</summary>
public sealed class E1162_Stage_1 : BuildingStage, IShowsOnCard
{
    private const float FitSeconds = 0.95f;

    /// <summary>Who waits for the zip line.</summary>
    public SkeletonRenderer sloth = null!;

    /// <summary>Where the sloth sits when all is ready, if there is a seat.</summary>
    public Vector2? seat;

    Node? IShowsOnCard.OnCard => sloth.Node;

    protected override PartSounds Sounds { get; } = new(E1162_SoundKey.c0162_02_maptile_02, E1162_SoundKey.c0162_07_down_02, E1162_SoundKey.e0162_04_wheel, E1162_SoundKey.d0262_04_smalldown);

    /// <summary>One looks at both trees before there is anything to choose from.</summary>
    protected override async Task Come()
    {
        await base.Come();
        if (seat is null)
            await Pause(0.8f);
    }

    /// <summary>Where two lack the same part, the child may begin with either.</summary>
    protected override async Task Prepare(PartPlace place)
    {
        foreach (var alike in places.OfType<PartPlace>().Where(other => other.Part == place.Part && !other.Node.IsSwitchedOn))
            await base.Prepare(alike);
    }

    /// <summary>One sees that it stands.</summary>
    protected override Task Complete(PartPlace place)
    {
        place.Node.PopUp(FitSeconds, 0.9f);
        return base.Complete(place);
    }

    protected override async Task Enjoy()
    {
        hero.State.PlayOnce("correct");
        if (seat is not { } at)
        {
            sloth.State.PlayOnce("correct");
            await Say(smile);
            return;
        }
        sloth.Node.JumpTo(at, 60, 1.1f);
        await Pause(1.2f);
        sloth.State.Set(0, "sit", loop: true);
        sloth.Wear(ZipLine.Helmet);
        Node.Picture(ZipLine.Belt, at + ZipLine.BeltOverFeet, order: sloth.SortingOrder + 1).Node.PopUp();
        await Say(smile);
        SoundLoader.PlaySfxFromKey(E1162_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Confetti, order: 70).PlayOnce();
        hero.State.PlayOnce("clear");
        await Pause(1);
        SoundLoader.PlaySfxFromKey(E1162_SoundKey.kr_E1162_all_01);
        await Pause(3);
    }
}
