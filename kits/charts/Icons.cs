namespace Tovana.Modules.Charts;

/// <summary>Animals and friends as a graph shows them: all equally large, whatever their shape.</summary>
public static class Icons
{
    private const float Size = 200;

    /// <summary>Somebody on a square.</summary>
    public static Picture Icon(this SkeletonData figure)
    {
        var look = figure.ToPicture();
        var area = look.Size * (Size / MathF.Max(look.Size.X, look.Size.Y));
        return Picture.Draw(figure.Name, Size, Size, p => p.Draw(look, Rect.Around(default, area)));
    }
}
