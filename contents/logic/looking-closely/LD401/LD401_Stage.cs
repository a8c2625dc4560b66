namespace Tovana.Contents.Logic.LD401;

/// <summary>Somebody comes to the baker's stall and is hungry. The child finds the bread that is shown in the bubble; it is eaten on the way home.</summary>
public sealed class LD401_Stage : RequestStage
{
    private const float OutOfSight = -1150, HelloAfter = 0.5f, CheerAfter = 0.3f;

    private static readonly Vector3 s_sky = new(-250, 330, 0);

    private float _place;
    private ParticleSystem _firework = null!;

    /// <summary>One example is enough: after it all breads swell for whoever waits.</summary>
    protected override bool RepeatsExample => false;

    protected override RequestSounds Sounds { get; } =
        new(LD401_SoundKey.balloon, LD401_SoundKey.example, LD401_SoundKey.fail, LD401_SoundKey.touch, "", LD401_SoundKey.eat);

    protected override bool IsWishSent => true;

    /// <summary>It looks about, is surprised, and giggles.</summary>
    protected override string[] Pondering { get; } = ["curious", "surprise", "smile"];

    protected override float AskAfter => 1.4f;

    /// <summary>It goes with the last crumb.</summary>
    protected override float WishStays => 1.7f;

    protected override void OnCreate()
    {
        base.OnCreate();
        isEaten = true;
        _firework = Node.Effect(Particles.Firework, order: 5);
        _place = hero.Node.LocalPosition.X;
        hero.Node.LocalPosition = hero.Node.LocalPosition with { X = OutOfSight };
    }

    /// <summary>It says hello on its way, and its belly speaks before it does.</summary>
    protected override async Task Come()
    {
        var walk = Walk(_place, LD401_SoundKey.steps);
        await Pause(HelloAfter);
        Say(hi).Forget();
        await walk;
        await Pause(hero.State.PlayOnce("greeting").Duration);
        SoundLoader.PlaySfxFromKey(LD401_SoundKey.heroHungry);
    }

    protected override async Task Enjoy(Node choice)
    {
        _firework.PlayOnce(s_sky);
        await Pause(CheerAfter);
        await base.Enjoy(choice);
    }

    protected override Task Leave() => Walk(OutOfSight, LD401_SoundKey.steps);
}
