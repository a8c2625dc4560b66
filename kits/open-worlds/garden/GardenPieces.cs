namespace Tovana.Modules.OpenWorld;

/// <summary>Puts beds and what belongs there into a garden, each in one line.</summary>
public static class GardenPieces
{
    private static readonly Color s_soil = Color.Rgb(0x9A6A44), s_edge = Color.Rgb(0xE9DCC4);

    /// <summary>A bed, or a part of one, that takes what has its number.</summary>
    /// <param name="lecture">The garden.</param>
    /// <param name="number">Which things belong there.</param>
    /// <param name="at">Its middle, on the ground.</param>
    /// <param name="size">How much of the ground it covers.</param>
    /// <param name="owner">The key of what is said when something else is dropped there.</param>
    /// <param name="spots">Where things stand in it, seen from its middle.</param>
    public static PabboOpenWorldPlatform Platform(this PabboOpenWorldLecture lecture, int number, Vector2 at, Vector2 size, string owner, params Vector2[] spots)
    {
        var node = new Node($"bed {number}", lecture.Node) { LocalPosition = new(at, 0) };
        // A flower is held by its middle, which is over the bed when its foot is in it.
        node.Area(size + new Vector2(0, PabboOpenWorldPlatform.Reach), new(0, PabboOpenWorldPlatform.Reach / 2));
        var bed = node.Add<PabboOpenWorldPlatform>(own => (own.platformConnrectIndex, own.ownerKey, own.Room, own.Spot) = (number, owner, spots.Length, spot => spots[spot]));
        lecture.Platforms.Add(bed);
        return bed;
    }

    /// <summary>Lets a friend dream of a thing that has its bed: a touch of the speech bubble leads the view there.</summary>
    /// <param name="friend">Who has it.</param>
    /// <param name="item">The number of the thing.</param>
    /// <param name="picture">How it looks.</param>
    public static PabboOpenWorldHintBalloon HintsAt(this PlavoPlacementObject friend, int item, Picture picture)
    {
        var bubble = PlavoOpenWorldGuideBubble.Add(friend.Node, picture);
        bubble.Show(EGuideState.Mark);
        return bubble.Node.Add<PabboOpenWorldHintBalloon>(own => (own.character, own.item) = (friend, item));
    }

    /// <summary>Gives a friend a sign: there is something to ask.</summary>
    /// <param name="friend">Who waits for it.</param>
    /// <param name="tag">The name under which it is remembered.</param>
    /// <param name="line">The key of the answer.</param>
    /// <param name="picture">What it is about.</param>
    public static objEvent WaitsToBeAsked(this PlavoPlacementObject friend, string tag, string line, Picture picture)
    {
        friend.Node.Get<PlavoOpenWorldReactionObject>()!.answersTaps = false;
        var bubble = PlavoOpenWorldGuideBubble.Add(friend.Node, picture);
        return friend.Node.Add<objEvent>(own => (own.eventTag, own.soundKey, own.bubble) = (tag, line, bubble));
    }

    /// <summary>Lets the upper third of the screen sparkle where it is tapped.</summary>
    public static void SparklingSky(this Node garden) => garden.Sky(horizon: Screen.Height / 6f).Node.Add<PabboOpenWorldSkyParticle>();

    /// <summary>Soil with stones around it, below all that stands in the garden.</summary>
    public static SpriteRenderer Soil(this Node parent, Vector2 at, Vector2 size) => parent.Picture(Picture.Draw($"flower bed {size}", size.X, size.Y, p =>
    {
        var bed = Rect.Around(Vector2.Zero, size - new Vector2(36, 30));
        var round = bed.Height / 2;
        p.Fill(Shape.Box(bed, round), s_soil);
        p.Fill(Shape.Box(Rect.Around(new(0, -6), bed.Size - new Vector2(60, 44)), round), s_soil.Darker(0.12f));
        var (straight, steps) = (bed.Width - bed.Height, (int)((bed.Width + bed.Height) / 23));
        for (var i = 0; i < steps; i++)
            p.Fill(Shape.Ellipse(Rect.Around(Around(i / (float)steps, straight / 2, round), new(40, 28))), s_edge.Darker(i % 3 * 0.07f));
    }), at, size.Y);

    /// <summary>A place on the edge of a box with round ends, by its share of the whole way.</summary>
    private static Vector2 Around(float share, float half, float radius)
    {
        var (bend, line) = (MathF.PI * radius, half * 2);
        var way = share * 2 * (bend + line);
        if (way < line)
            return new(way - half, -radius);
        if (way < line + bend)
            return new Vector2(half, 0) + (radius * Direction(((way - line) / radius) - (MathF.PI / 2)));
        way -= line + bend;
        return way < line ? new(half - way, radius) : new Vector2(-half, 0) + (radius * Direction(((way - line) / radius) + (MathF.PI / 2)));

        static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
    }
}
