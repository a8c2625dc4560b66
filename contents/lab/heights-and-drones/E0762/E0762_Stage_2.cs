namespace Tovana.Contents.Exp.E0762;

/// <summary>The child builds a drone of seven parts, and hears what each of them is for. Then the rotors turn.</summary>
public sealed class E0762_Stage_2 : PartStage, IShowsOnCard
{
    private const float LidSeconds = 0.5f, RiseSeconds = 1.2f, PinSeconds = 0.4f, Up = 130;

    private static readonly Vector3 s_open = new(-70, 0, 0);

    public SkeletonRenderer miniAnim = null!;

    /// <summary>Lies over the battery, and opens for it.</summary>
    public Node lid = null!;
    public PartPlace battery = null!, gps = null!;

    /// <summary>As on a map: it shows where the drone is, as soon as the drone knows that itself.</summary>
    public Node pin = null!;
    public ParticleSystem clearEffect = null!;

    Node IShowsOnCard.OnCard => hero.Node;

    /// <summary>As soon as it is whole.</summary>
    bool IShowsOnCard.IsWorthShowing => !Missing.Any();

    protected override PartSounds Sounds { get; } = new(E0762_SoundKey.waterpop, E0762_SoundKey.blockfail, E0762_SoundKey.wheel, E0762_SoundKey.clear);

    /// <summary>A drone that isn't ready stands still.</summary>
    protected override void Act(string animation) => miniAnim.State.PlayOnce(animation);

    protected override void OnCreate()
    {
        base.OnCreate();
        pin.IsSwitchedOn = false;
    }

    /// <summary>A part that misses the drone flies back.</summary>
    protected override void OnBeside() => Act("surprise");

    protected override Task Prepare(PartPlace place)
    {
        if (pin.IsSwitchedOn)
            pin.ExFadeActive(false, PinSeconds);
        return place == battery ? MoveLid(s_open) : Task.CompletedTask;
    }

    protected override Task Complete(PartPlace place)
    {
        if (place == gps)
        {
            pin.IsSwitchedOn = true;
            pin.PopUp();
        }
        return place == battery ? MoveLid(-s_open) : Task.CompletedTask;
    }

    protected override async Task Enjoy()
    {
        hero.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(E0762_SoundKey.drone);
        await hero.Node.MoveBy(new(0, Up), RiseSeconds).Ease(Ease.InOutSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        clearEffect.PlayOnce();
        miniAnim.State.Set(0, "cheer", loop: true);
        await Say(smile);
        await Pause(1);
    }

    private Task MoveLid(Vector3 way)
    {
        SoundLoader.PlaySfxFromKey(E0762_SoundKey.lid);
        return lid.MoveLocalTo(lid.LocalPosition + way, LidSeconds).Ease(Ease.InOutSine).Finished(Visit);
    }
}
