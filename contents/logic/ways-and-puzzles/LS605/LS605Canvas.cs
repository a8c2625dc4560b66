namespace Tovana.Contents.Logic.LS605;

/// <summary>Five friends in one car. Behind each hole one of them is at home.</summary>
public sealed class LS605Canvas : RoadTrip
{
    private const int HeroOrder = 20;
    private const float JumpHeight = 170, JumpSeconds = 0.8f, LeastFire = 0.6f, TurnSeconds = 0.5f, WaveSeconds = 1, BreathSeconds = 0.4f;

    private static readonly RoadSounds s_sounds = new(
        LS605_SoundKey.ls605_02_fail, "", LS605_SoundKey.ls605_03_success_02, "",
        LS605_SoundKey.cheer, LS605_SoundKey.ls605_03_fail, LS605_SoundKey.ls605_03_dragtouch)
    { LastRight = "", LastPlaced = LS605_SoundKey.ls605_06_success_02 };

    public Ride hero_car = null!;

    /// <summary>Who is in it, in the order in which they get out.</summary>
    public SkeletonRenderer[] heroes = [];

    /// <summary>What each says at its door.</summary>
    public string[] byes = [];

    /// <summary>Whether all who are still aboard are sorry about a mistake, or only the one who gets home next.</summary>
    public bool allTakePart;

    protected override Node Traveller => hero_car.Node;

    /// <summary>Where all blocks fit, it would tell on which side each of them belongs.</summary>
    protected override bool CallsHoles => !allTakePart;

    /// <summary>Where all blocks fit, one hears that all lie there.</summary>
    protected override RoadSounds Sounds => allTakePart ? s_sounds with { Ready = LS605_SoundKey.mo523_01_smalldrop } : s_sounds;

    protected override float Rests => 1.95f;

    public override void OnQnA() { }

    protected override bool CallsReward(bool isLast) => false;

    protected override float Rejoice() => heroes[Stop].Call(Cry.Joy);

    protected override async Task SayWhole(string whole)
    {
        await Wait.Seconds(heroes[Stop].CallInTurn(Cry.Joy) + (allTakePart ? 0 : BreathSeconds), Lifetime.Token);
        await base.SayWhole(whole);
    }

    protected override async Task Find(Node reward, string found)
    {
        var (hero, door) = (heroes[Stop], reward.Find<Doorway>()!);
        SoundLoader.PlayFromKey(LS605_SoundKey.door);
        var said = Say(found);
        await door.Open();
        hero.Node.SetParent(reward.Parent);
        hero.SortingOrder = HeroOrder;
        SoundLoader.PlayFromKey(LS605_SoundKey.jump);
        await hero.Node.JumpTo(door.Node.Position, JumpHeight, JumpSeconds).Finished(Lifetime.Token);
        // Back to those who drive on.
        hero.Skeleton.ScaleX = -1;
        await Task.WhenAll(said, Wait.Seconds(TurnSeconds, Lifetime.Token));
        hero.State.Set(0, "greeting", loop: true);
        // They drive off while it still calls after them.
        Stow(Say(byes[Stop]));
        await Wait.Seconds(WaveSeconds, Lifetime.Token);
    }

    protected override async Task Travel(float x, float seconds)
    {
        var fire = seconds > LeastFire ? Booster.Fire(hero_car, seconds) : null;
        var drive = hero_car.Drive(x, seconds, Ease.Linear);
        if (seconds == stageChangeDuration)
            hero_car.Front.State.Set(0, "run", loop: true);
        await drive;
        fire?.Destroy();
    }

    protected override void Act(string animation)
    {
        var aboard = heroes.AsSpan(Stop);
        foreach (var friend in animation == "surprise" || (allTakePart && animation != "clear") ? aboard : aboard[..1])
            friend.State.PlayOnce(animation);
    }
}
