namespace Tovana.Contents.Coding.C1063;

/// <summary>A hammer or a spear that isn't finished yet. Three blows make a hammer, and break a spear; the grinder makes a spear, and scratches a hammer.</summary>
public sealed class C1063_Weapon : Component
{
    private const int Blows = 3, Order = 40;

    private IReadOnlyList<Node> _looks = [];
    private int _blows;

    /// <summary>Heard of with the blow, or the grinding, that has made it.</summary>
    public event Action? Completed;

    public WeaponType Type { get; private set; }

    /// <summary>What the robot has to do with it.</summary>
    public C1063_CommandType Needs => Type == WeaponType.Hammer ? C1063_CommandType.Forging : C1063_CommandType.Grinding;

    /// <param name="feet">The place on which it stands.</param>
    public static C1063_Weapon Add(Node parent, WeaponType type, Vector2 feet)
    {
        var node = new Node($"{type}", parent) { LocalPosition = new(feet, 0) };
        Picture[] looks = type == WeaponType.Hammer
            ? [SmithPictures.Hammer(0), SmithPictures.Hammer(1), SmithPictures.Hammer(2), SmithPictures.Hammer(Blows), SmithPictures.ScratchedHammer]
            : [SmithPictures.BluntSpear, SmithPictures.Spear, SmithPictures.BrokenSpear];
        return node.Add<C1063_Weapon>(own => (own.Type, own._looks) =
            (type, [.. looks.Select(look => node.Picture(look, new(0, look.Size.Y / 2), look.Size.Y, Order).Node)]));
    }

    public void Hammering()
    {
        _blows++;
        if (Type == WeaponType.Hammer)
        {
            Show(_blows);
            if (_blows == Blows)
                Completed?.Invoke();
        }
        else if (_blows == Blows)
            Show(2);
    }

    public void Grinding()
    {
        Show(Type == WeaponType.Spear ? 1 : Blows + 1);
        if (Type == WeaponType.Spear)
            Completed?.Invoke();
    }

    /// <summary>As it comes out of the fire.</summary>
    public void Renew()
    {
        _blows = 0;
        Node.IsSwitchedOn = true;
        Show(0);
    }

    protected override void OnCreate() => Show(0);

    private void Show(int look)
    {
        foreach (var (i, one) in _looks.Index())
            one.IsSwitchedOn = i == look;
    }
}
