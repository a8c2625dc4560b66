namespace Tovana.Contents.Logic.LR605;

/// <summary>A bird that flies up to its nest, and sings there.</summary>
public sealed class LR605_CharacterAniController_Bird : LR605_AnimationGrop
{
    private const float FlightSeconds = 1.4f, SongSeconds = 0.8f;

    public Vector2 WayPointRoot, MovePos;

    public override async Task StageStartAnimation()
    {
        var bird = Node.Get<SkeletonRenderer>()!;
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.mo680_06_bird_01);
        bird.State.Set(0, "fly", loop: true);
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.mo680_03_birdfly);
        await Node.MoveAlong(Route.Smooth(new(WayPointRoot, 0), new(MovePos, 0)), FlightSeconds).Finished(Lifetime.Token);
        bird.State.PlayOnce("clear");
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.lr605_06_tweet);
        await Pause(SongSeconds);
    }
}
