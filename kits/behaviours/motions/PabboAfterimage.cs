namespace Tovana.Modules.Pabbo;

/// <summary>Again and again a pale picture of the thing comes out of it, grows and is gone: look here!</summary>
public sealed class PabboAfterimage : Motion
{
    private const float Growth = 0.6f;

    /// <summary>Seconds between two of them.</summary>
    public float interval = 0.5f;

    private SpriteRenderer? _ghost;

    protected override Pose At(float time)
    {
        var share = time % (1 + interval);
        if (Node.Get<SpriteRenderer>() is not { Sprite: not null } thing)
            return Pose.None;
        _ghost ??= new Node("afterimage", Node).Add<SpriteRenderer>();
        (_ghost.Sprite, _ghost.Size, _ghost.SortingLayer, _ghost.SortingOrder) = (thing.Sprite, thing.Size, thing.SortingLayer, thing.SortingOrder + 1);
        (_ghost.Color, _ghost.Node.LocalScale) = (thing.Color.WithAlpha(MathF.Max(0, 1 - share) * thing.Color.A), new Vector3(1 + (Growth * share)));
        return Pose.None;
    }

    protected override void OnEnable() => _ghost?.Enabled = true;

    protected override void OnDisable() => _ghost?.Enabled = false;
}
