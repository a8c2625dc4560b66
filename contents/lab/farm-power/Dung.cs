namespace Tovana.Contents.Exp;

/// <summary>
/// A lump of dung with a face. There are three that differ, and each has a cry of its own. Its node is where it stands; it has no legs, so it can lie
/// in a heap, on a belt or in a tank. A scene takes [SoundsOf(typeof(Dung))].
/// </summary>
public sealed class Dung : Component
{
    /// <summary>How wide the widest is, and how high the highest, at size 1.</summary>
    public static Vector2 Largest { get; } = new(336, 290);

    /// <summary>The key of what is heard when somebody drops it beside its place.</summary>
    public const string Falls = Dung_SoundKey.c0162_07_down_02;

    /// <summary>Each kind has one of its own, in three voices.</summary>
    private static readonly string[][] s_cries =
    [
        [Dung_SoundKey.DungCry0, Dung_SoundKey.DungCry0_2, Dung_SoundKey.DungCry0_3],
        [Dung_SoundKey.DungCry1, Dung_SoundKey.DungCry1_2, Dung_SoundKey.DungCry1_3],
        [Dung_SoundKey.DungCry2, Dung_SoundKey.DungCry2_2, Dung_SoundKey.DungCry2_3],
    ];

    /// <summary>What their eyes tell, whatever they do: one is awake, one sleepy, and one proud.</summary>
    private static readonly Mood[] s_eyes = [Mood.Calm, Mood.Tired, Mood.Proud];

    private int _kind;
    private float _size;

    public static int Kinds => DungLooks.Count;

    /// <summary>One as a picture, for films and cards.</summary>
    public static Picture Look(int kind, DungState state) => DungLooks.Get(kind, state).ToPicture();

    public SkeletonRenderer Figure { get; private set; } = null!;

    public DungState State { get; private set; }

    /// <summary>What is seen of it, from its node.</summary>
    public Rect Area => DungLooks.Get(_kind, State).Outline.Transform(Matrix3x2.CreateScale(_size)).Bounds;

    /// <param name="at">Where it stands.</param>
    /// <param name="kind">They follow each other; any number will do.</param>
    public static Dung Add(Node parent, Vector2 at, int kind, float size = 1, int order = 0, DungState state = DungState.Fresh)
    {
        var node = new Node("dung", parent) { LocalPosition = new(at, 0) };
        return node.Add<Dung>(dung =>
        {
            (dung._kind, dung._size) = (kind, size);
            dung.Figure = node.Figure(DungLooks.Get(kind, state).Make(), default, size, order);
            dung.Dress(state);
        });
    }

    /// <summary>Lets the whole of it be touched or carried.</summary>
    public Dung Touchable(float margin = 10)
    {
        Node.Area(Area.Size + new Vector2(2 * margin), Area.Center);
        return this;
    }

    /// <summary>Lets the child carry it. One takes dung with a shovel, and sees it below the lump as long as that is in hand.</summary>
    public LoosePiece Carried()
    {
        var shovel = Node.Picture(DungLooks.Shovel, new Vector2(70, 0) * _size, DungLooks.Shovel.Size.Y * _size, Figure.SortingOrder).Node;
        shovel.IsSwitchedOn = false;
        return Touchable().Node.Add<LoosePiece>(piece =>
        {
            piece.OnBeginDragEvent += (_, _) =>
            {
                shovel.IsSwitchedOn = true;
                SoundLoader.PlaySfxFromKey(Dung_SoundKey.c0262_01_waterpop);
            };
            piece.OnEndDragEvent += (_, _) => shovel.IsSwitchedOn = false;
            piece.Sounds("", Falls);
        });
    }

    /// <summary>It dries, or is pressed into fuel.</summary>
    public void Become(DungState state)
    {
        Figure.Data = DungLooks.Get(_kind, state).Make();
        Dress(state);
        Figure.State.Set(0, "idle", loop: true);
    }

    /// <summary>Does something once, "jump" or "surprise", and cries, unless somebody speaks of it meanwhile.</summary>
    public void Cry(string animation = "jump", bool isQuiet = false)
    {
        Figure.State.PlayOnce(animation);
        if (!isQuiet)
            SoundLoader.PlaySfxFromKey(Game.Random.Pick(s_cries[_kind % s_cries.Length]));
    }

    /// <summary>Without legs it lies on the ground itself.</summary>
    private void Dress(DungState state)
    {
        State = state;
        var friend = DungLooks.Get(_kind, state);
        Figure.Node.LocalPosition = new((new Vector2(0, -friend.Outline.Bounds.Bottom) - friend.Middle) * _size, 0);
        ShapeFriend.ShowLimbs(Figure, false, 0);
        Figure.Feel(eyes: s_eyes[_kind % s_eyes.Length], mouth: Mood.Calm);
    }
}
