namespace Tovana.Contents.Math.MN484;

/// <summary>A basket of bottles. Tapped, it is gone, and the bottles stand in order.</summary>
public sealed class MN484_ShoppingBasket : HiddenGroup
{
    private const float Seconds = 0.5f;

    /// <summary>Behind the bottles.</summary>
    public Node back = null!;

    private Vector3[] _bundleTarget = [];

    protected override async Task Uncover(CancellationToken token)
    {
        cover.ExFadeActive(false, Seconds);
        back.ExFadeTo(0, Seconds);
        things.Tie(Seconds);
        foreach (var (i, bottle) in things.Items.Index())
        {
            bottle.MoveLocalTo(_bundleTarget[i], Seconds).Ease(Ease.OutQuad);
            bottle.TurnLocalTo(0, Seconds);
        }
        await Wait.Seconds(Seconds, token);
    }

    /// <summary>The bottles stick out of the basket as they like.</summary>
    protected override void OnCreate()
    {
        things.Untie(0);
        _bundleTarget = [.. things.Items.Select(static bottle => bottle.LocalPosition)];
        foreach (var (i, bottle) in things.Items.Index())
        {
            bottle.LocalPosition = new((i - 3) * 38, 30 + (i % 2 * 26), 0);
            bottle.LocalAngles = new(0, 0, (3 - i) * 5);
        }
    }
}
