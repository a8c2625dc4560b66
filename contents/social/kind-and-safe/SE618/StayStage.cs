namespace Tovana.Contents.Social.SE618.Scripts;

/// <summary>There is so much to see that the child stays behind. Whoever is lost stops, and stays.</summary>
public sealed class StayStage : SE618_Stage
{
    private const float Outside = 1150, Behind = 480, LookSeconds = 1, SecondsToThink = 0.5f;

    /// <summary>Who goes on, and doesn't notice.</summary>
    public SkeletonRenderer parent = null!;

    private Vector3 _place;

    protected override void Init()
    {
        base.Init();
        friend.Feel(Mood.Glad);
        _place = friend.Node.Position;
        friend.Node.Position = _place with { X = _place.X - Behind };
    }

    protected override async Task Tell()
    {
        await Pause(LookSeconds);
        await Task.WhenAll(
            parent.Go(parent.Node.Position with { X = Outside }, Gait.Walk, Visit),
            friend.Go(_place, Gait.Walk, SE618_SoundKey.walking, Visit),
            Say(SE618_SoundKey.narr_0));
        friend.Feel(mood);
        await base.Tell();
        await Pause(SecondsToThink);
    }

    protected override Task Act()
    {
        friend.State.Set(0, "hands_on_hips", loop: true);
        return Task.CompletedTask;
    }
}
