namespace Tovana.Contents.Math.MN655;

/// <summary>It rains until the two have come to the end of the road, and there is a rainbow.</summary>
public sealed class MN655_RainStage : MN655_Stage
{
    private const float ClearSeconds = 1;

    public Node rain = null!, rainbow = null!;

    private Node? _sound;

    public override void DeactivateStage()
    {
        _sound?.Destroy();
        base.DeactivateStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        rainbow.IsSwitchedOn = false;
    }

    protected override Task Run()
    {
        _sound = SoundLoader.PlaySfxLoopFromKey(MN655_SoundKey.Rain);
        return base.Run();
    }

    protected override void Celebrate()
    {
        _sound?.Destroy();
        rain.ExFadeActive(false, ClearSeconds);
        rainbow.ExFadeActive(true, ClearSeconds);
        base.Celebrate();
    }
}
