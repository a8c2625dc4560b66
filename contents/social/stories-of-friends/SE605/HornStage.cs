namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A car comes, and honks: whoever wants to cross the road waits until it has gone.</summary>
public sealed class HornStage : SE605_Stage
{
    private const float Far = 1300, ComingSeconds = 1, GoingSeconds = 2;

    public SkeletonRenderer car = null!;

    private Vector3 _halt;

    protected override void Init()
    {
        base.Init();
        _halt = car.Node.Position;
        car.Node.Position = _halt with { X = Far };
    }

    protected override float Sound()
    {
        car.Node.MoveTo(_halt, ComingSeconds).Ease(Ease.OutQuad);
        return base.Sound();
    }

    protected override async Task Do()
    {
        car.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(SE605_SoundKey.driving);
        await car.Node.MoveTo(_halt with { X = -Far }, GoingSeconds).Ease(Ease.InQuad).Finished(Visit);
    }
}
