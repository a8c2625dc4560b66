namespace Tovana.Contents.Social.SE602;

/// <summary>Somebody has a water pistol, and nobody to play with.</summary>
public sealed class PlayStage : MomentStage
{
    private const float PistolSize = 130, Chest = 200, ShotSeconds = 0.7f;
    private const int Shots = 4;

    private ParticleSystem _splash = null!;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    protected override void OnCreate()
    {
        base.OnCreate();
        _splash = Node.Effect(Particles.Splash, order: 50);
        friend.Skeleton.ScaleX = -1;
        foreach (var one in new[] { speaker, friend })
            one.Hold(Pictures.Get("water pistol"), PistolSize);
        friend.Feel(Mood.Sad);
    }

    protected override Task Happen() => Say(hi);

    protected override async Task GoOn()
    {
        Cheer();
        for (var shot = 0; shot < Shots; shot++)
        {
            var (dry, wet) = shot % 2 == 0 ? (speaker, friend) : (friend, speaker);
            dry.State.PlayOnce("give");
            SoundLoader.PlaySfxFromKey(SE602_SoundKey.squirt);
            _splash.PlayOnce(wet.Node.Position + new Vector3(0, Chest, 0));
            wet.State.PlayOnce("surprise");
            await Pause(ShotSeconds);
        }
        Cheer();
    }
}
