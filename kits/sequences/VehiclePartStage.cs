namespace Tovana.Modules.Common.Sequences;

/// <summary>A vehicle lacks some parts. When the child has brought them, its driver says goodbye, and it leaves.</summary>
public abstract class VehiclePartStage : PartStage
{
    private const float Away = 1900, AwaySeconds = 2.6f, BenchX = 390, VehicleX = -330;
    private const int Order = 30;

    private static readonly Vector2 s_bench = new(640, 170);

    private ParticleSystem _paper = null!, _smoke = null!;

    /// <summary>Sits in the vehicle, and speaks for it.</summary>
    public Passenger driver = null!;

    /// <summary>What is heard when it leaves.</summary>
    public string byeBye = "";

    /// <summary>Where it goes, as seen from where it stands.</summary>
    protected virtual Vector2 Way => new(Away, 0);

    protected VehiclePartStage() => isOnlyCarried = false;

    /// <summary>Puts a vehicle with its driver there, on the road or the rails if there are any, and beside it a bench for the parts. Answers the middle of the bench's top.</summary>
    /// <param name="where">The place.</param>
    /// <param name="vehicle">Its name.</param>
    /// <param name="rider">Drives it.</param>
    /// <param name="bottom">Where the bench stands, if that isn't the ground on which the vehicle is.</param>
    public Vector2 Park(Backdrop where, string vehicle, SkeletonData rider, float? bottom = null)
    {
        where.AddTo(Node);
        var ground = where.Where(Place.Ground).Bottom - 40;
        hero = Node.Figure(Vehicles.Get(vehicle), new(VehicleX, where.Has(Place.Road) ? where.Where(Place.Road).Bottom : ground), order: Order);
        driver = hero.Seat(rider);
        var foot = bottom ?? ground;
        return AddBench(new(BenchX, foot), s_bench with { Y = ground + s_bench.Y - foot }, Colors.Wood);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_paper, _smoke) = (Node.Effect(Particles.Confetti), Node.Effect(Particles.Puff));
    }

    protected override Task Come()
    {
        driver.State.PlayOnce("greeting");
        return Say(hi);
    }

    protected override Task Enjoy()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        driver.State.PlayOnce("correct");
        return Say(smile);
    }

    /// <summary>Whoever sits in it feels the same.</summary>
    protected override void Act(string animation)
    {
        base.Act(animation);
        driver.State.PlayOnce(animation);
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(byeBye);
        if (IsLastStage)
        {
            // It is still seen when everything is over.
            driver.State.PlayOnce("greeting");
            await Pause(AwaySeconds / 2);
            return;
        }
        DriveOff(AwaySeconds, Ease.InQuad);
        await Pause(AwaySeconds);
    }

    /// <summary>Paper rains on it.</summary>
    protected void Shower() => _paper.PlayOnce();

    protected void DriveOff(float seconds, Ease ease)
    {
        // Behind whatever drives off, and below a rocket.
        _smoke.PlayOnce(hero.Node.Position - new Vector3(Way.X > 0 ? hero.Bounds.Width / 2 : 0, 0, 0));
        hero.State.Set(0, "move", loop: true);
        hero.Node.MoveTo(hero.Node.Position + new Vector3(Way, 0), seconds).Ease(ease);
    }
}
