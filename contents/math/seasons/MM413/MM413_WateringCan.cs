namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A can that pours as long as the child holds it, on the bed below its spout. It stays where it is put down.</summary>
public sealed class MM413_WateringCan : LoosePiece
{
    private static readonly Vector3 s_spout = new(95, -20, 0);

    private const float Middle = 50, TiltSeconds = 0.2f;

    /// <summary>How it is held while it pours, in degrees.</summary>
    private const float Tilt = -32;

    private Node? _pouring;

    public MM413_Ground[] grounds = [];
    public SpriteRenderer look = null!;
    public ParticleSystem water = null!;

    /// <summary>Whether a plant has become big under it since it was taken up.</summary>
    public bool HasRaised { get; private set; }

    /// <summary>Whether whoever stands there gets wet.</summary>
    public bool Wets(Vector3 feet) => IsDragging && Node.Position + s_spout - feet is { X: > -80 and < 80, Y: > 0 and < 330 };

    protected override void OnCreate()
    {
        base.OnCreate();
        (GoesHome, Within) = (false, Lawn.Under(Middle));
        OnBeginDragEvent += (_, _) =>
        {
            HasRaised = false;
            _pouring = SoundLoader.PlaySfxLoopFromKey(MM413_SoundKey.MM413_water_pour_3);
            water.PlayOnce();
            look.Node.TurnLocalTo(new Vector3(0, 0, Tilt), TiltSeconds);
        };
        OnEndDragEvent += (_, _) =>
        {
            _pouring?.Destroy();
            water.Stop();
            look.Node.TurnLocalTo(Vector3.Zero, TiltSeconds);
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_put_3);
        };
    }

    protected override void OnUpdate()
    {
        if (!IsDragging)
        {
            look.SortingOrder = Lawn.OrderAt(Node.LocalPosition.Y - Middle);
            return;
        }
        var spout = Node.Position + s_spout;
        // The water falls a little before it reaches the soil, and whoever holds the can itself over a plant means that.
        if (Array.Find(grounds, ground => ground.Plant is { IsGrowComplete: false } && ground.Node.Position.X - spout.X is > -170 and < 100 && spout.Y - ground.Node.Position.Y is > -40 and < 230)?.Plant is not { } plant)
            return;
        plant.GrowUp(Game.Clock.Step);
        HasRaised |= plant.IsGrowComplete;
    }
}
