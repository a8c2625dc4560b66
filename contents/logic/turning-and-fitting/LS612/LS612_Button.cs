namespace Tovana.Contents.Logic.LS612;

/// <summary>A place on the map. What covers it can be lifted, and maybe a toy lies below.</summary>
public sealed class LS612_Button : Component
{
    private const float Aside = 118, Lift = 22, LiftSeconds = 0.5f, Tilt = -14;

    /// <summary>The toy, if it is here.</summary>
    public Node? toy;

    public SpriteRenderer cover = null!;

    /// <summary>A light around it, as long as it can be touched.</summary>
    public SpriteRenderer light = null!;

    /// <summary>The way to this place, from the star.</summary>
    public Vector2[] way = [];

    /// <summary>Over the way, where it covers no other place.</summary>
    private Vector2 Away => new(MathF.Sign(way[^2].X - way[^1].X) * Aside, Lift);

    protected override void OnUpdate() => light.Enabled = Interact.Above(Node) is { CanInteractAndNotInteracting: true };

    public async Task Open(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(LS612_SoundKey.c0161_12_whoosh02);
        toy?.IsSwitchedOn = true;
        cover.SortingOrder += 5;
        cover.Node.TurnLocalTo(Tilt, LiftSeconds);
        await cover.Node.MoveBy(Away, LiftSeconds).Finished(token);
    }

    public async Task Close(CancellationToken token)
    {
        cover.Node.TurnLocalTo(0, LiftSeconds);
        await cover.Node.MoveBy(-Away, LiftSeconds).Finished(token);
        cover.SortingOrder -= 5;
    }
}
