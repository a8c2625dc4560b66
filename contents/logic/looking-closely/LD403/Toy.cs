namespace Tovana.Contents.Logic.LD403;

/// <summary>A toy in any colour.</summary>
internal sealed record Toy(string Name, Color Color)
{
    /// <summary>Its picture is seen from above, head down.</summary>
    private const string HeadDown = "crocodile";

    public Picture Draw()
    {
        var look = Pictures.Get(Name).Tint(Color);
        return Name != HeadDown ? look : Picture.Draw($"{Color} {Name} on its feet", look.Size.X, look.Size.Y, p =>
            p.At(Craft.Turned(0, 0, 180), p => p.Draw(look, Rect.Around(default, look.Size))));
    }
}
