namespace Tovana.Contents.Exp.E1763;

/// <summary>The child finds whale sharks in all seas, names and scans each, reads what a report tells about them, and takes a photo with one.</summary>
[SoundsOf(typeof(ChartScene))]
public sealed class E1763Scene : MissionScene
{
    private const int ReportOrder = 60, ChartOrder = 65;

    /// <summary>Two in each ocean.</summary>
    private static readonly (eSeaType Sea, Vector2 At)[] s_points =
    [
        (eSeaType.Pacific, WorldMap.At(-130, -12)), (eSeaType.Pacific, WorldMap.At(157, 16)), (eSeaType.Atlantic, WorldMap.At(-44, 26)),
        (eSeaType.Atlantic, WorldMap.At(-14, -22)), (eSeaType.Indian, WorldMap.At(70, -4)), (eSeaType.Indian, WorldMap.At(84, -34)),
    ];

    /// <summary>All that are known in the end.</summary>
    private static readonly (string Kind, Vector2 At)[] s_all =
    [
        ("whale shark", WorldMap.At(-146, 18)), ("grey whale shark", WorldMap.At(-122, -4)), ("green whale shark", WorldMap.At(-148, -26)), ("dark whale shark", WorldMap.At(-104, -34)),
        ("young whale shark", WorldMap.At(-46, 30)), ("whale shark", WorldMap.At(-28, 14)), ("green whale shark", WorldMap.At(-14, -24)),
        ("grey whale shark", WorldMap.At(66, 0)), ("dark whale shark", WorldMap.At(86, -18)), ("whale shark", WorldMap.At(76, -40)),
        ("young whale shark", WorldMap.At(152, 22)), ("green whale shark", WorldMap.At(166, -8)),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [SearchStory.WhoSwimsThere, SearchStory.SayThankYou, SearchStory.Waits];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3F8FC4), steps: 3);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.Bay.AddTo(stage.Node);
            (stage.films, stage.music) = ([SearchStory.WhoSwimsThere], E1763_SoundKey.BGM004);
        });
        var souvenir = new Node("whale shark of the child", scene.Share.Node) { IsSwitchedOn = false };
        scene.Stage<E1763_WorldSerchStage>(stage => Search(stage, souvenir));
        scene.Stage<E1763_DataViewStage>(Report);
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.AddPhotoBooth(Cast.Bimo, E1763_SoundKey.kr_E1763_go_02, E1763_SoundKey.kr_E1763_go_03, E1763_SoundKey.kr_E1763_bi_03, GlobalStringKeyDefine.E1763PhotoText);
            (stage.work, stage.isHeardOut, stage.thanksSoundKey) = ((souvenir, new(195, -185), 1), true, E1763_SoundKey.kr_E1763_go_04);
        });
        scene.Stage<E1763_Farewell>(static stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            stage.Lay(new(400, 270), (Color.Rgb(0x6EC1F2), new(300, -40)), faces: (["star-struck", "grinning-face", "relieved-face"], new(-150, -405)), height: 330, isOnLeft: true);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0x8FD0F0));
        });
    }

    private static void Search(E1763_WorldSerchStage stage, Node souvenir)
    {
        ShowMap(stage.Node);
        stage.souvenir = souvenir;
        stage.buttons = stage.Node.Add<FilmButtons>();
        stage.SerchPoint = [.. s_points.Select(point => E1763_SerchPoint.Add(stage.Node, point.Sea, point.At))];
        stage.InfoPopupButton = MapButtons.Add(stage.Node, Pictures.Get("ledger"), new(-260, -425), 30);
        stage.NextStepButton = MapButtons.Add(stage.Node, Pictures.Get("bar-chart"), new(260, -425), 30);
        stage.NameCreate = E1763_NameCreate.Add(stage.Node);
        stage.Popup = E1763_ScrollPopup.Add(stage.Node);
    }

    private static void Report(E1763_DataViewStage stage)
    {
        stage.Node.Add<NextMark>();
        ShowMap(stage.Node);
        stage.buttons = stage.Node.Add<FilmButtons>(static buttons => buttons.sound = "");
        stage.DotAni = [.. s_all.Select(one => E1763_PointAni.Add(stage.Node, one.Kind, one.At))];
        stage.Node.Picture(Things.Board(190, 130), new(-520, -420), order: 20);
        stage.CountText = stage.Node.Words("0", new(-520, -418), 90, Colors.Ink, 21);
        stage.PopupButton = MapButtons.Add(stage.Node, Pictures.Get("bar-chart"), new(-260, -425), 30);
        stage.NextStepButton = MapButtons.Add(stage.Node, Pictures.Get("camera"), new(260, -425), 30);
        var male = new GraphKind(Pictures.Get("male-sign"), Colors.Blue, 5);
        var female = new GraphKind(Pictures.Get("female-sign"), Colors.Yellow, 7);
        stage.PopupUI = TabReport.Add(stage.Node, new(0, -90), ReportOrder, (Pictures.Get("straight-ruler"), Colors.Green), (s_genders, Colors.Pink), (Pictures.Get("birthday-cake"), Colors.Orange));
        stage.sizes = Graph.Add(stage.PopupUI.Pages[0], new(-60, 0), new(Cell: 96, Lies: true),
            [new(OfSize(0.45f), Colors.Yellow, 1), new(OfSize(0.7f), Colors.Green, 4), new(OfSize(1), Colors.Blue, 7)], ChartOrder);
        stage.GenderGraph = Pie.Add(stage.PopupUI.Pages[1], default, 520, [male, female], ChartOrder);
        Color[] colors = [Colors.Yellow, Colors.Orange, Colors.Pink, Colors.Purple, Colors.Blue, Colors.Green];
        int[] ages = [1, 4, 2, 1, 3, 1];
        stage.ages = Graph.Add(stage.PopupUI.Pages[2], new(-80, 0), new(Cell: 86),
            [.. ages.Select((count, i) => new GraphKind(Things.Tile($"{(i + 1) * 10}", colors[i]), colors[i], count))], ChartOrder);
    }

    private static readonly Picture s_genders = Picture.Draw("male and female", 200, 100, static p =>
    {
        p.Draw(Pictures.Get("male-sign"), Rect.Around(new(-52, 0), new(92)));
        p.Draw(Pictures.Get("female-sign"), Rect.Around(new(52, 0), new(92)));
    });

    /// <summary>Dodu stands on the ice in the south, and tells what to do.</summary>
    private static void ShowMap(Node stage)
    {
        stage.Picture(WorldMap.Sheet, default, order: 0);
        stage.Picture(WorldMap.Land, default, order: 2);
        stage.Figure(Cast.Dodu, new(0, -500), order: 8, height: 230);
    }

    private static Picture OfSize(float share) => Picture.Draw($"whale shark of size {share}", 200, 200, p =>
    {
        var one = Animals.Get("whale shark").ToPicture("swim");
        p.Draw(one, Rect.Around(default, one.Size * (share * 200 / one.Size.X)));
    });
}
