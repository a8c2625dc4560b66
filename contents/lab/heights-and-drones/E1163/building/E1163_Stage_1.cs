namespace Tovana.Contents.Exp.E1163;

/// <summary>Two stations stand there already. The child puts a wheel on each, and the motor that turns them.</summary>
public sealed class E1163_Stage_1 : BuildingStage, IShowsOnCard
{
    private const float Turns = 720, TurnSeconds = 5, RiseSeconds = 0.95f;

    /// <summary>Both stations.</summary>
    public SkeletonRenderer building = null!;

    /// <summary>Who would like to go up, and sits in the car already.</summary>
    public SkeletonRenderer sloth = null!;

    Node? IShowsOnCard.OnCard => sloth.Node.FindAbove<Ride>()!.Node;

    /// <summary>With all its wheels the station tells more.</summary>
    bool IShowsOnCard.IsWorthShowing => _isReady;

    protected override PartSounds Sounds { get; } = new(E1163_SoundKey.c0161_10_head_02, E1163_SoundKey.c0162_07_down_02, E1163_SoundKey.e0162_04_wheel, Joy: "");

    private bool _isReady;

    protected override void OnCreate()
    {
        base.OnCreate();
        building.Node.IsSwitchedOn = false;
    }

    protected override async Task Come()
    {
        await Pause(1);
        building.Node.PopUp(RiseSeconds, 0.9f);
        await Pause(1);
        foreach (var axle in new[] { CableParts.Upper, CableParts.Lower })
            Node.Effect(Particles.Stars, order: 70).PlayOnce(new(CableSite.At(axle), 0));
        await base.Come();
    }

    /// <summary>Both stations wait for a wheel, and the child begins where it likes.</summary>
    protected override async Task Prepare(PartPlace place)
    {
        foreach (var alike in places.OfType<PartPlace>().Where(other => other.Part == place.Part && !other.Node.IsSwitchedOn))
            await base.Prepare(alike);
    }

    protected override async Task Enjoy()
    {
        _isReady = true;
        hero.State.PlayOnce("clear");
        foreach (var wheel in places.Take(2))
            Tween.Between(0, Turns, TurnSeconds, angle => wheel.Node.LocalAngles = new(0, 0, angle)).On(wheel);
        sloth.State.PlayOnce("correct", then: "sit");
        await Say(smile);
    }
}
