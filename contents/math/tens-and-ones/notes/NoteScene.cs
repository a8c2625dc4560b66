namespace Tovana.Contents.Math.Notes;

/// <summary>A concert in seven places. Whoever derives from it says who plays.</summary>
public abstract class NoteScene : Lecture
{
    private const float Apart = 390, First = -30, CardX = 545, NotesX = -130, NotesWidth = 1060, StaffWidth = 1400, Big = 250, Small = 160, FeetOfLower = -415;

    /// <summary>The place, the number, who conducts, what counts ten and what counts one, and the keys of the tones of both, of which some concerts share theirs.</summary>
    protected sealed record Concert(Backdrop Place, int Number, SkeletonData Conductor, Picture Ten, Picture One, IReadOnlyList<string> TenTones, IReadOnlyList<string> OneTones);

    protected abstract IReadOnlyList<Concert> Concerts { get; }

    /// <summary>The colour between the concerts.</summary>
    protected abstract Color Cover { get; }

    public override IEnumerable<int> Numbers => Concerts.SelectMany(static concert => new[] { concert.Number, concert.Number / 10 * 10, concert.Number % 10 }).Where(static number => number > 0).Distinct();

    /// <summary>Which of the tones a note has when there are more notes than tones: they begin anew, and each further round ends as it began.</summary>
    protected virtual int ToneOf(int note, int tones) => note < tones ? note : System.Math.Max(0, ((note + 1) % tones) - 1);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Cover);
        foreach (var concert in Concerts)
            scene.Stage<NoteStage>(stage =>
            {
                concert.Place.AddTo(stage.Node);
                // Beside the notes, and before them on a narrow screen: small enough to hide none.
                stage.hero = stage.Node.Figure(concert.Conductor, default, height: 240, order: 40);
                stage.hero.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(-1, -1), new(125, 24)));
                stage.bg = new Node("beside", stage.Node);
                stage.bg.Area(new(2400, 1080));
                var (tens, ones) = (concert.Number / 10, concert.Number % 10);
                stage.line10 = Line(stage.Node, tens * 10, from: First, to: Apart / 2);
                stage.line10.notes = [.. Places(tens, 300).Select((at, i) => Note(stage.line10.Node, concert.Ten, "10", Colors.Orange, at, Big, concert.TenTones[ToneOf(i, concert.TenTones.Count)]))];
                stage.line1 = Line(stage.Node, ones, from: -900, to: -Apart / 2);
                stage.line1.notes = [.. Places(ones, 200).Select((at, i) => Note(stage.line1.Node, concert.One, "1", Colors.Blue, at, MathF.Min(Small, NotesWidth / ones * 0.97f), concert.OneTones[ToneOf(i, concert.OneTones.Count)]))];
            });
    }

    /// <summary>Side by side, up and down like a melody.</summary>
    private static IEnumerable<Vector2> Places(int count, float apart) =>
        Arrange.Row(count, MathF.Min(apart, NotesWidth / System.Math.Max(1, count))).Select(static (at, i) => at + new Vector2(NotesX, i % 2 == 0 ? -14 : 14));

    private static NoteLine Line(Node stage, int number, float from, float to)
    {
        var node = new Node($"line {number}", stage) { LocalPosition = new(0, from, 0) };
        var staff = node.Picture(s_staff, default, order: 10);
        // The upper one rises when the lower one comes, and hides its feet behind it.
        if (from > -Apart)
            staff.OnPosts(reach: 60 + (Apart / 2));
        else
            staff.OnPostsFrom(FeetOfLower + from - to);
        return node.Add<NoteLine>(line => (line.upPosition, line.staff, line.card) = (to, StaffLines.Add(node, StaffWidth - 70, Color.Rgb(0xE0CDA8), order: 11), PlaceCard.Add(node, number, new(CardX, 0), order: number > 9 ? 30 : 32)));
    }

    private static Note Note(Node line, Picture picture, string worth, Color color, Vector2 at, float size, string sound)
    {
        var node = new Node($"note {worth}", line) { LocalPosition = new(at, 0) };
        node.Area(new(size));
        Node Look(string name, Color ground, Color edge)
        {
            var look = new Node(name, node);
            look.Picture(Tile(ground, edge), default, size, order: 20);
            look.Picture(picture, new(0, size * 0.05f), size * 0.68f, order: 21);
            var badge = new Vector2(size * 0.34f, -size * 0.32f);
            look.Picture(Tile(Color.White, color.Darker(0.1f)), badge, size * 0.42f, order: 22);
            look.Words(worth, badge + new Vector2(0, 2), size * 0.28f, color.Darker(0.25f), order: 23);
            return look;
        }
        return node.Add<Note>(note => (note.sound, note.ring, note.quizRoot, note.colorRoot, note.clearEffect, note.endEffect) =
            (sound, node.Picture(s_ring, default, size * 1.2f, order: 19).Node, Look("quiz", Color.White, color.Darker(0.1f)), Look("color", color.Lighter(0.25f), Color.White), node.Effect(Particles.Stars, order: 25), node.Effect(s_sparkle, order: 25)));
    }

    private static readonly ParticleSettings s_sparkle = Particles.SmallTwinkle with { Loops = true, Duration = 0.8f };

    private static Picture Tile(Color ground, Color edge) => Picture.Draw($"note {ground} {edge}", 200, 200, p =>
    {
        p.Fill(Shape.Circle(new(0, -4), 96), edge.Darker(0.2f));
        p.Fill(Shape.Circle(new(0, 2), 96), edge);
        p.Fill(Shape.Circle(new(0, 2), 85), ground);
    });

    private static readonly Picture s_ring = Picture.Draw("ring around a note", 240, 240, static p =>
    {
        p.Fill(Shape.Circle(118), Color.Rgb(0xFFE15A).WithAlpha(0.55f));
        p.Fill(Shape.Circle(110), Color.Rgb(0xFFD02E));
    });

    private static readonly Picture s_staff = Picture.Draw("staff", StaffWidth, 300, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(StaffWidth - 8, 284)), 48), Color.Rgb(0xD9B98C));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(StaffWidth - 8, 284)), 48), Color.Rgb(0xFFF8E8));
    });
}
