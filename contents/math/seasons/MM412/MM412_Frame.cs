namespace Tovana.Contents.Math.MM412;

/// <summary>A moment of a film as a picture in which everybody goes on living.</summary>
internal static class MM412_Frame
{
    /// <summary>How much of the film it shows, and how small.</summary>
    private const float Share = 0.53f;

    private static readonly Vector2 s_middle = new(-30, -110);

    public static Vector2 Size { get; } = new(480, 345);

    public static Node Add(Node parent, SeasonTale tale, Moment moment, Vector2 at, int order)
    {
        var frame = new Node($"{tale.Friend.Name} {moment.Act}", parent) { LocalPosition = new(at, 0) };
        frame.Picture(Land(tale.Where.AsSeenFrom(parent)), default, Size.Y, order);
        foreach (var thing in moment.Things)
            frame.Picture(thing.Look, Place(thing.Middle + new Vector2(0, tale.Ground)), thing.Height * Share, order + 1);
        var friend = frame.Figure(tale.Friend, Place(new(SeasonTale.FriendAt, tale.Ground)), SeasonTale.FriendSize * Share, order + 2);
        friend.Hold(moment.Held, moment.HeldHeight);
        friend.Wear(moment.Hat);
        friend.State.Set(0, moment.Act, loop: true);
        return frame;
    }

    private static Vector2 Place(Vector2 inFilm) => (inFilm - s_middle) * Share;

    private static Picture Land(Backdrop where) => Picture.Draw($"a part of {where} in {where.Season}", Size.X, Size.Y, p =>
    {
        var sheet = Shape.Box(Rect.Around(default, Size), 10);
        p.Within(sheet, p => p.Draw(where.ToPicture(), Rect.Around(Place(default), new Vector2(Backdrop.Width, Backdrop.Height) * Share)));
        p.Stroke(sheet, Color.White, 10);
    });
}
