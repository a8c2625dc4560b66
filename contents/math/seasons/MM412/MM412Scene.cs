namespace Tovana.Contents.Math.MM412;

/// <summary>Four short films, one for each season. After each its middle is missing in a row of three pictures.</summary>
public sealed class MM412Scene : Lecture
{
    private const float FrameHeight = 190, CardHeight = -315, CardsApart = 560, SideAt = 500, SideSize = 0.72f;

    private static readonly Vector2 s_frame = MM412_Frame.Size + new Vector2(88);

    private static readonly Color[] s_walls = [Color.Rgb(0xCDE8C4), Color.Rgb(0xBFE3F2), Color.Rgb(0xF6D9B0), Color.Rgb(0xD5D6F0)];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??=
        SeasonTales.All.Index().ToDictionary(static tale => Film(tale.Index), static tale => (Func<Storyboard>)tale.Item.Tell);

    protected override void Build()
    {
        var scene = new LectureScene<MM412_Entry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFF1D6));
        foreach (var (i, tale) in SeasonTales.All.Index())
        {
            scene.Stage<VideoStage>(film =>
            {
                film.videoInfo = new(Film(i));
                // The cover opens before the film begins: what is seen then is its first picture.
                tale.Where.AddTo(film.Node);
                film.Node.Figure(tale.Friend, new(SeasonTale.FriendAt, tale.Ground), SeasonTale.FriendSize, order: 5);
            });
            scene.Stage<MM412_Stage>(stage =>
            {
                stage.Node.Picture(Wall(s_walls[i]), default, Backdrop.Height);
                stage.Node.AddTabletop(Colors.Wood, order: 5);
                (stage.question, stage.reason, stage.tale) = (MM412_SoundKey.start_stage_nar[i], MM412_SoundKey.fails[i], MM412_SoundKey.tale[i]);

                stage.answerFrame = Frame(stage.Node, 0);
                stage.answerFrame.Picture(s_gap, default, MM412_Frame.Size.Y, order: 9);
                stage.answerFrame.Area(s_frame);
                stage.places = [stage.answerFrame.Add<DropPlace>()];
                stage.sides = [Side(stage.Node, tale, tale.Beginning, -SideAt), Side(stage.Node, tale, tale.End, SideAt)];

                stage.choices = [Card(stage.Node, tale, tale.Middle, -1), Card(stage.Node, tale, tale.Wrong, 1)];
                stage.answers = [stage.choices[0]];
                stage.useShuffle = true;
                // The end has a record of its own.
                stage.records = i == SeasonTales.All.Count - 1 ? 2 : 1;
                stage.friend = stage.Node.Figure(tale.Friend, new(0, -520), 0.95f, order: 60);
                stage.clear = stage.Node.Effect(Particles.Stars, at: new(0, FrameHeight), order: 90);
            });
        }
    }

    private static string Film(int index) => $"MM412_MOV{index}";

    private static Node Frame(Node stage, float x)
    {
        var frame = new Node("frame", stage) { LocalPosition = new(x, FrameHeight, 0) };
        var wood = Things.Frame(s_frame.X, s_frame.Y);
        frame.Picture(wood, default, order: 10);
        return frame;
    }

    private static Node Side(Node stage, SeasonTale tale, Moment moment, float x)
    {
        var frame = Frame(stage, x);
        (frame.LocalPosition, frame.LocalScale) = (new(x, FrameHeight - 30, 0), new(SideSize));
        MM412_Frame.Add(frame, tale, moment, default, order: 20);
        return frame;
    }

    private static Node Card(Node stage, SeasonTale tale, Moment moment, int side) =>
        MM412_Frame.Add(stage, tale, moment, new(side * CardsApart / 2, CardHeight), order: 40);

    private static readonly Picture s_gap = Picture.Draw("gap", MM412_Frame.Size.X, MM412_Frame.Size.Y, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, MM412_Frame.Size)), Color.Rgb(0xFFFAEE));
        p.Text("?", Rect.Around(default, new(200)), new TextStyle { Size = 190, Color = Colors.Orange.WithAlpha(0.6f), Align = new(0.5f) });
    });

    private static Picture Wall(Color color) => Picture.Draw($"wall {color}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))), color);
        for (var x = -1160; x <= 1160; x += 116)
            p.Fill(Craft.Box(x, 0, 46, Backdrop.Height), color.Lighter(0.25f));
        p.Fill(Craft.Box(0, 430, Backdrop.Width, 16), Color.White.WithAlpha(0.7f));
    });
}
