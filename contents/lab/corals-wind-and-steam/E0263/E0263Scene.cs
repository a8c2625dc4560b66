namespace Tovana.Contents.Exp.E0263;

/// <summary>Who has shown the puppy all those films? The child sorts them by how he liked them, and follows a trail to the door of whoever has learnt that.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class E0263Scene : MissionScene
{
    private const float Floor = -290, BoxHeight = 310, CardsY = -412, CardHeight = 232, InBox = 140;

    /// <summary>A sign on a box lies over all that is in it.</summary>
    private const int Behind = 10, Boxes = 20, Cards = 40, BeforeBox = 510;

    /// <summary>The boxes are so full that everything looks out.</summary>
    private static readonly Rect s_inside = new(-150, 25, 300, 110);

    /// <summary>The films, and how he looked at each.</summary>
    private static readonly (string About, Mood Face)[] s_films =
        [("soccer ball", Mood.Glad), ("basketball", Mood.Glad), ("tulip", Mood.Calm), ("sailboat", Mood.Calm), ("megaphone", Mood.Angry), ("alarm clock", Mood.Angry)];

    private static readonly (Mood Face, string Sign, Color Color, string Reason)[] s_boxes =
    [
        (Mood.Glad, "red heart", Colors.Pink, E0263_SoundKey.Liked),
        (Mood.Calm, "neutral face", Colors.Yellow, E0263_SoundKey.SoSo),
        (Mood.Angry, "angry face", Colors.Blue, E0263_SoundKey.Disliked),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        WhoWasIt.AsksTheDetective, WhoWasIt.HasATrail, WhoWasIt.WantsToRide, WhoWasIt.OpensTheDoor, WhoWasIt.HangsUpThePhoto, WhoWasIt.IsSolved, WhoWasIt.PlaysOutside,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x9B86E0), steps: 5);
        scene.Stage<FilmStage>(static stage => Tell(stage, WhoWasIt.AsksTheDetective, E0263_SoundKey.BGM004));
        scene.Stage<E0263_Interactive1_Main>(SortFilms);
        scene.Stage<E0263_ScooterStage>(static stage =>
        {
            PuppyCase.Garden.AddTo(stage.Node);
            stage.kickBoard = FilmButton.Add(stage.Node.OverFilm(), Pictures.Get("kick scooter"), new(80, -260), 330, E0263_SoundKey.waterpop);
        });
        scene.Stage<E0263_Interactive2_Main>(FollowTheTrail);
        scene.Stage<FilmStage>(static stage => Tell(stage, WhoWasIt.OpensTheDoor, E0263_SoundKey.BGM002));
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            PuppyCase.Garden.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.AddPhotoBooth(PuppyCase.Puppy, E0263_SoundKey.kr_E0263_Q_05, E0263_SoundKey.Another, E0263_SoundKey.kr_E0263_bi_04, GlobalStringKeyDefine.E0263PhotoText);
            stage.speaksWithCaption = true;
        });
        scene.Stage<E0263_EndStage>(static stage =>
        {
            stage.records = 0;
            PuppyCase.Garden.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-330, 110), (Color.Rgb(0x9B86E0), new(-200, -60)), faces: (["star-struck", "smiling-face-with-hearts", "relieved-face"], new(-170, -405)), isOnLeft: true);
        });
    }

    private static void Tell(FilmStage stage, Func<Storyboard> film, string music)
    {
        PuppyCase.Garden.AddTo(stage.Node);
        (stage.films, stage.music) = ([film], music);
    }

    private static void SortFilms(E0263_Interactive1_Main stage)
    {
        PuppyCase.Room.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.hero = stage.Node.Figure(PuppyCase.Puppy, new(590, Floor), size: 1.15f, order: Behind);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-600, Floor), size: 1.1f, order: Behind);
        // The first film always lies first, and the hand begins with it.
        Vector2[] row = [.. Arrange.Row(s_films.Length, 226)];
        var cards = s_films.Zip([row[0], .. Game.Current.Random.Shuffle(row[1..])], static (film, at) => (film, at))
            .Select(one => stage.Node.Picture(FilmCardsOfDodu.Get(one.film.About, one.film.Face), new(one.at.X, CardsY), CardHeight, order: Cards).Node).ToArray();
        foreach (var ((face, sign, color, reason), at) in s_boxes.Zip(Arrange.Row(s_boxes.Length, 320)))
        {
            var box = SortBox.Add(stage.Node, Vessels.Box(color) with { Inside = s_inside }, new(at.X, Floor + 30 + (BoxHeight / 2)), BoxHeight, (CardHeight, InBox), order: Boxes);
            box.Node.Picture(Pictures.Get(sign), new(0, -58), 124, BeforeBox);
            var films = cards.Where((_, i) => s_films[i].Face == face).ToArray();
            stage.AddPlace(box, "", films);
            foreach (var film in films)
                stage.reasons[film] = reason;
            if (face == Mood.Glad)
                stage.heart = box;
        }
        stage.showHandGuideAtAppear = true;
        (stage.hi, stage.question, stage.smile) = (E0263_SoundKey.kr_E0263_ppi_01, E0263_SoundKey.kr_E0263_bi_01, E0263_SoundKey.kr_E0263_Q_01);
    }

    private static void FollowTheTrail(E0263_Interactive2_Main stage)
    {
        Grounds.Lawn.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.Node.Picture(Things.Kennel(), new(-560, -170), 260, order: Behind);
        (var house, stage.door) = Cottage.Add(stage.Node, new(470, 60), Behind, Colors.Purple);
        house.LocalScale = new(0.78f, 0.78f, 1);
        foreach (var (tree, x, y, size) in new[] { ("deciduous tree", -650f, 250f, 230f), ("evergreen tree", 60, 330, 210), ("deciduous tree", 640, -330, 230), ("evergreen tree", -330, 330, 190) })
            stage.Node.Picture(Pictures.Get(tree), new(x, y), size, order: Behind - 1);
        stage.flowerAni = stage.Node.Figure(Rigs.Prop(Pictures.Get("sunflower"), 170), new(130, -290), order: Behind);
        stage.catAni = stage.Node.Figure(Animals.Get("cat"), new(-110, -10), height: 135, order: Behind);
        stage.catPlace = new(70, -20);
        Vector2 start = new(-470, -370);
        stage.traceInput = stage.Node.Trace(start, Route.Smooth([.. new Vector2[] { new(-120, -430), new(330, -400), new(430, -230), new(120, -110), new(-260, -90), new(-420, 70), new(-250, 210), new(40, 180), new(285, 50) }.Select(static point => new Vector3(point, 0))]),
            Colors.Orange, handle: Pictures.Get("kick scooter"));
        // Nobody rides past a bend.
        stage.traceInput.reach = 110;
        var rider = new Node("rider", stage.traceInput.TracePainter.BrushObject);
        stage.charQAni = rider.Figure(PuppyCase.Detective, new(-8, -46), 0.56f, order: 45);
        stage.charQAni.Wear(Things.Helmet(Colors.Orange));
        stage.charQAni.State.Set(0, "walk", loop: true);
        stage.completEffect = stage.Node.Effect(Particles.Clear);
    }
}
