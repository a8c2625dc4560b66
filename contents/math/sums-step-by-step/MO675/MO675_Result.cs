namespace Tovana.Contents.Math.MO675;

/// <summary>Whoever hasn't got up waters the beanstalk, and hopes for the next time.</summary>
public sealed class MO675_Result : FennikArithmeticResult
{
    private const float FadeSeconds = 0.5f;

    /// <summary>What is seen at first, and what comes after it.</summary>
    public Node failRoot1 = null!, failRoot2 = null!;

    protected override void SetScene(bool isClear) => (failRoot1.IsSwitchedOn, failRoot2.IsSwitchedOn) = (true, false);

    protected override async Task PlayFail()
    {
        await failRoot1.ExFadeActive(false, FadeSeconds).Finished(Lifetime.Token);
        await failRoot2.ExFadeActive(true, FadeSeconds).Finished(Lifetime.Token);
    }
}
