namespace Tovana.Modules.Fishing;

/// <summary>A fish or a hook with a number. Either can be carried to the other: it is a piece and a place at once.</summary>
public abstract class MN407Catch : Component
{
    public int number;

    /// <summary>The number of what belongs to it.</summary>
    public int partner;

    /// <summary>What belongs together, if it isn't that number.</summary>
    public Func<MN407Fish, MN407Hook, bool>? rule;
    public LoosePiece piece = null!;
    public DropPlace place = null!;

    /// <summary>Where its number is written, if one sees it.</summary>
    protected Node? sign;

    /// <summary>Whether it has found its partner.</summary>
    public bool IsClear { get; private set; }

    /// <summary>Whether nobody holds it.</summary>
    protected bool IsFree => !IsClear && piece.IsLoose;

    /// <summary>Its number is secret until it matters.</summary>
    public void HideSign() => sign?.IsSwitchedOn = false;

    public void ShowSign() => sign?.PopUp();

    /// <summary>It hangs together with its partner from now on.</summary>
    public void Clear() => (IsClear, place.Room, piece.Enabled) = (true, 0, false);

    /// <summary>It can be caught once more.</summary>
    protected void Free()
    {
        (IsClear, piece.Enabled) = (false, true);
        Open();
    }

    protected override void OnCreate()
    {
        place.Takes = other => !IsClear && other.Node.Get<MN407Catch>() is { } found && found.GetType() != GetType() && Fits(found);
        // Nothing is carried to itself.
        piece.OnBeginDragEvent += (_, _) => place.Room = 0;
        piece.OnEndDragEvent += (_, _) => Open();
    }

    /// <param name="stage">The stage.</param>
    /// <param name="number">Its number.</param>
    /// <param name="at">Its place.</param>
    /// <param name="size">Where it is touched.</param>
    /// <param name="sign">Where its number is written; null leaves it out.</param>
    /// <param name="color">The colour of the sign.</param>
    /// <param name="total">What it makes with its partner; without it, both have the same number.</param>
    private protected static T Add<T>(Node stage, int number, int? total, Vector2 at, Vector2 size, Vector2? sign, Color color) where T : MN407Catch, new()
    {
        var node = new Node($"{typeof(T).Name} {number}", stage) { LocalPosition = new(at, 0) };
        node.Area(size);
        var written = sign is { } place ? Sign(node, number, place, color) : null;
        return node.Add<T>(one => (one.number, one.partner, one.piece, one.place, one.sign) = (number, total - number ?? number, node.Add<LoosePiece>(), node.Add<DropPlace>(), written));
    }

    private static Node Sign(Node node, int number, Vector2 at, Color color)
    {
        var sign = new Node("sign", node) { LocalPosition = new(at, 0) };
        sign.Picture(Picture.Draw($"sign {color}", 120, 120, p =>
        {
            p.Fill(Shape.Circle(58), color.Darker(0.18f));
            p.Fill(Shape.Circle(new(0, 3), 53), color);
        }), default, 104, order: 32);
        sign.Words($"{number}", new(0, 3), 78, Colors.Ink, order: 33);
        return sign;
    }

    private bool Fits(MN407Catch found) => rule is null ? found.number == partner : this is MN407Fish fish ? rule(fish, (MN407Hook)found) : rule((MN407Fish)found, (MN407Hook)this);

    private void Open() => place.Room = IsClear ? 0 : 1;
}
