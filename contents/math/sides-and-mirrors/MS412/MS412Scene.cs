namespace Tovana.Contents.Math.MS412;

/// <summary>A picture book in which the wind slides, flips and turns shapes.</summary>
[SoundsOf(typeof(Lever))]
public sealed class MS412Scene : Lecture
{
    private const float Size = 0.78f, Ground = -270, FirstX = -490, Apart = 245, RingRadius = 205, LeverApart = 300;

    private static readonly Vector2 s_book = new(0, -45), s_landing = new(230, -190), s_turning = new(375, -165);

    private static readonly Vector2[]
        s_landings = [s_landing, new(-60, -330), new(510, -300)],
        s_triangle = [new(-140, -120), new(150, -120), new(-50, 140)],
        s_rectangle = [new(-150, -95), new(150, -95), new(150, 95), new(-150, 95)],
        s_house = [new(-125, -130), new(125, -130), new(125, 40), new(0, 145), new(-125, 40)],
        s_leaning = [new(-160, -110), new(70, -110), new(160, 110), new(-70, 110)],
        s_thin = [new(-130, -120), new(-20, -120), new(130, 120), new(20, 120)],
        s_sail = [new(-130, -140), new(130, -140), new(-130, 150)],
        s_boot = [new(-130, -140), new(150, -140), new(150, -20), new(10, -20), new(10, 140), new(-130, 140)],
        s_hill = [new(-165, -105), new(165, -105), new(80, 105), new(-80, 105)];

