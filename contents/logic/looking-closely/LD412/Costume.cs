namespace Tovana.Contents.Logic.LD412;

/// <summary>What a dancer wears.</summary>
internal sealed record Costume(Picture Hat, bool HasSunglasses = false)
{
    private const float GlassesHeight = 90;

    public void PutOn(SkeletonRenderer dancer)
    {
        dancer.Wear(Hat);
        if (HasSunglasses)
            dancer.Put(Fit.Eyes, Pictures.Get("sunglasses"), GlassesHeight);
    }
}
