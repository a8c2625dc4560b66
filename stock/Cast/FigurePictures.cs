namespace Tovana.Stock;

/// <summary>Somebody as a picture: for a card, a shadow, a page of a book.</summary>
public static class FigurePictures
{
    // A small picture tells how far a figure reaches; arms, ears and jumps go far beyond its bounds.
    private const float Measure = 0.25f, Around = 420;

    /// <summary>A moment of an animation in its true size, cut to what is drawn.</summary>
    /// <param name="figure">Who it is.</param>
    /// <param name="animation">What it does; any name will do, as always.</param>
    /// <param name="share">The moment, from 0 to 1.</param>
    /// <param name="dress">Gives it a thing, a hat or a mood first.</param>
    public static Picture ToPicture(this SkeletonData figure, string animation = "idle", float share = 0, Action<Skeleton>? dress = null) =>
        figure.ToSprite(animation, share, dress).Picture!;

    /// <summary>
    /// Gives pictures the same room, all on one ground, so that on cards of one size who is small stays small beside the others.
    /// </summary>
    public static Picture[] InOneScale(this IEnumerable<Picture> pictures)
    {
        Picture[] all = [.. pictures];
        var room = all.Aggregate(Vector2.Zero, static (most, picture) => Vector2.Max(most, picture.Size));
        return [.. all.Select(picture => Picture.Draw(picture.Name, room.X, room.Y, p =>
            p.Draw(picture, Rect.Around(new(0, (picture.Size.Y - room.Y) / 2), picture.Size))))];
    }

    /// <summary>The same, held by its feet: where it lies, the figure itself can take its place.</summary>
    public static Sprite ToSprite(this SkeletonData figure, string animation = "idle", float share = 0, Action<Skeleton>? dress = null)
    {
        var skeleton = figure.At(animation, figure.FindNearestAnimation(animation) is { } movement ? movement.Length * share : 0, dress);
        var area = skeleton.Extent();
        var look = Picture.Draw($"{figure.Name} {animation}", area.Width, area.Height, p => p.At(-area.Center.X, -area.Center.Y, p => skeleton.Draw(p, Color.White)));
        return new(look) { Pivot = -new Vector2(area.X, area.Y) / area.Size };
    }

    /// <summary>The figure after so many seconds of an animation.</summary>
    internal static Skeleton At(this SkeletonData figure, string animation, float seconds, Action<Skeleton>? dress = null)
    {
        var skeleton = new Skeleton(figure);
        dress?.Invoke(skeleton);
        var state = new AnimationState(skeleton);
        state.Set(0, animation, loop: true).MixDuration = 0;
        state.Advance(seconds);
        return skeleton;
    }

    /// <summary>All that is drawn of a figure, seen from its feet.</summary>
    internal static Rect Extent(this Skeleton figure)
    {
        var room = figure.Data.Bounds.Grow(Around);
        using var drawn = Picture.Draw("extent", room.Width, room.Height, p => p.At(-room.Center.X, -room.Center.Y, p => figure.Draw(p, Color.White))).ToTexture(Measure);
        return PaintedAreas.AreaOf(drawn) is { } area ? new(room.X + (area.X / Measure), room.Y + (area.Y / Measure), area.Width / Measure, area.Height / Measure) : figure.Data.Bounds;
    }
}