    private static Backdrop[] Pages => field ??=
        [Backdrops.Meadow.In(Season.Spring), Backdrops.Beach, Backdrops.Lido, Backdrops.SnowField, Backdrops.Pasture.In(Season.Autumn), Backdrops.Mountainside];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Stage<MS412_SlideStage>(static stage =>
        {
            AddPage(stage, 0, 2, Colors.Pink, s_triangle);
            AddOthers(stage, (s_rectangle, MS412_SoundKey.FourCorners), (s_house, MS412_SoundKey.FiveCorners));
            (stage.opening, stage.cry, stage.task, stage.ending) = (MS412_SoundKey.kr_ms412_na4_01, MS412_SoundKey.kr_ms412_fch7_01_01, MS412_SoundKey.kr_ms412_na4_06, MS412_SoundKey.kr_ms412_na4_07);
        });
        scene.Stage<MS412_SlideStage>(static stage =>
        {
            AddPage(stage, 1, 2, Colors.Purple, s_leaning);
            AddOthers(stage, (s_thin, MS412_SoundKey.TooThin), (s_rectangle, MS412_SoundKey.StandsStraight));
            (stage.opening, stage.cry, stage.task, stage.ending) = (MS412_SoundKey.kr_ms412_na4_10, MS412_SoundKey.kr_ms412_fch7_01_03, MS412_SoundKey.kr_ms412_na4_12, MS412_SoundKey.kr_ms412_na4_13);
        });
        scene.Stage<MS412_FlipStage>(static stage =>
        {
            AddPage(stage, 2, 2, Colors.Orange, s_sail);
            AddLever(stage);
            (stage.opening, stage.cry, stage.task, stage.ending) = (MS412_SoundKey.kr_ms412_na4_15, MS412_SoundKey.kr_ms412_po_02_03, MS412_SoundKey.kr_ms412_na4_18, MS412_SoundKey.kr_ms412_na4_17);
        });
        scene.Stage<MS412_FlipStage>(static stage =>
        {
            AddPage(stage, 3, 2, Colors.Red, s_boot);
            AddLever(stage);
            (stage.opening, stage.cry, stage.task, stage.ending) = (MS412_SoundKey.kr_ms412_na4_19, MS412_SoundKey.kr_ms412_po_02_03, MS412_SoundKey.kr_ms412_na4_22, MS412_SoundKey.kr_ms412_na4_20);
        });
        scene.Stage<MS412_TurnStage>(static stage =>
        {
            AddPage(stage, 4, 3, Colors.Blue, s_house);
            AddRing(stage);
            (stage.opening, stage.cry, stage.task, stage.ending) = (MS412_SoundKey.kr_ms412_na4_23, MS412_SoundKey.kr_ms412_fch7_01_02, MS412_SoundKey.kr_ms412_na4_26, MS412_SoundKey.kr_ms412_na4_24);
        });
        scene.Stage<MS412_TurnStage>(static stage =>
        {
            AddPage(stage, 5, 3, Colors.Green, s_hill);
            AddRing(stage);
            (stage.opening, stage.cry, stage.task, stage.ending) = (MS412_SoundKey.kr_ms412_na4_29, MS412_SoundKey.kr_ms412_fch7_01_02, MS412_SoundKey.kr_ms412_na4_31, MS412_SoundKey.kr_ms412_na4_32);
        });
    }

    /// <summary>The page of the book, with equal shapes side by side.</summary>
    private static void AddPage(MS412_Stage stage, int page, int shapes, Color color, Vector2[] corners)
    {
        Backdrops.Table.AddTo(stage.Node);
        stage.book = OpenBook.Add(stage.Node, s_book, Pages[page], page + 1 < Pages.Length ? Pages[page + 1] : null);
        stage.page = new Node("on the page", stage.Node);
        // The one that is blown away stood next to the others.
        stage.characters = [.. Enumerable.Range(0, shapes).Reverse().Select(i => AddShape(stage, color, corners, FirstX + (i * Apart)))];
        var lost = stage.characters[0];
        stage.blank = stage.page.Picture(Blank(lost.Friend), lost.Node.LocalPosition.AsVector2(), 400, order: 12).Node;
        stage.landing = s_landing;
        stage.cloud = LivingShape.Add(stage.page, new("cloud boy", Color.Rgb(0xDDEEFB), s_cloud), new(-470, 195), 0.85f, order: 20);
        stage.wind = stage.page.Picture(Gust, new(-180, 120), order: 50).Node;
        stage.stepParticle = stage.page.Effect(Particles.Stars);
    }

    private static void AddOthers(MS412_SlideStage stage, params (Vector2[] Corners, string Reason)[] others)
    {
        var lost = stage.characters[0];
        stage.blank.Area(new(Apart), lost.Area.Center);
        stage.blank.Add<DropPlace>();
        // The wind doesn't know which one is looked for.
        var landings = Game.Current.Random.Shuffle(s_landings);
        stage.landing = landings[0];
        stage.others = [.. others.Select((other, i) => (AddShape(stage, lost.Friend.Color, other.Corners, FirstX + ((i + 2) * Apart)), landings[i + 1], other.Reason))];
        foreach (var shape in stage.others.Select(static other => other.Shape).Append(lost))
        {
            shape.Touchable();
            shape.AddBrightEdge();
            shape.Node.Add<LoosePiece>();
        }
    }

    private static void AddLever(MS412_FlipStage stage) => stage.lever = Lever.Add(stage.page, s_landing + new Vector2(LeverApart, -30), LeverApart, order: 8);

    private static void AddRing(MS412_TurnStage stage)
    {
        stage.landing = s_turning;
        stage.ring = stage.page.TurnRing(s_turning, RingRadius, Colors.Orange, order: 8);
        (stage.ring.slack, stage.ring.secondsASound) = (30, 1);
    }

    /// <summary>It stands on its lowest side.</summary>
    private static LivingShape AddShape(MS412_Stage stage, Color color, Vector2[] corners, float x)
    {
        var friend = ShapeFriend.WithCorners("shape girl", color, corners);
        return LivingShape.Add(stage.page, friend, new(x, Ground - (friend.Outline.Bounds.Bottom * Size)), Size, order: 30);
    }

    private static Picture Blank(ShapeFriend friend) => Picture.Draw("blank", 400, 400, p =>
    {
        var outline = friend.Outline.Transform(Matrix3x2.CreateScale(Size));
        p.Fill(outline, Color.White.WithAlpha(0.5f));
        p.Stroke(outline, Colors.Ink.WithAlpha(0.4f), 6);
    });

    private static readonly Shape s_cloud = Shape.Circle(new(-95, -20), 75).Add(Shape.Circle(new(0, 25), 100)).Add(Shape.Circle(new(100, -15), 78)).Add(Craft.Box(0, -60, 250, 70, 35));

    private static Picture Gust { get; } = Picture.Draw("gust", 420, 260, static p =>
    {
        foreach (var (x, y, length) in new[] { (-180f, 70f, 240f), (-140, 0, 300), (-190, -70, 220) })
            p.Stroke(Shape.Draw(o => o.Move(x, y).Line(x + length, y).Curve(x + length + 50, y, x + length + 46, y + 34).Curve(x + length + 30, y + 56, x + length + 8, y + 34)), Color.White, 13);
    });
}
