using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>What carries a board, a card or a shelf that would hang in the air otherwise.</summary>
public static class Posts
{
    private const float Thickness = 26, Inside = 30, ShortestLeg = 90, Side = 0.36f;

    /// <summary>
    /// Puts two posts behind a board, from the ground of its place up to its upper edge; a narrow one gets one in its middle. A board that
    /// hangs lower than the land's far edge stands where friends stand. Where there is only water or air, nothing happens.
    /// </summary>
    /// <param name="reach">How far before the land's far edge they stand.</param>
    /// <param name="side">How far from the middle they are, measured by the board's width.</param>
    public static SpriteRenderer OnPosts(this SpriteRenderer board, float reach = 50, float side = Side)
    {
        if (PlaceOf(board.Node) is not { } place || place.Backdrop.GroundAt(board.Node.Position.X - place.Node.Position.X) is not { } farthest)
            return board;
        var (bottom, nearest) = (board.Bounds.Bottom, place.Backdrop.Where(Place.Ground).Bottom);
        if (bottom >= farthest - reach + ShortestLeg)
            board.OnPostsFrom(farthest - reach, side);
        else if (bottom > nearest)
            board.OnPostsFrom(nearest, side);
        return board;
    }

    /// <summary>The same for a board that moves up and down with its posts: they come from this height, which may lie below the screen.</summary>
    public static void OnPostsFrom(this SpriteRenderer board, float foot, float side = Side)
    {
        var (area, size) = (board.Bounds, board.Node.Scale.Y);
        var height = ((area.Top - foot) / size) - Inside;
        area = area with { Width = area.Width / size, Height = area.Height / size };
        var places = area.Width > 340 ? new[] { -(area.Width * side), area.Width * side } : [0];
        foreach (var x in places)
        {
            // The land's far edge is behind whoever plays there.
            var post = board.Node.Picture(Post(height), new(x, (area.Height / 2) - Inside - (height / 2)), height, Math.Min(board.SortingOrder, 0) - 1);
            post.SortingLayer = board.SortingLayer;
            post.Node.Add<Support>();
        }
    }

    /// <summary>Hangs a board on two ropes that come from above the screen: where posts would stand before what matters.</summary>
    public static SpriteRenderer OnRopes(this SpriteRenderer board)
    {
        var size = board.Bounds;
        foreach (var side in new[] { -1, 1 })
            board.Node.Picture(s_rope, new(side * ((size.Width / 2) - Inside), (size.Height + s_rope.Size.Y) / 2), order: board.SortingOrder - 1).Node.Add<Support>();
        return board;
    }

    private static Panorama? PlaceOf(Node thing)
    {
        for (var above = thing.Parent; above is not null; above = above.Parent)
            if (above.Find<Panorama>() is { } place)
                return place;
        return null;
    }

    private static readonly Picture s_rope = Picture.Draw("rope of a board", 14, 300, static p =>
    {
        p.Fill(Craft.Box(0, 0, 12, 300, 4), Colors.Wood.Lighter(0.3f));
        for (var y = -140; y < 150; y += 24)
            p.Stroke(Shape.Draw(o => o.Move(-6, y).Line(6, y + 12)), Colors.Wood, 4);
    });

    private static Picture Post(float height) => Picture.Draw($"post {height:0}", Thickness, height, p =>
    {
        p.Fill(Craft.Box(0, 0, Thickness, height, 8), Colors.Wood);
        p.Fill(Craft.Box((Thickness / 2) - 5, 0, 10, height, 5), Colors.Wood.Darker(0.1f));
    });
}
