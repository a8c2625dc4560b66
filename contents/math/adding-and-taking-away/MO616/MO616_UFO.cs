namespace Tovana.Contents.Math.MO616;

/// <summary>A flying saucer that looks for its star.</summary>
public sealed class MO616_UFO : CarriedSum
{
    /// <summary>So long it is away.</summary>
    public const float AwaySeconds = 2 * DizzySeconds;

    private const float DizzySeconds = 1, Whirls = 720;

    /// <summary>Who gets out.</summary>
    public SkeletonRenderer alien = null!;

    /// <summary>The stars that circle above it when it has whirled.</summary>
    public Node dizzy = null!;

    /// <summary>Whirls out of the picture, and comes back dizzy.</summary>
    public async Task WhirlAway(Vector3 outside, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_failout);
        figure.Node.SpinBy(Whirls, DizzySeconds).Ease(Ease.Linear);
        await Node.MoveTo(outside, DizzySeconds).Ease(Ease.InQuad).Finished(token);
        SoundLoader.PlaySfxFromKey(MO616_SoundKey.ufo_dizzy);
        dizzy.IsSwitchedOn = true;
        dizzy.SpinBy(-Whirls / 4, DizzySeconds).Ease(Ease.Linear).OnComplete(() => dizzy.IsSwitchedOn = false);
        figure.Node.PunchTurn(length: DizzySeconds);
        await piece.GoHome(DizzySeconds);
    }

    protected override void OnCreate() => dizzy.IsSwitchedOn = false;
}
