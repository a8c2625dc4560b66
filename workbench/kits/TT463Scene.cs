namespace Tovana.SchoolDebug.Kits;

public sealed class TT463Scene : KitScene
{
    private const float Floor = -300, Size = 170;

    public override string Title => "Toys, an eye, achievements, and Korean particles";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("PabboPhysics_Stack", ShowPile),
        ("PabboStretchDrag", ShowRubber),
        ("PabboIris", ShowEye),
        ("PabboAchievement", ShowAchievements),
        ("PabboFunc", ShowParticles),
    ];

    private static void ShowPile(KitStage stage)
    {
        stage.Text = "Pull the lowest one: the others come along.";
        PabboPhysics_Throw.AddRoom(stage.Table, Floor);
        Color[] colors = [Colors.Red, Colors.Yellow, Colors.Green, Colors.Blue];
        foreach (var (i, color) in colors.Index())
        {
            var toy = stage.Table.Picture(Things.Card("", color), new(0, Floor + ((i + 0.5f) * Size)), Size, order: i).Node;
            toy.Get<SpriteRenderer>()!.Size = new(Size);
            toy.Add<PabboPhysics_Throw>();
            toy.Add<PabboPhysics_Stack>();
        }
    }

    private static void ShowRubber(KitStage stage)
    {
        stage.Text = "Pull the duck until you have one.";
        Node? copy = null;
        var duck = stage.Table.Picture(Pictures.Get("duck"), new(-200, 0), 260).Node;
        duck.Area(new(260));
        var rubber = duck.Add<PabboStretchDrag>(own => own.sample = () =>
        {
            var one = stage.Table.Picture(Pictures.Get("duck"), default, 260, order: 10).Node;
            one.Area(new(260));
            one.Add<DragObject>();
            return one;
        });
        rubber.onDragStart += one => copy = one;
        stage.Button("give it back", () =>
        {
            if (copy.Alive())
                rubber.Return(copy);
        });
    }

    private static void ShowEye(KitStage stage)
    {
        stage.Text = "The farther the pointer is from the middle, the farther it looks.";
        var white = stage.Table.Picture(Pictures.Get("white circle"), default, 460);
        var pupil = white.Node.Picture(Pictures.Get("black circle"), default, 190, order: 10);
        var lid = stage.Table.Picture(s_lid, default, order: 10);
        var eye = white.Node.Add<PabboIris>(own => (own.m_iris, own.fScale, own.m_tight, own.IrisImages) = (pupil.Node, 160, lid, [white, pupil]));
        stage.Button("squeeze it shut", eye.Tight);
    }

    private static void ShowAchievements(KitStage stage)
    {
        var banner = stage.Table.Add<PabboAchievement>();
        stage.Text = "Each is told once.";
        foreach (var achievement in Enum.GetValues<PabboACHIEVEMENT>().Where(static own => own != PabboACHIEVEMENT.NOTHING))
            stage.Button($"{achievement}", () => banner.ON(achievement));
        stage.Button("any other", () => banner.ON(PabboACHIEVEMENT.NOTHING, "Again and again!"));
    }

    private static void ShowParticles(KitStage stage)
    {
        stage.Text = "Which form of a particle fits behind a word?";
        var word = stage.Board.TextField(Palette.Violet, "사과").Place(Corner.Middle, size: new(500, 88));
        var result = stage.Board.Text("", 60).Place(Corner.Middle, new(0, 160), new(900, 90));
        foreach (var particle in new[] { "이", "와", "은", "을", "로", "야" })
            stage.Button(particle, () => result.Text = PabboFunc.Script($"{{0:{particle}:highlight}}", word.Text));
    }

    /// <summary>An eye that is squeezed shut.</summary>
    private static readonly Picture s_lid = Picture.Draw("shut eye", 420, 300, static p => p.Stroke(Shape.Draw(static o => o.Move(170, 110).Line(-150, 0).Line(170, -110)), Colors.Ink, 44));
}
