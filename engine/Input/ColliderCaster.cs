namespace Tovana.Engine;

/// <summary>Lets pointers reach the colliders that the camera on the same node shows.</summary>
public sealed class ColliderCaster : Caster
{
    /// <summary>The mask of the layers whose colliders count.</summary>
    public int Layers { get; set; } = -1;

    internal override void Find(Vector2? point, List<RankedHit> hits)
    {
        if (Node.Get<Camera>() is { IsRunning: true } camera)
            Find(camera, Layers, point, hits);
    }

    /// <summary>Adds the colliders that a camera shows, with or without a caster.</summary>
    internal static void Find(Camera camera, int layers, Vector2? point, List<RankedHit> hits)
    {
        if (camera.Target is not null || (point is { } onScreen && !camera.ScreenArea.Contains(onScreen)))
            return;
        layers &= camera.Layers;
        var ray = camera.RayThrough(point ?? default);
        foreach (var collider in camera.Game.Physics.Colliders)
            if ((layers & (1 << collider.Node.Layer)) != 0 && !collider.Node.IsDoomed && (point is null || (ray.AtDepth(collider.Node.World.M43) is { } place && collider.Contains(place.AsVector2()))))
                hits.Add(new RankedHit(HitRank.Of(collider.Node, collider.Renderer, camera.Depth), new PointerHit(collider, camera)));
    }
}
