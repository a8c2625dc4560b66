namespace Tovana.Contents.Math.Groups;

/// <summary>A lecture in which groups of the same size are counted. Its effects are heard without being listed.</summary>
public abstract class GroupsScene : Lecture
{
    /// <summary>Around the fields of what groups are carried into.</summary>
    protected const float CaseMargin = 28;

    /// <summary>How many things are in a group.</summary>
    protected abstract int Size { get; }

    /// <summary>How many groups are counted at most.</summary>
    protected virtual int MostGroups => 8;

    /// <summary>Children may also count one by one through all groups.</summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(1, MostGroups * Size);

    protected LectureScene<BasicEntry, ShareData, StageBase> Begin(Color cover)
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(cover);
        return scene;
    }

    /// <summary>Gives a stage its number, its lines and its effects.</summary>
    /// <param name="sign">Where the number is shown.</param>
    /// <param name="opening">What is said before the child's turn; the last is the task.</param>
    protected void Fill(GroupStage stage, int answer, Vector2 sign, Color color, string closing, params string[] opening)
    {
        (stage.size, stage.answer, stage.opening, stage.closing) = (Size, answer, opening, closing);
        var card = Things.Card("", color, 250, 190);
        var board = stage.Node.Picture(card, sign, order: 60).Node;
        stage.numbers = board.Numeral("0", new(0, 4), 130, color.Darker(0.15f), order: 61);
        // It comes with the first group.
        board.IsSwitchedOn = false;
        stage.correct = stage.Node.Effect(Particles.Stars, "correct", order: 10);
        stage.stageClear = stage.Node.Effect(Particles.Confetti, "clear", order: 20);
    }

    /// <summary>Groups to be carried. Those for which there is no place yet wait behind the ones before them.</summary>
    protected GroupPiece[] Supply(Node stage, IReadOnlyList<Vector2> places, float height, params IReadOnlyList<(Picture Picture, Color Color)> groups)
    {
        var pieces = groups.Select((group, i) =>
        {
            var bundle = stage.Bundle(group.Picture, Size, places[i % places.Count], height, group.Color, order: 100 + (i * 2));
            bundle.Node.Area(bundle.Size);
            return bundle.Node.Add<GroupPiece>(piece => piece.things = bundle);
        }).ToArray();
        for (var i = places.Count; i < pieces.Length; i++)
            pieces[i - places.Count].Next = pieces[i];
        return pieces;
    }

    /// <summary>What groups are carried into. It stands on its place, and has a field for each group.</summary>
    /// <param name="height">Of one thing.</param>
    /// <param name="draw">Draws it around its fields, for their size and their middles.</param>
    /// <param name="wheels">What it rolls on, if it does.</param>
    protected DropPlace ShowCase(CarryGroupsStage stage, int rows, float height, Vector2 foot, Func<Vector2, Vector2[], Picture> draw, Color? wheels = null)
    {
        var field = new Vector2((Size + 1) / 2 * height, 2 * height) + new Vector2(height * 0.42f);
        var places = Arrange.Rows(stage.answer, rows, field);
        var size = (field * new Vector2((stage.answer + rows - 1) / rows, rows)) + new Vector2(2 * CaseMargin);
        var picture = draw(size, places);
        var middle = foot + new Vector2(0, size.Y / 2);
        var place = stage.Node.Picture(picture, middle, order: 45).Node;
        place.Area(size);
        if (wheels is not null)
            foreach (var side in new[] { -1, 1 })
                stage.Node.Picture(Things.Wheel(wheels), foot + new Vector2(side * ((size.X / 2) - 110), 0), 120, order: 46);
        return place.Add<DropPlace>(own => (own.Room, own.Spot) = (places.Length, i => places[i]));
    }

    /// <summary>How large each field is of what stands in two rows.</summary>
    protected static Vector2 Field(Vector2 size, Vector2[] places) => (size - new Vector2(2 * CaseMargin)) / new Vector2((places.Length + 1) / 2, 2);

    /// <summary>Some of each, for whoever would like all kinds.</summary>
    protected static Picture Some(IReadOnlyList<Picture> things) => Picture.Draw($"some of {string.Join(' ', things.Select(static thing => thing.Name))}", 120, 120, p =>
    {
        foreach (var (thing, at) in things.Zip(Arrange.Rows(4, 2, new(60))))
            p.Draw(thing, Rect.Around(at, thing.Size * 58 / MathF.Max(thing.Size.X, thing.Size.Y)));
    });

    /// <summary>A friend who says how many things it would like.</summary>
    /// <param name="hat">So much of a hat stands out above its height.</param>
    protected static void Order(GroupStage stage, SkeletonData friend, Vector2 feet, float height, int total, Picture thing, float hat = 0)
    {
        var cloud = Things.SpeechBubble(270, 170, 0.2f);
        // Its tail ends behind a tall hat.
        var bubble = stage.Node.Picture(cloud, feet + new Vector2(-25, height + hat + 130), order: 28).Node;
        bubble.Words($"{total}", new(-58, 3), 104, Colors.Ink, order: 29);
        bubble.Picture(thing, new(66, 3), 96, order: 29);
        stage.friend = stage.Node.Figure(friend, feet, height: height, order: 30);
    }
}
