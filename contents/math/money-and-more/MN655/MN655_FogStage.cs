namespace Tovana.Contents.Math.MN655;

/// <summary>Fog comes over the road, and goes when all numbers have found their place. Where there are lights, they go on then.</summary>
public sealed class MN655_FogStage : MN655_Stage
{
    private const float Far = 2600, ComeSeconds = 2.5f, LiftSeconds = 2;

    public Node fog = null!;

    public Lantern[] lights = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        fog.LocalPosition -= new Vector3(Far, 0, 0);
    }

    protected override async Task TellOfRoad()
    {
        SoundLoader.PlaySfxFromKey(MN655_SoundKey.mn642_smog2);
        fog.MoveBy(new(Far, 0), ComeSeconds).Ease(Ease.OutQuad);
        await Pause(1);
        await Say(MN655_SoundKey.kr_mn655_na3_06);
        await base.TellOfRoad();
    }

    protected override void ClearUp()
    {
        fog.ExFadeActive(false, LiftSeconds);
        foreach (var light in lights)
            light.Light();
    }
}
