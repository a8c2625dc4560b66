namespace Tovana.Contents.Exp.E1363;

/// <summary>The child builds the house from the floor to the roof.</summary>
public sealed class E1363_CreateHouseStage : PartStage, IShowsOnCard
{
    private const int WithoutRoof = 4;
    private const float LookSeconds = 2.5f, JoySeconds = 1, SeePartSeconds = 1, BreathSeconds = 0.5f;

    /// <summary>Who waits for the house.</summary>
    public SkeletonRenderer penguin = null!;

    public SkeletonRenderer house = null!;

    Node IShowsOnCard.OnCard => house.Node;

    /// <summary>Shadows alone tell nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => StageResult!.correctCount.Value >= WithoutRoof;

    protected override PartSounds Sounds { get; } = new("", E1363_SoundKey.Down, E1363_SoundKey.Wheel, E1363_SoundKey.GameClear);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var place in places)
            place.Node.IsSwitchedOn = false;
        foreach (var part in choices.Select(static choice => choice.Get<LoosePiece>()!))
        {
            part.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1363_SoundKey.c0262_01_waterpop);
            part.Slipped += static _ => SoundLoader.PlaySfxFromKey(E1363_SoundKey.Down);
        }
    }

    protected override Task Come() => Pause(BreathSeconds);

    /// <summary>One sees where a part belongs when it lies there.</summary>
    protected override Task Prepare(PartPlace place)
    {
        Exp_TweenAni.ObjectShowTween(place.Node);
        return base.Prepare(place);
    }

    /// <summary>What has been built is seen before the next part comes.</summary>
    protected override Task Complete(PartPlace place)
    {
        Exp_TweenAni.ObjectShowTween(place.Node);
        // All else stands on the floor, so nobody is told that it is taken.
        if (place == places[0])
            Free(place);
        return Pause(SeePartSeconds);
    }

    protected override async Task Enjoy()
    {
        Node.Effect(Particles.Clear).PlayOnce();
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        foreach (var friend in (SkeletonRenderer[])[hero, penguin])
            friend.State.Set(0, "dance", loop: true);
        await Pause(JoySeconds);
        await Say(smile);
    }

    /// <summary>One looks at the whole house for a while.</summary>
    protected override async Task Leave()
    {
        await Pause(LookSeconds);
        SoundLoader.StopBGM();
    }

    /// <summary>What has been built there stays, and refuses nothing.</summary>
    private static void Free(DropPlace place)
    {
        if (place.Pieces is not [var part])
            return;
        place.Room = 0;
        part.Leave();
    }
}
