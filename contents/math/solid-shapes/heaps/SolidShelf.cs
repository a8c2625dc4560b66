namespace Tovana.Contents.Math.SolidShapes;

/// <summary>
/// Solids side by side, to be carried to a place where they fall. As soon as one is taken, the next of its kind stands on the shelf. What is let go
/// beside the place is gone.
/// </summary>
public sealed class SolidShelf : Component
{
    /// <summary>A hand that moves slower only lets go, and nothing flies faster than this.</summary>
    private const float Still = 60, Fastest = 1200;

    /// <summary>How much of the hand's speed a solid keeps: what a quick child only sets down stays standing.</summary>
    private const float Swing = 0.2f;

    private readonly List<FallingSolid> _brought = [];
    private FallingSolid[] _offered = [];

    /// <summary>What each spot of the shelf offers, one after the other.</summary>
    public SolidPose[][] kinds = [];

    /// <summary>Where they stand, below the shelf's node.</summary>
    public Vector2[] spots = [];

    public DropPlace site = null!;

    /// <summary>How the ground of the site leans, in degrees.</summary>
    public float lean;

    /// <summary>Whether a solid flies on as the hand went, and knocks away what it is dropped on.</summary>
    public bool isFlicked;

    /// <summary>Whether what was brought stays where it lies: a trembling finger would pull it out of a tower.</summary>
    public bool staysPut;

    /// <summary>The solids lie before what has a lower order.</summary>
    public int order = 30;

    /// <summary>The keys of what is heard when one is taken, let go, has fallen, and is thrown away.</summary>
    public string takeKey = "", dropKey = "", landKey = "", awayKey = "";

    /// <summary>Told of each one that the child has brought from the shelf.</summary>
    public event Action<FallingSolid>? Brought;

    /// <summary>Told of each one that is new on the shelf.</summary>
    public event Action<FallingSolid>? Offered;

    /// <summary>What stands on each spot of the shelf.</summary>
    public IReadOnlyList<FallingSolid> OnShelf => _offered;

    /// <summary>What the child has brought to its place.</summary>
    public IReadOnlyList<FallingSolid> AtSite => _brought;

    /// <summary>Brings one there without the child.</summary>
    public void Bring(int spot, Vector2 to)
    {
        var solid = _offered[spot];
        solid.Node.Position = new(to, 0);
        solid.Piece.Settle(site);
    }

    /// <summary>Takes away what was brought.</summary>
    public void Remove(FallingSolid solid)
    {
        _brought.Remove(solid);
        solid.Piece.Leave();
        solid.Node.Destroy();
    }

    protected override void OnCreate()
    {
        (site.Spot, site.Room, site.LetsGo, site.Wants) = (null, int.MaxValue, !staysPut, static _ => false);
        _offered = [.. spots.Select((_, spot) => Offer(spot, 0))];
    }

    private FallingSolid Offer(int spot, int kind)
    {
        var pose = kinds[spot][kind];
        var solid = FallingSolid.Add(Node, pose, spots[spot] + new Vector2(0, pose.Size.Y / 2), order);
        solid.Piece.OnBeginDragEvent += (_, _) =>
        {
            SoundLoader.PlaySfxFromKey(takeKey);
            solid.Hold();
            if (_offered[spot] == solid)
                OfferNext();
        };
        // Whoever has only touched it finds it there again, and not the next one.
        solid.Piece.CameHome += () =>
        {
            if (_offered[spot] == solid || _brought.Contains(solid))
                return;
            _offered[spot].Node.Destroy();
            _offered[spot] = solid;
        };
        solid.Piece.Dropped += Judge;
        solid.Piece.Slipped += Judge;
        solid.Piece.Settled += () =>
        {
            SoundLoader.PlaySfxFromKey(dropKey);
            KeepInside(solid);
            // It is seen before all on which it lies.
            solid.Node.SiblingIndex = -1;
            var dropped = solid.Node.Position;
            solid.Fall(lean);
            if (isFlicked)
                Throw(solid, dropped);
            if (_offered[spot] == solid)
                OfferNext();
            if (!_brought.Contains(solid))
                Take(solid);
        };
        solid.Landed += () => SoundLoader.PlaySfxFromKey(landKey);
        return solid;

        void OfferNext()
        {
            _offered[spot] = Offer(spot, (kind + 1) % kinds[spot].Length);
            _offered[spot].Node.PopUp();
            Offered?.Invoke(_offered[spot]);
        }

        void Judge(Drop drop)
        {
            if (drop.IsRight)
                return;
            SoundLoader.PlaySfxFromKey(awayKey);
            Remove(solid);
        }
    }

    private void Take(FallingSolid solid)
    {
        _brought.Add(solid);
        Brought?.Invoke(solid);
    }

    /// <summary>Whoever lets go of one at the edge would drop it into what stands beside the site.</summary>
    private void KeepInside(FallingSolid solid)
    {
        var (area, half) = (site.Node.Get<Collider>()!.Bounds, solid.Pose.Size.X / 2);
        var place = solid.Node.Position;
        solid.Node.Position = place with { X = System.Math.Clamp(place.X, area.Left + half, area.Right - half) };
    }

    /// <summary>It goes on as the hand went. What lies where it was dropped flies the same way, or to its side.</summary>
    private void Throw(FallingSolid solid, Vector3 dropped)
    {
        var isThrown = solid.Flick.Length() > Still;
        foreach (var other in _brought)
        {
            var way = (other.Node.Position - dropped).AsVector2();
            if (other != solid && way.Length() < (other.Pose.Size.X + solid.Pose.Size.X) / 2)
                other.Body.Velocity = Fastest * Vector2.Normalize(Aside(isThrown ? solid.Flick : way));
        }
        if (isThrown)
            solid.Body.Velocity = solid.Flick * MathF.Min(Swing, Fastest / solid.Flick.Length());
    }

    /// <summary>Never into the ground.</summary>
    private static Vector2 Aside(Vector2 way) => new(way.X == 0 ? 1 : way.X, MathF.Max(0, way.Y));
}
