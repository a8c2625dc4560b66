namespace Tovana.Contents.Logic.Looking;

/// <summary>What somebody on two legs wears and holds.</summary>
internal sealed record Costume(Picture? Hat = null, bool HasSunglasses = false, Picture? Held = null)
{
    private const float GlassesHeight = 122, HeldHeight = 170;

    public void PutOn(SkeletonRenderer figure) => PutOn(figure.Skeleton);

    /// <summary>The same for a figure that isn't on show: on a picture.</summary>
    public void PutOn(Skeleton figure)
    {
        if (Hat is not null)
            figure.Wear(Hat);
        if (HasSunglasses)
            figure.Put(Fit.Eyes, Pictures.Get("sunglasses"), GlassesHeight);
        if (Held is not null)
            figure.Hold(Held, HeldHeight);
    }
}
