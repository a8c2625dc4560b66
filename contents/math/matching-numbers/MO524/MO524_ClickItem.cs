namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>A card with a number and as many dots, which is much larger as long as it is picked.</summary>
public sealed class MO524_ClickItem : PairCard
{
    private const float Picked = 1.15f, PickSeconds = 0.5f, ShadeSeconds = 0.3f;

    private static readonly Color s_shade = Color.White.Darker(0.5f);

    /// <summary>Half as bright, with its number.</summary>
    public override void Shade(bool isShaded)
    {
        foreach (var part in Node.FindAll<Renderer>(Among.Active))
            part.ColorTo(isShaded ? s_shade : Color.White, ShadeSeconds);
    }

    protected override void Raise(bool isPicked) => Node.ScaleTo(isPicked ? Picked : 1, PickSeconds).Ease(Ease.InOutBack);
}
