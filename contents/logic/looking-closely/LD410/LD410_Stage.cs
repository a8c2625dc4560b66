namespace Tovana.Contents.Logic.LD410;

/// <summary>Somebody comes into the bathroom, and tells what it does next. With what the child finds for that it gets clean or dry, and goes again.</summary>
public sealed class LD410_Stage : RequestStage
{
    private const float StrokeSeconds = 1.2f, FadeSeconds = 0.6f, OfferSeconds = 0.5f, SparkleSeconds = 0.5f, ClosedSeconds = 0.5f, Calling = 1.05f;

    public Doorway door = null!;

    /// <summary>The water of the shower, for whoever takes one before it needs what was found.</summary>
    public ParticleSystem? water;

    /// <summary>What is said below it.</summary>
    public string splash = "";

    private ParticleSystem _foam = null!;
    private Node[] _spots = [];
    private Vector3 _place;

    /// <summary>All that the friend does, one after the other.</summary>
    internal Washing[] Washing { get; set; } = [];

    /// <summary>What it gets rid of by that.</summary>
    internal Spots? Spots { get; set; }

    protected override bool KeepsMistakes => false;

    protected override float SecondsAfterMistake => 0;

    protected override RequestSounds Sounds { get; } =
        new("", LD410_SoundKey.example, LD410_SoundKey.fail, "", "");

    /// <summary>They come while it still speaks.</summary>
    protected override float OfferAfter => 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        _foam = Node.Effect(Particles.Bubbles with { Area = new(120, 0), Rate = 16, Size = (18, 54), Life = (0.8f, 1.4f) }, order: 45);
        _place = hero.Node.LocalPosition;
        _spots = Spots?.Put(hero) ?? [];
        // Whoever takes a shower gets wet only there.
        if (water is not null)
            Array.ForEach(_spots, static spot => spot.IsSwitchedOn = false);
        door.Put(hero);
    }

    protected override async Task Come()
    {
        SoundLoader.PlaySfxFromKey(LD410_SoundKey.door);
        await door.Open();
        await door.Leave(hero, _place.AsVector2());
        base.Come().Forget();
    }

    /// <summary>All of them come together.</summary>
    protected override Task Offer()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Choice);
        foreach (var choice in choices)
            choice.ExFadeActive(true, OfferSeconds);
        return Pause(OfferSeconds);
    }

    /// <summary>A towel waits on the shelf until somebody is wet.</summary>
    protected override async Task Bring(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD410_SoundKey.right);
        await Pause(SparkleSeconds);
        if (water is not null)
        {
            choice.Pulse();
            HideOthers(choice);
            await TakeShower(water);
        }
        await base.Bring(choice);
    }

    protected override async Task Enjoy(Node choice)
    {
        foreach (var step in Washing)
        {
            if (step.Thing is { } thing)
                hero.Hold(thing, LD410Scene.ThingHeight);
            SoundLoader.PlaySfxFromKey(step.Sound);
            if (step.Bone is { } bone)
                _foam.PlayOnce(hero.Bone(bone).Position, StrokeSeconds);
            Act(step.Movement);
            await Pause(StrokeSeconds);
            Array.ForEach(_spots, static spot => spot.ExFadeActive(false, FadeSeconds));
        }
        await base.Enjoy(choice);
    }

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(choices, Calling).Start(token);

    protected override async Task Leave()
    {
        await door.Enter(hero);
        await door.Close();
        await Pause(ClosedSeconds);
    }

    /// <summary>It steps out again all wet.</summary>
    private async Task TakeShower(ParticleSystem water)
    {
        await hero.Go(water.Node.Position with { Y = LD410Scene.Tray }, Gait.Run, Visit);
        SoundLoader.PlaySfxFromKey(LD410_SoundKey.shower);
        water.Play();
        _foam.PlayOnce(hero.Bone("head").Position, 2 * StrokeSeconds);
        Array.ForEach(_spots, static spot => spot.ExFadeActive(true, FadeSeconds));
        Act("clear");
        await Say(splash);
        water.Stop();
        await hero.Go(_place, Gait.Run, Visit);
    }
}
