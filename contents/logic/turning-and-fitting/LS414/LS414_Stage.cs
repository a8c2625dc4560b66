namespace Tovana.Contents.Logic.LS414.Scripts;

/// <summary>An animal is in need. The child draws what protects it: a fence from the wolf, a roof from the rain, or a hut from the storm.</summary>
public sealed class LS414_Stage : DotsStage, IShowsOnCard
{
    private const float WolfSeconds = 3, BreathSeconds = 1, FearAfter = 0.5f, LeaveSeconds = 2, HappySeconds = 1.3f, SafeSeconds = 3.5f, CallSeconds = 7, Outside = 1300;
    private const int WeatherBehind = 5, OverAnimals = 30;

    /// <summary>Who needs help.</summary>
    public SkeletonRenderer animal = null!;

    /// <summary>Comes as far as the fence, if there is one.</summary>
    public SkeletonRenderer? wolf;

    /// <summary>Rain or snow, which no longer falls on an animal below a roof.</summary>
    public ParticleSystem? weather;

    /// <summary>The keys of what is heard of the weather and of the animal.</summary>
    public string weatherSound = "", call = "";

    /// <summary>What is said when it is in need, and when it is safe.</summary>
    public string look = "", told = "";

    private Node? _weather;
    private bool _isSafe;

    public LS414_Stage() => noReactionGuideInterval = Hesitation.Short;

    Node? IShowsOnCard.OnCard => animal.Node;

    protected override DotSounds Sounds { get; } = new(LS414_SoundKey.Pop, LS414_SoundKey.Touch, LS414_SoundKey.Connect, LS414_SoundKey.Fail, LS414_SoundKey.Success, LS414_SoundKey.Fail);

    protected override bool ShowsAloud => false;

    protected override float AppearSeconds => 1.5f;

    protected override float GoSeconds => 1;

    protected override async Task Open()
    {
        await (wolf is null ? Freeze() : Meet(wolf));
        await Pause(BreathSeconds);
        CallForHelp().Forget();
    }

    protected override async Task Clear()
    {
        _isSafe = true;
        if (weather is not null)
            weather.SortingOrder = WeatherBehind;
        animal.State.PlayOnce("clear", then: "dance");
        Node.Effect(Particles.Hearts, order: OverAnimals).PlayOnce(animal.Bone("head").Position);
        SoundLoader.PlaySfxFromKey(call);
        if (wolf is not null)
        {
            wolf.State.PlayOnce("wrong");
            SoundLoader.PlaySfxFromKey(LS414_SoundKey.wolf_whimper);
        }
        var words = Say(told);
        await Pause(HappySeconds);
        await Task.WhenAll(words, wolf is null ? Task.CompletedTask : Slink(wolf), Pause(IsLastStage ? BreathSeconds : SafeSeconds));
        _weather?.Destroy();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _weather?.Destroy();
    }

    /// <summary>First there is only the weather.</summary>
    private async Task Freeze()
    {
        _weather = SoundLoader.PlaySfxLoopFromKey(weatherSound);
        await Pause(BreathSeconds);
        animal.State.Set(0, "shiver", loop: true);
        SoundLoader.PlaySfxFromKey(call);
        await Say(look);
    }

    /// <summary>The animal is afraid as soon as it hears who comes.</summary>
    private async Task Meet(SkeletonRenderer who)
    {
        var (coming, words) = (Prowl(who), Say(look));
        await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(LS414_SoundKey.wolf_default);
        await Pause(FearAfter);
        animal.State.Set(0, "shiver", loop: true);
        await Pause(FearAfter);
        SoundLoader.PlaySfxFromKey(call);
        await Task.WhenAll(coming, words);
    }

    private Task Prowl(SkeletonRenderer who)
    {
        var goal = who.Node.Position;
        who.Node.Position = goal with { X = Outside };
        who.Skeleton.ScaleX = -1;
        return who.Go(goal, Gait.Walk, Visit, WolfSeconds);
    }

    private Task Slink(SkeletonRenderer who) => who.Go(who.Node.Position with { X = Outside }, Gait.Walk, LS414_SoundKey.TrudgeWalk, Visit, LeaveSeconds);

    /// <summary>Calls now and then, as long as it is in need.</summary>
    private async Task CallForHelp()
    {
        var length = 0f;
        while (!_isSafe)
        {
            await Pause(CallSeconds + length);
            if (!_isSafe)
                length = SoundLoader.PlaySfxFromKey(call);
        }
    }
}
