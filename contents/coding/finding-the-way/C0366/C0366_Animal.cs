namespace Tovana.Contents.Coding.C0366;

/// <summary>An animal beside the road that likes to have its photo taken.</summary>
public sealed class C0366_Animal : PlavoEventScript_EventObject
{
    private SkeletonRenderer _figure = null!;

    public static C0366_Animal Add(C0366_PlayStage stage, string animal, Vector2 at)
    {
        var figure = stage.Node.Figure(Animals.Get(animal), at - new Vector2(0, stage.Cell * 0.36f), order: 10, height: stage.Cell * 0.84f);
        figure.Node.Picture(ArcticPhotos.Spot, new(0, stage.Cell * 0.36f), stage.Cell * 0.96f, order: 6);
        return figure.Node.Add<C0366_Animal>(own => own._figure = figure);
    }

    protected override void OnInvoke() => _figure.State.Set(0, "clear", loop: true);

    protected override void OnReset() => _figure.State.Set(0, "idle", loop: true);
}
