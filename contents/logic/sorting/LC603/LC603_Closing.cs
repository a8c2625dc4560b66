namespace Tovana.Contents.Logic.LC603;

/// <summary>The whole house once more, with somebody at every window.</summary>
public sealed class LC603_Closing : GameRound<FennikNormalShareData>
{
    private const float Seconds = 4;

    public LC603_Building buildingRoot = null!;

    protected override async Task Play()
    {
        await Task.WhenAll(buildingRoot.StepBack(Seconds), Pause(Seconds - 1));
        await Say(LC603_SoundKey.goodbye);
        await Pause(0.5f);
    }
}
