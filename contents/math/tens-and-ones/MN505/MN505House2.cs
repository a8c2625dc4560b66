namespace Tovana.Contents.Math.MN505;

/// <summary>A house on the map. Whoever has been there knows how many live in it.</summary>
public sealed class MN505House2 : Component
{
    private const float Height = 235, SignSize = 88;

    private string _colorName = "";
    private MN505House _house = null!;
    private NumberSign _sign = null!;

    /// <summary>What the child hears when somebody else's house is meant.</summary>
    public string Reason => $"That roof is {_colorName}.";

    public static MN505House2 Add(Node map, string name, Vector2 at, Color roof, string colorName)
    {
        var node = new Node(name, map) { LocalPosition = new(at, 0) };
        node.Area(new(230, 230));
        return node.Add<MN505House2>(house =>
        {
            house._colorName = colorName;
            house._house = MN505House.Add(node, default, Height, roof, order: 110);
            house._sign = node.NumberSign("?", new(0, 74), SignSize, order: 115);
        });
    }

    /// <summary>Opens, and shows how many live here.</summary>
    public void Open(int number)
    {
        _house.Open();
        _sign.Text = $"{number}";
        _sign.Node.Pulse(1.5f, 0.8f);
    }

    /// <summary>It was opened before.</summary>
    public void StandOpen(int number)
    {
        _house.StandOpen();
        _sign.Text = $"{number}";
    }
}
