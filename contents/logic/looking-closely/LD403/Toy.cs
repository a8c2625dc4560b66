namespace Tovana.Contents.Logic.LD403;

/// <summary>A toy in any colour.</summary>
internal sealed record Toy(string Name, Color Color)
{
    /// <summary>Those whose pictures are seen from above lie on their side, with their heads to the right: by so many degrees they are turned.</summary>
    private static readonly Dictionary<string, float> s_lying = new() { ["crocodile"] = -90, ["lizard"] = -90 };

    public Picture Draw()
    {
        var look = Pictures.Get(Name).Tint(Color);
        return !s_lying.TryGetValue(Name, out var turn) ? look : Picture.Draw($"{Color} {Name} that lies", look.Size.X, look.Size.Y, p =>
            p.At(Craft.Turned(0, 0, turn), p => p.Draw(look, Rect.Around(default, look.Size))));
    }
}
