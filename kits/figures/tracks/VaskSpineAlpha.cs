namespace Tovana.VaskLab;

/// <summary>How visible a figure is, in the world or on a canvas.</summary>
public sealed class VaskSpineAlpha(ISkeletonView view)
{
    private IColored Thing => view is SkeletonGraphic graphic ? graphic : view.Skeleton;

    public float Get() => Thing.Color.A;

    public void Set(float v) => Thing.Color = Thing.Color.WithAlpha(v);

    public Tween To(float endValue, float durationSec) => Thing.FadeTo(endValue, durationSec);
}
