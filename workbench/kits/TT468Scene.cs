namespace Tovana.SchoolDebug.Kits;

public sealed class TT468Scene : KitScene
{
    private const float Size = 420, Aside = 215;

    private static readonly Picture s_portrait = Picture.Draw("somebody whose face is found", Size, Size, static p =>
    {
        p.Fill(Craft.Box(0, 0, Size, Size), Color.Rgb(0x7090A0));
        p.Draw(Pictures.Get("woman"), Rect.Around(default, new(360)));
    });

    public override string Title => "Points of a face, and whether anything of a child may be collected";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("FaceRecognitionDataRenderer", ShowPoints),
        ("FaceRecognition_Define", ShowLines),
        ("CommonUtils", ShowQuestion),
        ("FaceRecognitionDataCollector", ShowCollector),
    ];

    /// <summary>The same points twice: as they are seen, and calmed down.</summary>
    private static void ShowPoints(KitStage stage)
    {
        var faces = new Subject<string?>().AddTo(stage.Table);
        foreach (var (side, interpolator) in new[] { (-1, EInterpolatorType.None), (1, EInterpolatorType.Normal) })
            stage.Board.Image(new Sprite(s_portrait)).Place(Corner.Middle, new(side * Aside, 0), new(Size))
                .Node.Add<FaceRecognitionDataRenderer>(points => points.interpolatorType = interpolator).Register(faces);
        using var portrait = s_portrait.ToTexture();
        var (face, tremble) = (Json.Read<ImageAnalysisFaceData>(FaceService.Read(portrait))!, 3f);
        Observable.EveryUpdate().Subscribe(_ => faces.OnNext(Json.Write(Shake(face, tremble)))).AddTo(stage.Table);
        stage.Slide("how much they tremble", 0, 12, tremble, value => tremble = value);
        stage.Text = "At the left points are where they are seen, at the right they go half the way.";
    }

    private static void ShowLines(KitStage stage)
    {
        var faces = new Subject<string?>().AddTo(stage.Table);
        var face = stage.Board.Image(new Sprite(s_portrait)).Place(Corner.Middle, new(200, 0), new(1.6f * Size)).Node.Add<FaceRecognitionDataRenderer>();
        face.Register(faces);
        using var portrait = s_portrait.ToTexture();
        faces.OnNext(FaceService.Read(portrait));
        foreach (var line in Enum.GetValues<EFaceContour>())
            stage.Button($"{line}", () =>
            {
                var points = FaceRecognition_Define.PointsOf(line).ToHashSet();
                foreach (var (number, point) in face.Points.Index())
                    (point.Get<Image>()!.Color, point.LocalScale) = points.Contains(number) ? (Colors.Red, new(2)) : (Color.White, Vector3.One);
                stage.Text = $"{line}: {string.Join(", ", points)}";
            });
    }

    private static ImageAnalysisFaceData Shake(ImageAnalysisFaceData face, float tremble)
    {
        var random = Game.Current.Random;
        return new()
        {
            faceLandmarks = face.faceLandmarks!.ConvertAll(point => new ImageAnalysisFaceLandmarkData { x = point.x + random.Range(-tremble, tremble), y = point.y + random.Range(-tremble, tremble) }),
            imageBounds = face.imageBounds,
        };
    }

    private static void ShowQuestion(KitStage stage)
    {
        var parents = stage.Table.Add<ParentConfirmViewController>();
        stage.Text = "The app collects nothing. May a lecture?";
        foreach (var what in new[] { EAgreementCategory.IMAGE, EAgreementCategory.VOICE })
            stage.Button($"{what}", () => Ask(what).Forget());

        async Task Ask(EAgreementCategory what)
        {
            var isAllowed = await CommonUtils.CheckCollectAgreeStatus(parents, what);
            if (stage.IsAlive)
                stage.Text = $"{what}: {(isAllowed ? "yes" : "no")}";
        }
    }

    private static void ShowCollector(KitStage stage)
    {
        FaceRecognitionDataCollector.Initialize();
        stage.Text = "What becomes of a face that a lecture hands over?";
        stage.Button("hand one over", () => HandOver().Forget());

        async Task HandOver()
        {
            using var portrait = s_portrait.ToTexture();
            if (await FaceRecognitionDataCollector.Instance.CollectAsync(portrait, stageIndex: 0, stageTitle: null, label: null, wrongCount: 0, rendererFrameRT: null))
                stage.Text = "The lecture goes on, and nothing was kept.";
        }
    }
}
