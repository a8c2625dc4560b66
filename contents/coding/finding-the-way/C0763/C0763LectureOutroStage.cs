namespace Tovana.Contents.Coding.C0763;

/// <summary>All models stand on the stage, and the friend who led through the show comes to the front to say goodbye.</summary>
public sealed class C0763LectureOutroStage : StageBase
{
    private const float WalkSeconds = 3, StepSeconds = 0.5f, Back = 0.6f, Front = -430, GoodbyeSeconds = 2;

    public SkeletonRenderer pong = null!;
    public ShowLight spotlights = null!;
    public List<SkeletonRenderer> models = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        pong.Node.LocalScale = new(Back);
    }

    protected override async Task Run()
    {
        var noise = Node.Add<Noise>();
        noise.Begin(C0763_SoundKey.C0763_OutroClap, C0763_SoundKey.C0763_OutroShutter);
        foreach (var model in models)
            model.State.Set(0, "clap", loop: true);
        pong.State.Set(0, "walk_front", loop: true);
        pong.Node.MoveYTo(Front, WalkSeconds);
        pong.Node.ScaleTo(1, WalkSeconds);
        for (var step = 0; step < 5; step++)
        {
            await Pause(StepSeconds);
            SoundLoader.PlaySfxFromKey(C0763_SoundKey.C0763_OutroZeroDaviStep);
        }
        await Pause(StepSeconds);
        spotlights.ShineOn(pong.Node.Position);
        await noise.Fade(Visit);
        pong.State.Set(0, "talk", loop: true);
        await Say(C0763_SoundKey.NarLectureClear1St);
        pong.State.Set(0, "greeting", loop: true);
        foreach (var model in models)
            model.State.Set(0, "smile", loop: true);
        SoundLoader.PlaySfxFromKey(C0763_SoundKey.C0763_OutroExit);
        await Pause(GoodbyeSeconds);
        CompleteStage();
    }
}
