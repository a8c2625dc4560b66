namespace Tovana.Contents.Math.MN509;

/// <summary>A little monster that walks to its place, wherever that is.</summary>
public sealed class MN509_Monster : Component
{
    private const float Height = 205;

    private SkeletonRenderer _anim = null!;

    public static MN509_Monster Add(Node parent, SkeletonData look, Vector2 at, int order)
    {
        var figure = parent.Figure(look, at, height: Height, order: order);
        return figure.Node.Add<MN509_Monster>(own => own._anim = figure);
    }

    public void PlayAnim(string name) => _anim.State.PlayOnce(name);

    /// <summary>Goes up the steps of a slide, and down on the other side.</summary>
    public async Task SlideDown(Slide slide, float speed)
    {
        await Go(slide.At(slide.Look.Foot), Gait.Run, speed);
        await slide.Climb(_anim);
        await slide.Descend(_anim);
    }

    /// <param name="speed">Units a second.</param>
    public Task Go(Vector3 place, Gait gait, float speed) => _anim.Go(place, gait, Lifetime.Token, Vector3.Distance(Node.Position, place) / speed, isHeard: false);
}
