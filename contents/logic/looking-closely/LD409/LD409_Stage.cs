namespace Tovana.Contents.Logic.LD409;

/// <summary>A vehicle drives off, sails away or rises into the sky when all its parts are back.</summary>
public sealed class LD409_Stage : VehiclePartStage
{
    private const float Up = 1900, Dive = 500, DiveSeconds = 1.2f, JumpSeconds = 1, SetsOff = 240, SetsOffSeconds = 5, CloudSeconds = 0.9f;

    /// <summary>The seconds before each door.</summary>
    private static readonly float[] s_doors = [1.6f, 0.9f];

    /// <summary>How long each driver only shakes its head at a wrong part.</summary>
    private static readonly float[] s_shakes = [0.7f, 0.3f, 0, 0.7f];

    /// <summary>Whether it rises into the sky.</summary>
    public bool isRising;

    /// <summary>Whether its doors shut while it says goodbye.</summary>
    public bool shutsDoors;

    /// <summary>Looks on, leaps for joy at the end, and dives.</summary>
    public SkeletonRenderer? whale;

    private ParticleSystem _cloud = null!;

    protected override float SecondsAfterMistake => 0;

    protected override PartSounds Sounds { get; } =
        new(LD409_SoundKey.answerbuttonclick, LD409_SoundKey.fail, LD409_SoundKey.answermovecomplete, LD409_SoundKey.complete);

    protected override string Taken => LD409_SoundKey.dragtouch;

    protected override bool AsksMeanwhile => true;

    protected override float AheadSeconds => 0.2f;

    protected override float ShineSeconds => 1;

    protected override float FlightSeconds => 0.7f;

    protected override float ReasonAfter => s_shakes[Index];

    protected override Vector2 Way => isRising ? new(0, Up) : base.Way;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cloud = Node.Effect(Particles.Puff);
        foreach (var place in places)
        {
            OnlyShown.Add(place.Node, LD409_SoundKey.OnlyShadow);
            // Where its part has come there is no shadow any more.
            place.Changed += () => place.Node.Get<OnlyShown>()!.Enabled = false;
        }
    }

    /// <summary>With the last part paper rains, and the whale leaps, and dives. After the last stage everybody celebrates.</summary>
    protected override Task Complete(PartPlace place)
    {
        if (!Missing.Any())
        {
            Act("touch");
            if (!IsLastStage)
                Shower();
            whale?.State.PlayOnce("jump");
            whale?.Node.MoveBy(new(0, -Dive), DiveSeconds).After(JumpSeconds).Ease(Ease.InQuad);
        }
        return base.Complete(place);
    }

    protected override Task Enjoy()
    {
        if (shutsDoors)
            ShutDoors().Forget();
        return base.Enjoy();
    }

    protected override async Task Leave()
    {
        var place = hero.Node.ExGetSeenMiddle();
        // The last one only sets off: one still sees it when everything is over.
        if (IsLastStage)
        {
            hero.State.Set(0, "move", loop: true);
            hero.Node.MoveBy(new(SetsOff, 0), SetsOffSeconds).Ease(Ease.InOutSine);
        }
        await base.Leave();
        if (IsLastStage)
            return;
        // All that is left of it.
        _cloud.PlayOnce(place);
        await Pause(CloudSeconds);
    }

    private async Task ShutDoors()
    {
        foreach (var wait in s_doors)
        {
            await Pause(wait);
            SoundLoader.PlaySfxFromKey(LD409_SoundKey.s2_door);
        }
    }
}
