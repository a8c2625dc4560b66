namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// A tree in a landscape. What the child lets go in its crown hangs there and goes along with it. At a tap the tree shakes, and lets fall
/// some of what hangs in it.
/// </summary>
public sealed class PlantedTree : PlavoPlacementObject
{
    private const float Shakes = 3, Dense = 88;
    private const int FarEnd = 40;

    private static readonly ParticleSettings s_falling = Particles.Leaves with { Loops = false, Duration = 0.5f, Rate = 24, RunsAhead = 0, Area = new(260, 140), Life = (1.2f, 2), Speed = (150, 240), Size = (34, 52) };

    /// <summary>What hangs well is wholly in the crown.</summary>
    private static readonly Vector2[] s_corners = [new(-45, 0), new(45, 0), new(0, -45), new(0, 45)];

    private ParticleSystem _falling = null!;

    public Tree tree = null!;

    /// <summary>The number by which the lecture keeps it.</summary>
    public int objectType;

    /// <summary>What is heard when it shakes.</summary>
    public string shakeKey = PlavoOpenWorldSoundKey.mm401_05_leaves;

    /// <summary>Told of each tap.</summary>
    public event Action? Shaken;

    /// <summary>Nobody gets lost behind a tree.</summary>
    protected override int Depth => base.Depth - FarEnd - 1;

    /// <summary>All that hangs in it.</summary>
    public IEnumerable<HangingThing> Hung => Node.Children.Select(static child => child.Get<HangingThing>()).OfType<HangingThing>();

    /// <summary>Plants a tree, or makes one for the tray.</summary>
    /// <param name="stage">The landscape.</param>
    /// <param name="tree">Which one.</param>
    /// <param name="type">The number by which the lecture keeps it.</param>
    /// <param name="foot">Where it stands.</param>
    public static PlantedTree Add(Node stage, Tree tree, int type, Vector2 foot = default)
    {
        var node = new Node(tree.Picture.Name, stage) { LocalPosition = new(foot, 0) };
        node.Picture(tree.Picture, tree.Middle);
        node.Area(new(tree.Crown.Bounds.Width, tree.Crown.Bounds.Top), new(0, tree.Crown.Bounds.Top / 2));
        return node.Add<PlantedTree>(own => (own.tree, own.objectType) = (tree, type));
    }

    /// <summary>The one in sight in which least hangs, if there is any.</summary>
    public static PlantedTree? Emptiest()
    {
        var game = Game.Current;
        return game.Scenes.FindAll<PlantedTree>().Where(tree => game.Screen.MainCamera!.WorldToViewport(tree.Node.Position).X is > 0.1f and < 0.9f).MinBy(static tree => tree.Hung.Count());
    }

    /// <summary>Where a new tree hides nobody: at the far end of the ground, as far from the others as one sees.</summary>
    public static Vector3 FreeGround()
    {
        var (game, sky) = (Game.Current, Screen.Height / 4);
        var others = game.Scenes.FindAll<PlavoPlacementObject>().Where(static thing => thing is not HangingThing { Tree: not null }).Select(static thing => thing.Node.Position.X).ToArray();
        var middle = game.Screen.MainCamera!.Node.Position.X;
        return new(Enumerable.Range(-5, 11).Select(step => middle + (step * 90)).MaxBy(x => others.Min(other => MathF.Abs(other - x))), sky, 0);
    }

    public override int GetObjectType() => objectType;

    /// <summary>Whether something that is let go here hangs in it.</summary>
    public bool Covers(Vector3 place)
    {
        var inTree = Node.ToLocal(place);
        return Enabled && tree.Crown.Contains(new(inTree.X, inTree.Y));
    }

    /// <summary>Where something can hang without covering the rest, from the middle of the crown outwards.</summary>
    public Vector3 FreePlace()
    {
        var (crown, taken) = (tree.Crown.Bounds, Hung.Select(static thing => thing.Node.LocalPosition).ToArray());
        var places = from row in Enumerable.Range(1, 6)
                     from column in Enumerable.Range(1, 6)
                     let place = new Vector3(crown.Left + (crown.Width * column / 7), crown.Bottom + (crown.Height * row / 7), 0)
                     where s_corners.All(corner => tree.Crown.Contains(new Vector2(place.X, place.Y) + corner))
                     orderby Vector3.Distance(place, new(crown.Center, 0))
                     select place;
        var free = places.ToArray();
        return Node.ToWorld(Array.Find(free, place => taken.All(other => Vector3.Distance(other, place) > Dense)) is { X: not 0 } found ? found : free[0]);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Add<PabboAnimateSwing>(static swing => (swing.fAngle, swing.fSpeed, swing.Range) = (2.5f, Shakes, new(Shakes)));
        _falling = Node.Effect(s_falling, at: tree.Crown.Bounds.Center);
        Tapped += _ => Shake();
    }

    /// <summary>Answers a tap, or whatever else sets its leaves moving.</summary>
    public void Shake()
    {
        Interact.Above(Node)?.ClickInteraction();
        SoundLoader.PlaySfxFromKey(shakeKey);
        Node.Get<PabboAnimateSwing>()!.ON();
        // However many there are of a kind, each kind has its turn.
        var kinds = Hung.Select(static thing => thing.picture).Distinct().ToArray();
        _falling.Settings = kinds.Length == 0 ? s_falling with { Colors = [tree.Leaves] } : s_falling with { Looks = [Game.Random.Pick(kinds)], Colors = [Color.White] };
        _falling.PlayOnce();
        Shaken?.Invoke();
    }
}
