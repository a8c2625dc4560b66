namespace Tovana.Contents.Logic.LD403;

/// <summary>A toy in any colour.</summary>
internal sealed record Toy(string Name, Color Color)
{
    public Picture Draw() => Pictures.Get(Name).Tint(Color);
}
