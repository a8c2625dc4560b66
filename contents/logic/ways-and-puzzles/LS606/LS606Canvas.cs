namespace Tovana.Contents.Logic.LS606;

/// <summary>A penguin finds her family, then a bear hers. Whoever is found walks behind her from then on.</summary>
public sealed class LS606Canvas : RoadTrip
{
    private const int FishAt = 1, PenguinsEndAt = 2;
    private const float BehindPenguin = 200, BehindBear = 250, FishHeight = 70, CatchHeight = 120, CatchSeconds = 0.45f, EatSeconds = 1.2f, ToBearSeconds = 2.01f;

    /// <summary>How high the fish is that lies on the way.</summary>
    public const float FishSize = 110;

    /// <summary>Who leads after the penguin.</summary>
    public SkeletonRenderer heroMomBear = null!;

    /// <summary>The children who wait behind a gap, by its number, counted from 0.</summary>
    public Dictionary<int, SkeletonRenderer> children = [];

    private readonly List<SkeletonRenderer> _followers = [];
    private ParticleSystem _hearts = null!;
    private float _walkSeconds;
    private Picture? _fish;

    protected override (float Left, float Right) Reach => base.Reach is var alone ? (alone.Left - (_followers.Count * Behind), alone.Right) : default;

    /// <summary>She stands there already.</summary>
    protected override float Away => 0;

    protected override RoadSounds Sounds { get; } = new(
        LS606_SoundKey.ls403_01_squeak_02, LS606_SoundKey.ls403_01_smalldrop, LS606_SoundKey.ld409_02_success, LS606_SoundKey.ld409_02_success,
        LS606_SoundKey.kr_l_fema_04_03, LS606_SoundKey.ld401_03_fail)
    { Turning = LS606_SoundKey.lm403_02_putdown };

    protected override float Rests => 1.9f;

    private float Behind => mainCharacter == heroMomBear ? BehindBear : BehindPenguin;

    private IEnumerable<SkeletonRenderer> All => [mainCharacter, .. _followers];

    protected override float BlocksAfter => 1.5f;

    public override void ArrivedNextStage() => Stow(Say(Stop > FishAt ? LS606_SoundKey.appear.Of(Stop + 1) : ""));

    public override void OnQnA()
    {
        foreach (var one in All)
            one.State.Set(0, "idle", loop: true);
    }

    public override void OnCompleteMoveEnded(bool all)
    {
        base.OnCompleteMoveEnded(all);
        // With each block they come nearer.
        if (children.TryGetValue(Stop, out var child))
            child.State.PlayOnce("clear");
    }

    public override Task ArrivedStageEndPos()
    {
        foreach (var one in All)
            one.State.Set(0, "clear", loop: true);
        return Say(LS606_SoundKey.end);
    }

    protected override string Joy(bool all) => "correct";

    protected override bool CallsReward(bool isLast) => false;

    protected override async Task Find(Node reward, string found)
    {
        if (Stop == FishAt)
        {
            await Task.WhenAll(Say(found), TakeFish(reward));
            return;
        }
        // Nobody has to walk to where the bear waits.
        stageChangeDuration = Stop == PenguinsEndAt ? ToBearSeconds : _walkSeconds;
        var relative = reward.Get<SkeletonRenderer>()!;
        SoundLoader.PlayFromKey(LS606_SoundKey.mn401_02_stageclear);
        _hearts.PlayOnce(relative.Node.ExGetSeenMiddle());
        relative.State.PlayOnce("clear");
        Act("clear");
        await Say(found);
        if (Stop == PenguinsEndAt)
            await LeaveToBear(relative);
        else
            Join(relative);
    }

    protected override Task Travel(float x, float seconds) =>
        Task.WhenAll([base.Travel(x, seconds), .. _followers.Select((one, i) => one.Go(one.Node.Position with { X = x - ((i + 1) * Behind) }, Gait.Walk, Lifetime.Token, seconds, isHeard: false))]);

    protected override void Act(string animation)
    {
        foreach (var one in All)
            one.State.PlayOnce(animation);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _hearts = Node.Effect(Particles.Hearts);
        _walkSeconds = stageChangeDuration;
    }

    private void Join(SkeletonRenderer relative)
    {
        relative.Node.SetParent(Node);
        relative.Node.LocalScale = Vector3.One;
        _followers.Add(relative);
    }

    /// <summary>It jumps to her, and both penguins are glad of it.</summary>
    private async Task TakeFish(Node fish)
    {
        SoundLoader.PlayFromKey(LS606_SoundKey.mn401_04_pop);
        Act("clear");
        var picture = fish.Get<SpriteRenderer>()!.Sprite!.Picture;
        fish.ScaleTo(FishHeight * mainCharacter.Node.Scale.Y / FishSize, CatchSeconds);
        await fish.JumpTo(mainCharacter.Bone("hand").Position, CatchHeight, CatchSeconds).Finished(Lifetime.Token);
        mainCharacter.Hold(_fish = picture, FishHeight);
        SoundLoader.PlayFromKey(LS606_SoundKey.mn401_02_stageclear);
        Node.Effect(Particles.SmallTwinkle).PlayOnce(fish.Position);
        fish.Destroy();
    }

    /// <summary>The little penguin eats, and the penguins stay behind.</summary>
    private async Task LeaveToBear(SkeletonRenderer child)
    {
        mainCharacter.Hold(null);
        child.Hold(_fish, FishHeight);
        SoundLoader.PlayFromKey(LS606_SoundKey.eat);
        child.State.PlayOnce("eat");
        await Wait.Seconds(EatSeconds, Lifetime.Token);
        child.Hold(null);
        var stage = child.Node.Parent!;
        foreach (var penguin in All)
            penguin.Node.SetParent(stage);
        _followers.Clear();
        (mainCharacter, stepKey) = (heroMomBear, LS606_SoundKey.c0263_01_walking);
        mainCharacter.Node.Position = mainCharacter.Node.Position with { X = stage.Position.X + StageWidth + Start };
    }
}
