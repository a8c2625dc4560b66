namespace Tovana.Contents.Coding.C0362;

/// <summary>A block of ice with something in it. In warm light it melts, and water only makes icicles.</summary>
public sealed class C0362Ice : C0362TargetObject
{
    private const float MeltSeconds = 0.8f, HopHeight = 70, HopSeconds = 0.5f, IcicleSeconds = 0.5f;

    /// <summary>The block, what is in it, the puddle that it leaves, and the icicles, which grow from their upper edge.</summary>
    public Node ice = null!, content = null!, puddle = null!, icicles = null!;

    public override ETool Id => ETool.Beam;

    public override (string Done, string Wanted) Words => (C0362_SoundKey.IceDone, C0362_SoundKey.IceWanted);

    public override async Task SetAnswer(bool isRight, CancellationToken run)
    {
        SoundLoader.PlayFromKey(isRight ? C0362_SoundKey.C0362IceSuccess : C0362_SoundKey.C0362IceFail);
        if (!isRight)
        {
            icicles.IsSwitchedOn = true;
            await icicles.ScaleTo(Vector3.One, IcicleSeconds).From(new Vector3(1, 0.05f, 1)).Finished(run);
            return;
        }
        puddle.ExFadeActive(true, MeltSeconds);
        await ice.ScaleTo(new Vector3(1.1f, 0.03f, 1), MeltSeconds).Finished(run);
        ice.IsSwitchedOn = false;
        await content.JumpTo(content.Position, HopHeight, HopSeconds).Finished(run);
    }

    public override void Renew()
    {
        ice.LocalScale = Vector3.One;
        (ice.IsSwitchedOn, puddle.IsSwitchedOn, icicles.IsSwitchedOn) = (true, false, false);
    }
}
