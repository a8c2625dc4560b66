namespace Tovana.Contents.Math.MM409;

/// <summary>A scarecrow to be built. A sparrow sits on it until it gets its first part.</summary>
public sealed class MM409_Scarecrow : BuiltFigure
{
    private const float FlySeconds = 2, SparrowSize = 0.6f, HatHeight = 90;

    private static readonly (EPartType Part, int Order)[] s_orders = [(EPartType.Arm, 1), (EPartType.Body, 2), (EPartType.Head, 3), (EPartType.Hat, 4)];

    public SkeletonRenderer sparrow = null!;

    public bool HasSparrow { get; private set; }

    public static MM409_Scarecrow Add(Node stage, Vector2 at = default, params int[] looks)
    {
        var (node, size) = (new Node("scarecrow", stage) { LocalPosition = new(at, 0) }, StrawParts.Frame.Size);
        node.Picture(StrawParts.Frame, new(0, size.Y / 2), size.Y);
        node.Area(size, new(0, size.Y / 2));
        var scarecrow = node.Add<MM409_Scarecrow>(own => (own.objectType, own.danceKey) = ((int)EMM409_ObjectType.Scarecrow, MM409_SoundKey.mn409_06_scarecrow));
        scarecrow.Perch();
        foreach (var (part, order) in s_orders)
            scarecrow.AddPlace((int)part, StrawParts.PlaceOf(part), order);
        foreach (var look in looks)
            scarecrow.SetPartData(StrawParts.All[look]);
        return scarecrow;
    }

    public override void Undress()
    {
        base.Undress();
        if (!HasSparrow)
            Perch();
    }

    public override void SetPart(PartLook look)
    {
        if (HasSparrow)
            SparrowFlyaway();
        base.SetPart(look);
    }

    public override void SetPartData(PartLook look)
    {
        if (HasSparrow)
            sparrow.Node.Destroy();
        HasSparrow = false;
        // Whoever touches its hat doesn't mean the sky. Without one, a friend behind it can be touched there.
        if (look.Kind == (int)EPartType.Hat && Lacks(look.Kind))
            Node.Area(new(StrawParts.Frame.Size.X, HatHeight), new(0, StrawParts.Frame.Size.Y + (HatHeight / 2)));
        base.SetPartData(look);
    }

    protected override void Wobble()
    {
        if (!HasSparrow)
        {
            base.Wobble();
            return;
        }
        if (sparrow.State.Current()?.Name == "fly")
            return;
        SoundLoader.PlaySfxFromKey(MM409_SoundKey.mo680_03_birdfly);
        sparrow.State.PlayOnce("fly", "idle");
    }

    private void Perch() => (HasSparrow, sparrow) = (true, Node.Figure(Animals.Get("bird"), new(92, 212), SparrowSize, order: 6));

    private void SparrowFlyaway()
    {
        HasSparrow = false;
        SoundLoader.PlaySfxFromKey(MM409_SoundKey.mm409_07_birdfly);
        // Whoever carries the scarecrow away doesn't take the bird along.
        sparrow.Node.SetParent(Node.Parent);
        sparrow.State.Set(0, "fly", loop: true);
        sparrow.Node.MoveBy(new(Game.Random.Range(200f, 500), Game.Random.Range(200f, 500)), FlySeconds).OnComplete(sparrow.Node.Destroy);
        sparrow.Node.ExFadeTo(0, FlySeconds).Ease(Ease.InCubic);
    }
}
