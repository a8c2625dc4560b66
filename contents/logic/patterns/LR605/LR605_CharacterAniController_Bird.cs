namespace Tovana.Contents.Logic.LR605;

/// <summary>A bird that flies up to its nest, and sings there.</summary>
public sealed class LR605_CharacterAniController_Bird : LR605_AnimationGrop
{
    private const float CallSeconds = 0.8f, FlightSeconds = 1.33f, SitSeconds = 0.33f, SongSeconds = 0.8f;

    public Vector2 WayPointRoot, MovePos;

    /// <summary>In the air it has to beat its wings, also before its turn.</summary>
    protected override void OnCreate() => Node.Get<SkeletonRenderer>()!.State.Set(0, "fly", loop: true);

    public override async Task StageStartAnimation()
    {
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.mo680_06_bird_01);
        await Pause(CallSeconds);
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.mo680_03_birdfly);
        await Node.MoveAlong(Route.Smooth(new(WayPointRoot, 0), new(MovePos, 0)), FlightSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
        Node.Get<SkeletonRenderer>()!.State.PlayOnce("clear");
        await Pause(SitSeconds);
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.lr605_06_tweet);
        await Pause(SongSeconds);
    }
}
