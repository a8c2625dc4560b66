namespace Tovana.Contents.Exp;

/// <summary>
/// A cupcake, from the empty paper case to the cream. The case has a face, and the colour of what belongs into it: filled with something else
/// it looks sad.
/// </summary>
public sealed class Cupcake : Component
{
    /// <summary>How wide the case is at its rim, and how high everything is without and with cream.</summary>
    public const float Width = 300, CakeHeight = 226, Height = 400;

    /// <summary>How high something is that lies on top.</summary>
    public const float ToppingHeight = 104;

    private const float ToppingSinks = 26;

    /// <summary>Raw dough lies behind the rim of the case, and baked dough over it.</summary>
    private const int RawOrder = 0, CaseOrder = 1, BakedOrder = 2, ToppingOrder = 3, CreamOrder = 4;

    private SpriteRenderer _inside = null!, _case = null!, _topping = null!, _cream = null!;

    /// <summary>What belongs into it.</summary>
    public Flavour Flavour { get; private set; }

    /// <summary>What is in it; nothing in an empty case.</summary>
    public Flavour? Dough { get; private set; }

    public bool IsBaked { get; private set; }

    public Cream? Cream { get; private set; }

    /// <summary>Where something lands that falls onto it.</summary>
    public Vector3 Top => Node.ToWorld(new Vector3(0, IsBaked ? CakeHeight : 130, 0));

    /// <summary>Puts an empty case into a scene. It is held by its foot.</summary>
    /// <param name="size">At 1 it is as large as its constants tell.</param>
    public static Cupcake Add(Node parent, Flavour flavour, Vector2 at, float size = 1, int order = 0)
    {
        var node = new Node("cupcake", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var cupcake = node.Add<Cupcake>();
        cupcake.Flavour = flavour;
        (cupcake._inside, cupcake._case, cupcake._topping, cupcake._cream) = (Part(RawOrder), Part(CaseOrder), Part(ToppingOrder), Part(CreamOrder));
        cupcake.Feel(Mood.Calm);
        return cupcake;

        SpriteRenderer Part(int order) => new Node("part", node) { LocalPosition = new(0, CupcakePictures.Height / 2, 0) }.Add<SpriteRenderer>(part =>
            (part.SortingLayer, part.SortingOrder) = (SortingLayers.Object, order));
    }

    /// <summary>An empty case again.</summary>
    public void Renew()
    {
        (Dough, IsBaked, Cream) = (null, false, null);
        (_inside.Sprite, _topping.Sprite, _cream.Sprite) = (null, null, null);
        Feel(Mood.Calm);
    }

    /// <summary>Takes dough in. Right or wrong, one sees it in its face.</summary>
    public void Fill(Flavour dough)
    {
        (Dough, IsBaked) = (dough, false);
        ShowDough(CupcakePictures.Dough(dough), RawOrder);
        Feel(dough == Flavour ? Mood.Glad : Mood.Sad);
    }

    /// <summary>Lets the dough rise over the rim. An empty case gets the dough that it wants first.</summary>
    public void Bake()
    {
        (Dough, IsBaked) = (Dough ?? Flavour, true);
        ShowDough(CupcakePictures.Cake(Dough.Value), BakedOrder);
    }

    /// <summary>Takes something on top, which sinks in a little.</summary>
    public void Put(Picture? topping)
    {
        _topping.Node.LocalPosition = new(0, CakeHeight + (ToppingHeight / 2) - ToppingSinks, 0);
        _topping.Sprite = topping is null ? null : new Sprite(topping) { PixelsPerUnit = topping.Size.Y / ToppingHeight };
    }

    /// <summary>Takes cream on top, in place of any other.</summary>
    public void Put(Cream cream)
    {
        Cream = cream;
        Show(_cream, CupcakePictures.Top(cream));
    }

    /// <summary>What it stands on has stopped.</summary>
    public void Jolt() => Jolt(Node);

    public static void Jolt(Node cupcake) => cupcake.PunchTurn(-4, 0.35f, swings: 2);

    /// <summary>Calm, glad or sad.</summary>
    public void Feel(Mood mood) => Show(_case, CupcakePictures.Case(Flavour, mood));

    private void ShowDough(Picture picture, int order)
    {
        Show(_inside, picture);
        _inside.SortingOrder = order;
    }

    private static void Show(SpriteRenderer part, Picture picture) => part.Sprite = new Sprite(picture);
}
