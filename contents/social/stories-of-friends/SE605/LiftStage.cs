namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A lift has come: who is in there gets out first.</summary>
public sealed class LiftStage : SE605_Stage
{
    private const float Aside = 270;

    public Doorway lift = null!;

    /// <summary>Who comes with the lift.</summary>
    public SkeletonRenderer rider = null!;

    protected override void Init()
    {
        base.Init();
        lift.Put(rider);
    }

    protected override float Sound()
    {
        if (!lift.IsOpen)
            lift.Open().Forget();
        return base.Sound();
    }

    protected override async Task Do()
    {
        var door = lift.Node.Position.AsVector2();
        await Task.WhenAll(Say(SE605_SoundKey.lift_you), lift.Leave(rider, door + new Vector2(Aside, -60)));
        await Task.WhenAll(Say(SE605_SoundKey.kr_se605_fch_10), friend.Go(new(door + new Vector2(0, -60), 0), Gait.Walk, Visit));
        await lift.Enter(friend);
    }
}
