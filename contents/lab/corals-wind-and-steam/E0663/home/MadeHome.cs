namespace Tovana.Contents.Exp.E0663;

/// <summary>What the home looks like that the child has made. It stays until the end, for the films in which the fish lives there.</summary>
public sealed class MadeHome : Component
{
    private Picture _look = ClayHome.Look(0);

    /// <summary>The reef with the home that the child has made, or a bare one where there is none.</summary>
    internal static Backdrop At(Backdrop reef, Vector2 middle, float height) => reef.With(place => place.Picture(Made.Find<MadeHome>()?._look ?? ClayHome.Look(0), middle, height, order: 2));

    public void Keep(Picture look) => _look = look;
}
