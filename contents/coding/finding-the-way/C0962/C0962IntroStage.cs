namespace Tovana.Contents.Coding.C0962;

/// <summary>A new car rolls into the garage. It is all white.</summary>
public sealed class C0962IntroStage : StageBase
{
    private const float DriveSeconds = 2.2f, From = -1500;

    public SkeletonRenderer mechanic = null!;
    public C0962CarObject car = null!;

    private float _x;

    protected override async Task Run()
    {
        mechanic.State.Set(0, "greeting", loop: true);
        SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962Speed1Change);
        Task drive = car.Node.MoveLocalTo(car.Node.LocalPosition with { X = 0 }, DriveSeconds).Ease(Ease.OutQuad).Finished(Visit);
        var line = Say(C0962_SoundKey.C0962LectureIntro1St);
        await drive;
        mechanic.State.Set(0, "idle", loop: true);
        await line;
        car.Driver!.State.Set(0, "shout", loop: true);
        await Say(C0962_SoundKey.NarWhite);
        CompleteStage();
    }

    protected override void OnCreate() => car.Node.LocalPosition = car.Node.LocalPosition with { X = _x = From };

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var x = car.Node.LocalPosition.X;
        car.Roll((x - _x) / car.Node.LocalScale.X, 0, 0);
        _x = x;
    }
}
