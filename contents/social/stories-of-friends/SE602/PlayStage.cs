namespace Tovana.Contents.Social.SE602;

/// <summary>Somebody has a water squirter, and nobody to play with.</summary>
public sealed class PlayStage : MomentStage
{
    private const float SquirterSize = 130, Chest = 200, SquirtSeconds = 0.5f;
    private const int Squirts = 7;

    private ParticleSystem _splash = null!;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override void OnCreate()
    {
        base.OnCreate();
        _splash = Node.Effect(Particles.Splash, order: 50);
        friend.Skeleton.ScaleX = -1;
        foreach (var one in new[] { speaker, friend })
            one.Hold(Things.WaterSquirter, SquirterSize);
        friend.Feel(Mood.Sad);
    }

    protected override Task Happen() => Say(hi);

    protected override async Task GoOn()
    {
        Cheer();
        for (var squirt = 0; squirt < Squirts; squirt++)
        {
            var (dry, wet) = squirt % 2 == 0 ? (speaker, friend) : (friend, speaker);
            dry.State.PlayOnce("give");
            SoundLoader.PlaySfxFromKey(SE602_SoundKey.squirt);
            _splash.PlayOnce(wet.Node.Position + new Vector3(0, Chest, 0));
            wet.State.PlayOnce("surprise");
            await Pause(SquirtSeconds);
        }
        Cheer();
    }
}
